import { Box } from '../box';
import { Text } from '../text';
import { LightTheme } from '../theme';
import { playable } from '../helpers/playable';
import * as Scene from '.';

export default { title: 'Kit/Scene' };

const SeeMore = playable(Scene.SeeMoreButton, { actions: ['onPress'] });
const Submit = playable(Scene.SubmitButton, {
  controls: { text: '', caption: '', disabled: false },
  actions: ['onSubmit'],
});

export const SeeMoreButton = () => (
  <Box backgroundColor={LightTheme.colors.grayscale40}>
    <SeeMore />
  </Box>
);
export const SubmitButton = () => (
  <Submit text="Buy Now" caption="By buying this gift card you accept its terms and conditions." />
);
export const OptimizedScene = () => (
  <Scene.OptimizedScene>
    <Text variants="bodyLarge">Drawn once there was time for it.</Text>
  </Scene.OptimizedScene>
);
