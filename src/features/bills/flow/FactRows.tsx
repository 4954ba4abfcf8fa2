import { LightTheme } from '@/common-ui';
import { Detail } from '@/domain/paying/Detail';
import type { Facts } from './bill';

type FactRowsProps = { facts: Facts; idOf: (key: string) => string };

/** Each fact in a row; one without a value has none. */
export const FactRows = ({ facts, idOf }: FactRowsProps) =>
  Object.entries(facts).map(([key, { name, value, isAmount }]) => (
    <Detail
      key={key}
      label={name}
      value={String(value ?? '')}
      color={isAmount ? LightTheme.colors.primary : undefined}
      testID={idOf(key)}
    />
  ));
