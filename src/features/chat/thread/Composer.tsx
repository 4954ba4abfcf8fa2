import { useState } from 'react';
import { StyleSheet, TextInput, type TextStyle, View } from 'react-native';
import { scaled, scaledSize } from '@/core';
import {
  IconButton,
  keepsFocus,
  LightTheme,
  Loading,
  useInsets,
  useNotedText,
  useOnceDrawn,
  withIconResizeHOC,
} from '@/common-ui';
import type { Address } from '../outboxSlice';
import { write } from '../sending';
import { translate } from '../texts';
import { MessageType } from '../vocabulary';
import type { Partner } from './payee';
import { useMoney } from './useMoney';
import { usePickMedia } from './usePickMedia';

const longest = 1_000;

type ComposerProps = { to: Address } & Omit<Partner, 'conversationId'>;

/** What the member writes next, and the ways to send money, a picture or a video. */
export function Composer({ to, ...partner }: ComposerProps) {
  const { bottom } = useInsets();
  const [text, setText] = useState('');
  const [isFocused, setFocused] = useState(false);
  const { pick, isPreparing, sheet } = usePickMedia((written) => write(to, written));
  useNotedText(!!text);
  const money = useMoney({ ...partner, conversationId: to.conversationId });

  const send = useOnceDrawn(() => {
    write(to, { body: text, type: MessageType.text });
    setText('');
  });
  return (
    <View style={[styles.bar, { paddingBottom: bottom + gap }]}>
      {!isFocused && !text && (
        <>
          <IconButton
            accessibilityLabel={money.label}
            icon={() =>
              money.isAsking ? (
                <Loading size="small" />
              ) : (
                withIconResizeHOC(icons.transaction, { s: 24 })
              )
            }
            containerSize={buttonSide}
            style={styles.button}
            disabled={!money.isPossible || money.isAsking}
            onPress={money.open}
            testID="chat_money"
          />
          <IconButton
            accessibilityLabel={translate('chat.messagesList.addMedia')}
            icon={() =>
              isPreparing ? (
                <Loading size="small" />
              ) : (
                withIconResizeHOC(icons.cameraCustom, { s: 24, color: colors.grayscale60 })
              )
            }
            containerSize={buttonSide}
            style={styles.button}
            disabled={isPreparing}
            onPress={pick}
            testID="chat_media"
          />
        </>
      )}
      <View style={[styles.box, isFocused && styles.focused]}>
        <TextInput
          multiline
          value={text}
          onChangeText={setText}
          maxLength={longest}
          allowFontScaling={false}
          placeholder={translate('chat.messagesList.message')}
          aria-label={translate('chat.messagesList.message')}
          placeholderTextColor={colors.grayscale40}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          style={styles.field}
          testID="chat_composer"
        />
      </View>
      {!!text.trim() && (
        <IconButton
          accessibilityLabel={translate('chat.messagesList.send')}
          icon={() => withIconResizeHOC(icons.sendMessageCustom, { s: 24, color: colors.primary })}
          containerSize={buttonSide}
          style={styles.button}
          onPress={send}
          testID="chat_send"
          {...keepsFocus}
        />
      )}
      {sheet}
    </View>
  );
}

const { colors, components, fontSizes, space, styles: text } = LightTheme;
const { icons } = components;
const gap = scaled(space[2]);
const lowest = scaledSize.verticalScale(40);
const buttonSide = 44;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: scaled(space[1]),
    paddingTop: gap,
    paddingHorizontal: gap,
    backgroundColor: colors.white,
  },
  button: { margin: 0 },
  box: {
    flex: 1,
    overflow: 'hidden',
    // A single line stands level with the buttons, and they stay beside the last one.
    marginVertical: Math.max(0, (buttonSide - lowest) / 2 - 1),
    borderWidth: 1,
    borderColor: colors.grayscale4,
    // A pill while there is one line.
    borderRadius: lowest / 2 + 1,
    backgroundColor: colors.grayscale4,
  },
  focused: { borderColor: colors.primary },
  field: {
    minHeight: lowest,
    maxHeight: 2 * lowest,
    paddingTop: scaled(space[2.5]),
    paddingBottom: scaled(space[2]),
    paddingHorizontal: scaled(space[4]),
    fontFamily: text.body1.fontFamily,
    fontSize: scaledSize.verticalScale(fontSizes.body2),
    color: colors.grayscale80,
    // A browser's own outline would stand inside the box, and its field wouldn't grow.
    outlineWidth: 0,
    outlineStyle: 'solid',
    ...({ fieldSizing: 'content' } as TextStyle),
  },
});
