import { createElement, Fragment, use, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Divider, LightTheme, PlayPanelContext, Text } from '@/common-ui';
import { Choices } from './Choices';
import { ControlsPanel } from './ControlsPanel';
import { loadStory, storyOf } from './loadStory';
import { Panels } from './Panels';
import type { StoryFile } from './types';
import { usePlayPanel } from './usePlayPanel';

const { colors } = LightTheme;
const grounds = {
  White: colors.white,
  Grey: colors.gray,
  Brand: colors.primary,
  Black: colors.black,
};
type Ground = keyof typeof grounds;

type OpenStoryProps = { file: StoryFile; state: string; isAlone: boolean };

/** A story, and the panels to try it with. */
export function OpenStory({ file, state, isAlone }: OpenStoryProps) {
  const module = use(loadStory(file));
  const story = storyOf(module, state);
  const { notes, isScreen } = module.default;
  const { panel, groups, calls, valueOf, change } = usePlayPanel();
  const [ground, setGround] = useState<Ground>('White');
  const changeable = groups.filter((controls) => Object.keys(controls).length > 0);
  const drawn = <PlayPanelContext value={panel}>{createElement(story)}</PlayPanelContext>;

  return (
    <>
      <View
        style={[styles.stage, { backgroundColor: grounds[ground] }]}
        testID={`${file.title}/${state}`}
      >
        {isScreen ? (
          drawn
        ) : (
          <ScrollView contentContainerStyle={styles.middle} keyboardShouldPersistTaps="handled">
            {drawn}
          </ScrollView>
        )}
      </View>
      {!isAlone && (
        <Panels
          panels={{
            Notes: notes && <Text variants="body">{notes}</Text>,
            Controls:
              changeable.length > 0 &&
              changeable.map((controls, index) => (
                <Fragment key={index}>
                  {index > 0 && <Divider />}
                  <ControlsPanel
                    controls={controls}
                    valueOf={(name) => valueOf(controls, name)}
                    onChange={(name, value) => change(controls, name, value)}
                  />
                </Fragment>
              )),
            Backgrounds: (
              <Choices
                label="Background"
                options={Object.keys(grounds)}
                chosen={ground}
                onChoose={(name) => setGround(name as Ground)}
              />
            ),
            Actions: groups.length > 0 && (
              <Text variants="body">{calls.join('\n') || 'Nothing has been called yet.'}</Text>
            ),
          }}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  stage: { flex: 1 },
  middle: { flexGrow: 1, justifyContent: 'center', padding: 16 },
});
