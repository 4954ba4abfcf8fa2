import { StyleSheet, View } from 'react-native';
import { LinearGradient } from 'expo-linear-gradient';
import { AppConfig, NavigationService, scaled, scaledSize, translate } from '@/core';
import {
  concatTestID,
  IconButton,
  Image,
  LightTheme,
  makeTestAttributes,
  scaleXStyleRTL,
  Text,
  useInsets,
  withIconResizeHOC,
} from '@/common-ui';
import { keyboard } from '@/platform/keyboard';

type ThreadHeaderProps = { title?: string; avatarUrl?: string; testID: string };

const { HAS_COLORFUL_BACKGROUND: isDark } = AppConfig;

function goBack() {
  keyboard.dismiss();
  NavigationService.goBack();
}

/** Who is talked to, with their picture beside the way back. */
export function ThreadHeader({ title, avatarUrl, testID }: ThreadHeaderProps) {
  const { top } = useInsets();
  const icon = isDark ? icons.whiteBackIcon : icons.backIcon;
  return (
    <LinearGradient
      {...ground}
      style={[styles.header, { paddingTop: top }]}
      {...makeTestAttributes(testID)}
    >
      <View style={styles.row}>
        <IconButton
          accessibilityLabel={translate('back')}
          size={scaled(sizes[9])}
          isFixSize
          onPress={goBack}
          icon={() => withIconResizeHOC(icon, { s: iconSizes[2] }, false, 'back-icon')}
          testID={concatTestID(testID, 'back_icon')}
          style={[styles.back, { transform: [{ scaleX: scaleXStyleRTL() }] }]}
        />
        <Image variant="avatar" rounded source={{ uri: avatarUrl }} style={styles.avatar} />
        {!!title && (
          <Text
            variants="h5"
            role="heading"
            color={isDark ? colors.white : colors.black}
            numberOfLines={2}
            style={styles.title}
            testID={concatTestID(testID, 'title')}
          >
            {title}
          </Text>
        )}
      </View>
    </LinearGradient>
  );
}

const { colors, components, iconSizes, sizes, space } = LightTheme;
const { icons } = components;

const ground = {
  colors: isDark
    ? ([colors.primary, colors.secondary] as const)
    : ([colors.white, colors.white] as const),
  start: { x: 0, y: 0.75 },
  end: { x: 1, y: 0.25 },
};
const side = scaledSize.scale(sizes[10]);

const styles = StyleSheet.create({
  header: { paddingHorizontal: scaled(sizes.horizontalPadding) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: scaledSize.verticalScale(sizes[14]),
  },
  back: { margin: 0 },
  avatar: {
    width: side,
    height: side,
    marginLeft: scaled(space[1]),
    backgroundColor: colors.white,
  },
  title: { flex: 1, marginHorizontal: scaled(sizes.horizontalPadding) },
});
