import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import { LightTheme, SchemaSkeleton, Text, Touchable, withIconResizeHOC } from '@/common-ui';
import { useTimeAgo } from '@/domain/notifications/formatTimeNotification';
import { iconAt } from '@/icons';
import { kindOf } from '../kinds';
import type { NotificationRecord } from '../notificationCases';
import { translate } from '../texts';
import { isUnread } from './useNotifications';

type NotificationItemProps = { notification: NotificationRecord; onPress: () => void };

export function NotificationItem({ notification, onPress }: NotificationItemProps) {
  const { title, content, memo, createdDate } = notification;
  const isNew = isUnread(notification);
  const ago = useTimeAgo(Number(createdDate) || NaN);
  const said = (text: string | null | undefined) =>
    !!text && (
      <Text
        variants={isNew ? 'bodyBold' : 'body'}
        color={isNew ? colors.black87 : colors.secondaryText}
      >
        {text}
      </Text>
    );
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <View style={styles.badge}>
        {withIconResizeHOC(iconAt(kindOf(notification).icon), { s: 24, color: colors.white })}
      </View>
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text variants={isNew ? 'bodyLargeBold' : 'bodyLarge'} style={styles.title}>
            {title}
          </Text>
          {isNew && <View aria-label={translate('notification.unread')} style={styles.dot} />}
        </View>
        {said(content)}
        {said(memo)}
        <Text variants="body" color={colors.secondaryText}>
          {ago}
        </Text>
      </View>
    </Touchable>
  );
}

export const NotificationSkeleton = () => (
  <View style={styles.row}>
    <SchemaSkeleton items={[{ width: 40, height: 40, borderRadius: 20 }]} speed={1500} />
    <View style={styles.texts}>
      <SchemaSkeleton items={bars} speed={1500} />
    </View>
  </View>
);

const bars = [
  { height: 18, borderRadius: 4 },
  { width: 150, height: 18, borderRadius: 4, marginTop: 6 },
  { width: 75, height: 18, borderRadius: 4, marginTop: 6 },
];

const { colors, space } = LightTheme;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: scaled(space[3]),
    padding: scaled(space[4]),
    paddingBottom: 0,
    backgroundColor: colors.white,
  },
  badge: {
    width: scaled(40),
    height: scaled(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 999,
    backgroundColor: colors.primary,
  },
  texts: {
    flex: 1,
    gap: scaled(space[1]),
    paddingBottom: scaled(space[3]),
    borderBottomWidth: 1,
    borderColor: colors.grayscale12,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaled(space[2]) },
  title: { flex: 1 },
  dot: { width: scaled(8), height: scaled(8), borderRadius: 999, backgroundColor: colors.error },
});
