import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { type Controls, type ControlValue, LightTheme, Text } from '@/common-ui';
import { Choices } from './Choices';
import { controlKind, textOf, valueOf as valueOfText } from './controls';

type FieldProps = {
  name: string;
  start: Controls[string];
  value: ControlValue | undefined;
  onChange: (value: ControlValue) => void;
};

function Control({ name, start, value, onChange }: FieldProps) {
  const [text, setText] = useState(() => textOf(value));
  const kind = controlKind(name, start);
  const choice = (
    options: readonly string[],
    chosen: string | undefined,
    choose: (option: string) => void,
  ) => <Choices label={name} options={options} chosen={chosen} onChoose={choose} />;
  function type(next: string) {
    setText(next);
    const typed = valueOfText(kind, next);
    if (typed !== undefined) onChange(typed);
  }
  return (
    <View style={styles.row}>
      <Text variants="body" style={styles.name}>
        {name}
      </Text>
      {kind === 'choice' && choice(start as readonly string[], textOf(value), onChange)}
      {kind === 'switch' &&
        choice(['yes', 'no'], value === undefined ? undefined : value ? 'yes' : 'no', (option) =>
          onChange(option === 'yes'),
        )}
      {kind !== 'choice' && kind !== 'switch' && (
        <TextInput
          aria-label={name}
          value={text}
          onChangeText={type}
          inputMode={kind === 'number' ? 'decimal' : 'text'}
          placeholder={kind === 'date' ? '2026-12-31' : undefined}
          style={styles.field}
        />
      )}
      {kind === 'color' && <View style={[styles.swatch, { backgroundColor: text }]} />}
    </View>
  );
}

type ControlsPanelProps = {
  controls: Controls;
  valueOf: (name: string) => ControlValue | undefined;
  onChange: (name: string, value: ControlValue) => void;
};

/** Lets what the story gives its components be changed while it is shown. */
export const ControlsPanel = ({ controls, valueOf, onChange }: ControlsPanelProps) =>
  Object.entries(controls).map(([name, start]) => (
    <Control
      key={name}
      name={name}
      start={start}
      value={valueOf(name)}
      onChange={(value) => onChange(name, value)}
    />
  ));

const { colors, radius } = LightTheme;
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 48, gap: 8 },
  name: { width: 120, flexShrink: 0 },
  field: {
    flex: 1,
    minWidth: 0,
    minHeight: 36,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: radius.md,
    ...LightTheme.styles.body2,
    color: colors.black87,
  },
  swatch: {
    width: 28,
    height: 28,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: radius.md,
  },
});
