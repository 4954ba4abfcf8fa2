import { StyleSheet } from 'react-native';
import { authLook, Text, Touchable, type TextVariant, type TouchableProps } from '@/common-ui';

type LinkProps = Omit<TouchableProps, 'children'> & {
  text: string;
  variants?: TextVariant;
  isUnderlined?: boolean;
  color?: string;
  textID?: string;
};

/** A word that leads on. */
export const Link = ({
  text,
  variants = 'bodyBold',
  isUnderlined = true,
  color = authLook.link,
  textID,
  ...rest
}: LinkProps) => (
  <Touchable role="link" reach={12} {...rest}>
    <Text
      variants={variants}
      color={color}
      style={isUnderlined && styles.underlined}
      testID={textID}
    >
      {text}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({ underlined: { textDecorationLine: 'underline' } });
