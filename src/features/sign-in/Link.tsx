import { StyleSheet } from 'react-native';
import { authLook, Text, Touchable, type TextVariant, type TouchableProps } from '@/common-ui';

type LinkProps = Omit<TouchableProps, 'children'> & {
  text: string;
  variants?: TextVariant;
  isUnderlined?: boolean;
  textID?: string;
};

/** A word that leads on. */
export const Link = ({
  text,
  variants = 'bodyBold',
  isUnderlined = true,
  textID,
  ...rest
}: LinkProps) => (
  <Touchable role="link" reach={12} {...rest}>
    <Text
      variants={variants}
      color={authLook.link}
      style={isUnderlined && styles.underlined}
      testID={textID}
    >
      {text}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({ underlined: { textDecorationLine: 'underline' } });
