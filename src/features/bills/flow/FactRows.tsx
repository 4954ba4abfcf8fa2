import { Detail, LightTheme } from '@/common-ui';
import type { Facts } from './bill';

type FactRowsProps = {
  facts: Facts;
  idOf: (key: string) => string;
  /** The same for what a fact is called. */
  labelIDOf?: (key: string) => string;
  /** Shows what there could be to know, too. */
  staysEmpty?: boolean;
};

/** Each fact in a row; one without a value has none, as a rule. */
export const FactRows = ({ facts, idOf, labelIDOf, staysEmpty }: FactRowsProps) =>
  Object.entries(facts).map(([key, { name, value, isAmount }]) => (
    <Detail
      key={key}
      label={name}
      value={String(value ?? '')}
      staysEmpty={staysEmpty}
      color={isAmount ? LightTheme.colors.primary : undefined}
      testID={idOf(key)}
      labelID={labelIDOf?.(key)}
    />
  ));
