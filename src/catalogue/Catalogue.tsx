import { Suspense } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton, LightTheme, Loading, Text, useInsets } from '@/common-ui';
import { address } from './address';
import { Choices } from './Choices';
import { StoryBoundary } from './StoryBoundary';
import { forgetStory } from './loadStory';
import { OpenStory } from './OpenStory';
import { StoryList } from './StoryList';
import type { StoryFile } from './types';
import { useOpenStory } from './useOpenStory';

/** Lists the components, and shows one in one of its states. */
export function Catalogue({ files }: { files: StoryFile[] }) {
  const { story, open } = useOpenStory(files);
  const { top } = useInsets();
  if (!story) return <StoryList files={files} onOpen={open} />;

  const { file, state } = story;
  const isAlone = address.isAlone();
  return (
    <View style={styles.page}>
      {!isAlone && (
        <View style={[styles.bar, { paddingTop: top }]}>
          <View style={styles.title}>
            <IconButton
              icon="chevron-left"
              accessibilityLabel="All components"
              testID="all_components"
              onPress={() => open(undefined)}
            />
            <Text variants="h6" role="heading">
              {file.title}
            </Text>
          </View>
          <Choices
            label="States"
            margin={16}
            options={file.states}
            chosen={state}
            onChoose={(name) => open(`${file.title}/${name}`)}
          />
        </View>
      )}
      <Suspense fallback={<Loading absolute />}>
        <StoryBoundary key={`${file.title}/${state}`} onRetry={() => forgetStory(file)}>
          <OpenStory file={file} state={state} isAlone={isAlone} />
        </StoryBoundary>
      </Suspense>
    </View>
  );
}

const { colors } = LightTheme;
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  bar: { borderBottomWidth: 1, borderColor: colors.line },
  title: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
