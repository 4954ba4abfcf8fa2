import { StyleSheet } from 'react-native';
import { NavigationService, scaled, scaledSize } from '@/core';
import { Header, type HeaderProps, Image, LightTheme } from '@/common-ui';
import { keyboard } from '@/platform/keyboard';

function goBack() {
  keyboard.dismiss();
  NavigationService.goBack();
}

/** Who is talked to, with their picture beside the way back. */
export const ThreadHeader = ({ avatarUrl, ...header }: HeaderProps & { avatarUrl?: string }) => (
  <Header
    backButtonOnPress={goBack}
    {...header}
    picture={<Image variant="avatar" rounded source={{ uri: avatarUrl }} style={styles.avatar} />}
  />
);

const { colors, sizes, space } = LightTheme;
const side = scaledSize.scale(sizes[10]);

const styles = StyleSheet.create({
  avatar: {
    width: side,
    height: side,
    marginLeft: scaled(space[1]),
    backgroundColor: colors.white,
  },
});
