import { StyleSheet, View } from 'react-native';
import { LinearGradient } from 'expo-linear-gradient';
import { scaled } from '@/core';
import { LightTheme, Text } from '@/common-ui';

/** Holds the place of a tab that operators can show already. Connections are managed from the menu. */
const ConnectionsScreen = () => (
  <View style={styles.page}>
    <LinearGradient colors={[colors.black12, colors.black38]} style={styles.pill}>
      <Text>ConnectionsScreen</Text>
    </LinearGradient>
  </View>
);
export default ConnectionsScreen;

const { colors, radius, space } = LightTheme;

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.white },
  pill: {
    justifyContent: 'center',
    height: scaled(space[12]),
    paddingHorizontal: scaled(space[2]),
    borderRadius: scaled(radius.lg),
  },
});
