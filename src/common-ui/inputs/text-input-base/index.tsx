import { type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { keyboard } from '@/platform/keyboard';
import { concatTestID, makeTestAttributes } from '../../helpers/testAttributes';
import { withIconResizeHOC } from '../../icon/withIconResizeHOC';
import { Text } from '../../text';
import { LightTheme } from '../../theme';
import { Touchable } from '../../touchable';
import {
  fieldConfig,
  TextInputBaseView,
  type FieldIcon,
  type FieldProps,
  type Focusable,
} from '../field';
import { FieldLabel } from '../field/FieldLabel';
import { usePressedField } from '../field/focus';

export { defaultTextInputBaseStyleProps } from '../field';
export type { FieldProps as TextInputBaseProps, FieldStatus, NativeField } from '../field';
export { typing } from './typing';

type Labelled = FieldProps & {
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  isShowOptional?: boolean;
  isShowMoreInfoIcon?: boolean;
};

const { icons } = LightTheme.components;
const moreInfo = () => withIconResizeHOC(icons.moreInfo, { s: LightTheme.sizes[4] });

/** A unit or the like, as a text beside what is typed. */
const unit = (text: string | undefined, color: string): ReactNode =>
  text && (
    <Text variants="bodyLarge" color={color}>
      {text}
    </Text>
  );

function Prefix({ prefixText, InputLeftElement, ...field }: FieldProps & { prefixText?: string }) {
  const { themeConfigs: { prefix } = fieldConfig } = field;
  return (
    <TextInputBaseView
      {...field}
      InputLeftElement={InputLeftElement ?? unit(prefixText, prefix.color)}
    />
  );
}

function SubFix({ suffixText, InputRightElement, ...field }: FieldProps & { suffixText?: string }) {
  const { themeConfigs: { suffix } = fieldConfig } = field;
  return (
    <TextInputBaseView
      {...field}
      InputRightElement={InputRightElement ?? unit(suffixText, suffix.color)}
    />
  );
}

/** Stands off the edge as far as a text does. */
const asText = (icon: FieldIcon): FieldIcon =>
  icon && (typeof icon === 'function' ? icon : () => icon);

const WithRightIcon = ({ iconRight, ...field }: FieldProps) => (
  <TextInputBaseView {...field} iconRight={asText(iconRight)} />
);

type WithLabelProps = Labelled & {
  memoStyle?: StyleProp<ViewStyle>;
  /** Shows how much is typed of what fits. */
  isCount?: boolean;
  countCharTextInput?: number;
  labelID?: string;
};

function WithLabel(props: WithLabelProps) {
  const { label, labelStyle, memoStyle, isShowOptional, isShowMoreInfoIcon, ...rest } = props;
  const { isCount, countCharTextInput = 0, labelID, ...field } = rest;
  return (
    <View style={styles.column}>
      <FieldLabel
        label={label}
        labelStyle={labelStyle}
        style={memoStyle}
        isOptional={isShowOptional}
        info={isShowMoreInfoIcon && moreInfo()}
        count={isCount ? [countCharTextInput, field.maxLength ?? 0] : undefined}
        testID={field.testID ?? ''}
        labelID={labelID}
      />
      <TextInputBaseView accessibilityLabel={label} {...field} />
    </View>
  );
}

type DropdownProps = Omit<Labelled, 'editable' | 'getInputRef'> & {
  getInputRef?: (field: Focusable | null) => void;
  /** Opens what the value is chosen from. */
  onPressCallback?: () => void;
  /** True locks the field, in spite of its name. */
  editable?: boolean;
};

function Dropdown(props: DropdownProps) {
  const { label, labelStyle, isShowOptional, isShowMoreInfoIcon, ...rest } = props;
  const { editable = false, onPressCallback, getInputRef, ...field } = rest;
  const { testID = '', value, placeholder, messageError, status } = field;
  const isLocked = editable || !!field.readOnly || status === 'Disabled' || status === 'Readonly';
  const ref = usePressedField(getInputRef, status);

  function open() {
    keyboard.dismiss();
    onPressCallback?.();
  }
  return (
    <View style={styles.column}>
      {!!label && (
        <FieldLabel
          label={label}
          labelStyle={labelStyle}
          isOptional={isShowOptional}
          info={isShowMoreInfoIcon && moreInfo()}
          testID={testID}
        />
      )}
      <Touchable
        ref={ref}
        aria-label={[label, value || placeholder, messageError].filter(Boolean).join(', ')}
        disabled={isLocked}
        onPress={open}
        {...makeTestAttributes(concatTestID(testID, 'button'))}
      >
        <TextInputBaseView
          iconRight={({ size }) =>
            withIconResizeHOC(icons.arrowMini, { s: size, color: field.themeConfigs?.icon.color })
          }
          {...field}
          editable={!isLocked}
          isAction
        />
      </Touchable>
    </View>
  );
}

const Plain = (field: FieldProps) => <TextInputBaseView {...field} />;

/** The text field of forms, with the forms that only preset what stands around it. */
export const TextInputBase = Object.assign(Plain, {
  Prefix,
  SubFix,
  WithLeftIcon: Plain,
  WithRightIcon,
  WithLabel,
  Dropdown,
});

const styles = StyleSheet.create({ column: { width: '100%' } });
