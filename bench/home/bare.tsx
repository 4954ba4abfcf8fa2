import { registerRootComponent } from 'expo';
import { useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';

type Shown = { picture?: string; lines: (string | undefined)[] };

/** What each section of the home tab shows, and how wide its tiles are. */
const { sections } = globalThis as unknown as {
  sections: { title: string; width: number; tiles: Shown[] }[];
};

registerRootComponent(() => {
  const [isOpen, setOpen] = useState(false);
  if (!isOpen)
    return (
      <Pressable testID="open" onPress={() => setOpen(true)}>
        <Text>Home</Text>
      </Pressable>
    );
  return (
    <ScrollView testID="home">
      {sections.map(({ title, width, tiles }) => (
        <View key={title} style={styles.section}>
          <Text style={styles.title}>{title}</Text>
          <View style={styles.tiles}>
            {tiles.map(({ picture, lines }, index) => (
              <View key={index} style={{ width }}>
                <Image source={{ uri: picture ?? '' }} style={{ width, height: width }} />
                {lines.map((line, place) => (
                  <Text key={place}>{line}</Text>
                ))}
              </View>
            ))}
          </View>
        </View>
      ))}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  section: { padding: 16, gap: 12 },
  title: { fontSize: 20 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
});
