import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { scaled, translate } from '@/core';
import { withIconResizeHOC } from '../icon/withIconResizeHOC';
import { Text } from '../text';
import { Spoken } from '../text/Spoken';
import { LightTheme } from '../theme';
import { alpha } from '../theme/alpha';
import { Touchable } from '../touchable';
import { AppVectorIcons } from '../vector-icons';
import { useToasts } from './nearest';
import type { ToastOptions } from './types';

type BaseToastMessagesProps = ToastOptions & { id: string; message?: string };

function looksOf(options: ToastOptions) {
  const { normalColor, successColor, warningColor, dangerColor } = options;
  const own = (icon: typeof icons.toastDanger) => withIconResizeHOC(icon, { s: iconSizes[2] });
  return {
    normal: {
      icon: options.icon ?? own(icons.toastInformation),
      tint: normalColor ?? colors.info,
    },
    success: {
      icon: options.successIcon ?? own(icons.toastSuccessful),
      tint: successColor ?? colors.success,
    },
    warning: {
      icon: options.warningIcon ?? own(icons.toastWarning),
      tint: warningColor ?? colors.warning,
    },
    danger: {
      icon: options.dangerIcon ?? own(icons.toastDanger),
      tint: dangerColor ?? colors.error,
    },
  };
}

/** The body of every toast. */
export function BaseToastMessages({ id, message = '', ...options }: BaseToastMessagesProps) {
  const { data, mode, type, textVariants, textStyle, renderRightElement } = options;
  const toasts = useToasts();
  const width = useWindowDimensions().width - 2 * scaled(space[4]);
  const look = type && looksOf(options)[type];
  const tinted = mode === 'alert' &&
    look && { backgroundColor: alpha(look.tint, 0.08), borderColor: alpha(look.tint, 0.38) };

  function close() {
    toasts?.hide(id);
    options.onPress?.(id);
    options.onClose?.();
  }
  const closeButton = (
    <Touchable aria-label={translate('close')} onPress={close} reach={10} style={styles.close}>
      <AppVectorIcons type="Ionicons" name="close-outline" size={iconSide} color={colors.black} />
    </Touchable>
  );

  return (
    <View style={[styles.frame, { width }]} role="alert">
      <Spoken text={[data?.title, message].filter(Boolean).join('. ')} />
      <View style={[styles.body, tinted, options.style]}>
        {look && <View style={styles.icon}>{look.icon}</View>}
        <View style={styles.texts}>
          {!!data?.title && (
            <Text variants="bodyLargeBold" numberOfLines={3}>
              {data.title}
            </Text>
          )}
          {(!!message || !data?.title) && (
            <Text
              variants={textVariants ?? (data?.title ? 'body' : 'bodyLargeBold')}
              numberOfLines={data?.title ? 3 : undefined}
              style={textStyle}
            >
              {message}
            </Text>
          )}
        </View>
        {!data?.title && renderRightElement ? renderRightElement() : closeButton}
      </View>
    </View>
  );
}

const { borderWidths, colors, components, iconSizes, radius, shadows, space } = LightTheme;
const { icons } = components;
const iconSide = scaled(iconSizes[2]);

const styles = StyleSheet.create({
  frame: {
    marginVertical: scaled(space[2]),
    borderRadius: scaled(radius.lg),
    backgroundColor: colors.white,
    ...shadows[5],
  },
  body: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    padding: scaled(space[3]),
    borderRadius: scaled(radius.lg),
    borderWidth: borderWidths.tiny,
    borderColor: colors.white,
  },
  icon: { marginRight: scaled(space[3]) },
  // A single line stands on the icon's middle.
  texts: { flex: 1, minHeight: iconSide, justifyContent: 'center', gap: scaled(space[1]) },
  close: { marginLeft: scaled(space[3]) },
});
