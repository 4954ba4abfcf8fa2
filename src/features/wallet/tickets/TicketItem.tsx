import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaled, scaledSize } from '@/core';
import { Image, LightTheme, SkeletonPlaceholder, Text, WalletItemFrame } from '@/common-ui';

type Ticket = {
  readonly id?: string | number | boolean | null;
  readonly title?: string | null;
  readonly imageUrl?: string | null;
  readonly eventTime?: string | null;
};

type TicketItemProps = { ticket: Ticket; onPress: (ticket: Ticket) => void; testID?: string };

/** A ticket that the member holds. */
export const TicketItem = memo(function TicketItem({
  ticket,
  onPress,
  testID = 'ticket-item',
}: TicketItemProps) {
  return (
    <WalletItemFrame paper={ticketItemBackground} onPress={() => onPress(ticket)} testID={testID}>
      <Image
        source={{ uri: ticket.imageUrl ?? undefined }}
        ratio="sixteenToTen"
        style={styles.picture}
      />
      <View style={styles.texts}>
        <Text variants="bodyLargeBold" numberOfLines={2}>
          {ticket.title}
        </Text>
        <Text variants="body" color={colors.secondaryText} numberOfLines={2}>
          {ticket.eventTime}
        </Text>
      </View>
    </WalletItemFrame>
  );
});

/** Stands in for one that is being loaded. */
export const SkeletonTicketItem = () => (
  <WalletItemFrame paper={ticketItemBackground} testID="skeleton-ticket-item">
    <SkeletonPlaceholder>
      <SkeletonPlaceholder.Item style={styles.picture} aspectRatio={1.6} />
    </SkeletonPlaceholder>
    <SkeletonPlaceholder style={styles.texts}>
      <SkeletonPlaceholder.Item width="100%" height={bar} />
      <SkeletonPlaceholder.Item width="60%" height={bar} />
    </SkeletonPlaceholder>
  </WalletItemFrame>
);

const { colors, components, radius } = LightTheme;
const { ticketItemBackground } = components.icons;
const bar = scaledSize.scale(18);

const styles = StyleSheet.create({
  picture: { width: scaledSize.scale(120), borderRadius: scaled(radius.lg) },
  // Clear of the line that the ticket is torn off at.
  texts: { flex: 1, gap: scaledSize.scale(8), paddingLeft: scaledSize.scale(12) },
});
