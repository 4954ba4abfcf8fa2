import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import {
  FormField,
  LightTheme,
  SelectionChip,
  Text,
  withIconResizeHOC,
  type Form,
} from '@/common-ui';
import { translate, type TextKey } from '../texts';
import { Gender } from './gender';

const { colors, components, space } = LightTheme;
const { icons } = components;

type Item = { value: number; title: TextKey; icon?: typeof icons.maleCustom };

const items: Item[] = [
  { value: Gender.male, title: 'kyc.generalInformation.male', icon: icons.maleCustom },
  { value: Gender.female, title: 'kyc.generalInformation.female', icon: icons.femaleCustom },
  { value: Gender.notTold, title: 'kyc.generalInformation.notPrefer' },
];

type Told = { gender: number };

export const GenderField = <Values extends Told>({ form }: { form: Form<Values> }) => (
  <FormField form={form as object as Form<Told>} name="gender">
    {({ input, set }) => (
      <GenderChips value={input.value} onChange={set} disabled={input.status === 'Disabled'} />
    )}
  </FormField>
);

type GenderChipsProps = { value: number; onChange: (value: number) => void; disabled: boolean };

const GenderChips = ({ value, onChange, disabled }: GenderChipsProps) => (
  <View style={styles.field}>
    <Text variants="bodyLargeBold">{translate('kyc.generalInformation.gender')}</Text>
    <View style={styles.row}>
      {items.map(({ title, icon, value: own }) => {
        const isChosen = own === value;
        const color = isChosen ? colors.primary : colors.grayscale60;
        return (
          <SelectionChip
            key={title}
            text={translate(title)}
            leading={icon && withIconResizeHOC(icon, { s: 20, color })}
            focused={isChosen}
            disabled={disabled}
            onPress={() => onChange(own)}
            testID={`gender-item-${own}`}
          />
        );
      })}
    </View>
  </View>
);

const styles = StyleSheet.create({
  field: { gap: scaled(space[2]) },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: scaled(space[2]) },
});
