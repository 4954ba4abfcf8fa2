import { FlashList } from '@shopify/flash-list';
import { registerRootComponent } from 'expo';
import { useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import type { CardRecord } from '@/domain/cards/cardRecord';

const { cards } = globalThis as unknown as { cards: CardRecord[] };

/** A card's face, by hand. */
const Face = ({ card }: { card: CardRecord }) => (
  <View testID="face" style={styles.face}>
    <Image source={{ uri: card.cardInfo?.bgImgUrl ?? '' }} style={styles.ground} />
    <Text style={styles.large}>{card.cardInfo?.name}</Text>
    <Text style={styles.large}>{`${card.currency} ${card.balance}`}</Text>
    <View style={styles.foot}>
      <Text style={styles.text}>{`${card.firstName} ${card.lastName}`}</Text>
      <Text style={styles.text}>{card.last4}</Text>
    </View>
  </View>
);

registerRootComponent(() => {
  const [isOpen, setOpen] = useState(false);
  if (isOpen) return <FlashList data={cards} renderItem={({ item }) => <Face card={item} />} />;
  return (
    <Pressable testID="open" onPress={() => setOpen(true)}>
      <Text>Wallet</Text>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  face: {
    aspectRatio: 1.6,
    justifyContent: 'space-between',
    margin: 16,
    padding: 20,
    borderRadius: 16,
    overflow: 'hidden',
  },
  ground: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  foot: { flexDirection: 'row', justifyContent: 'space-between' },
  large: { fontSize: 28, color: 'white' },
  text: { fontSize: 16, color: 'white' },
});
