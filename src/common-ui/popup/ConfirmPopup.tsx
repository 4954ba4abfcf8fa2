import { useEffect, useImperativeHandle, useState, type Ref } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { scaled, scaledSize, translate, type PopupOptions } from '@/core';
import { Button } from '../button';
import { noteTouch, useTakesPresses } from '../hooks/useTakesPresses';
import { Text } from '../text';
import { LightTheme } from '../theme';
import { Reminder } from './Reminder';

/** In milliseconds. */
const readingTime = 1_000;

export type Leavable = {
  /** The member wants to leave by another way than a button. */
  leave(): void;
};

type ConfirmPopupProps = {
  options: PopupOptions;
  progress: Animated.Value;
  /** False once it is on its way out. */
  isOpen: () => boolean;
  close: () => void;
  ref?: Ref<Leavable>;
};

export function ConfirmPopup({ options, progress, isOpen, close, ref }: ConfirmPopupProps) {
  const { title, message, confirmButton = {}, cancelButton, showButtonReminder } = options;
  const takesPresses = useTakesPresses();
  const [isTicked, setTicked] = useState(false);
  const [isLocked, setLocked] = useState(false);
  /** What is to be read stays until it could be: a Back before was meant for what it has come up on. */
  const [isUnread, setUnread] = useState(!!options.isToBeRead);
  useEffect(() => {
    const timer = setTimeout(() => setUnread(false), readingTime);
    return () => clearTimeout(timer);
  }, []);

  function press(action: () => void, staysOpen = false) {
    if (!isOpen()) return;
    try {
      action();
    } finally {
      if (!staysOpen) close();
    }
  }
  function confirm() {
    if (showButtonReminder) confirmButton.onPress?.(isTicked);
    else confirmButton.onPress?.();
    if (confirmButton.loading) setLocked(true);
  }
  const cancel = () => cancelButton?.onPress?.();
  const hasCancel = !!cancelButton || !!showButtonReminder;

  useImperativeHandle(ref, () => ({
    leave() {
      if (isLocked || isUnread) return;
      if (options.onBack) press(options.onBack);
      else if (hasCancel) press(cancel);
      else if (!confirmButton.isPreventModal) press(confirm);
    },
  }));

  return (
    <View
      pointerEvents={takesPresses ? 'auto' : 'box-only'}
      onStartShouldSetResponderCapture={noteTouch}
      style={styles.screen}
    >
      <Animated.View style={[styles.backdrop, { opacity: progress }]} />
      <Animated.View style={[styles.card, { opacity: progress, transform: [{ scale: progress }] }]}>
        <ScrollView style={styles.texts} contentContainerStyle={styles.gaps}>
          {!!title && (
            <Text
              variants="h5"
              role="heading"
              style={options.titleTextStyle}
              testID="popup_options_title"
            >
              {title}
            </Text>
          )}
          {!!message && (
            <Text
              variants="bodyLarge"
              color={colors.secondaryText}
              style={options.messageTextStyle}
              numberOfLines={options.messageNumberOfLines}
              textHighLight={options.messageHighlight}
              textHightLightStyle={options.messageHighlightTextStyle}
              testID="popup_options_message"
            >
              {message}
            </Text>
          )}
          {options.extraComponent?.()}
          {showButtonReminder && (
            <Reminder
              isTicked={isTicked}
              onChange={setTicked}
              textStyle={options.textReminderStyle}
            />
          )}
        </ScrollView>
        <View style={styles.buttons}>
          {hasCancel && (
            <Button
              type="linked"
              size="small"
              text={cancelButton?.text || translate('cancel')}
              disabled={isLocked}
              onPress={() => press(cancel)}
              testID="popup_cancel"
            />
          )}
          <Button
            type={confirmButton.mode}
            size="small"
            text={confirmButton.text || translate('ok')}
            loading={isLocked}
            loadingText={confirmButton.loadingText}
            onPress={() => press(confirm, confirmButton.isPreventModal)}
            testID="popup_confirm"
          />
        </View>
      </Animated.View>
    </View>
  );
}

const { colors, radius, shadows, space } = LightTheme;

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: colors.black60 },
  card: {
    width: scaledSize.scale(320),
    maxHeight: '80%',
    padding: scaled(space[5]),
    borderRadius: scaled(radius['2xl']),
    backgroundColor: colors.background,
    ...shadows[8],
  },
  texts: { flexGrow: 0 },
  gaps: { gap: scaled(space[2]) },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: scaled(space[2]),
    marginTop: scaled(space[5]),
  },
});
