import { openLink } from '@/core';
import { LightTheme, Section } from '@/common-ui';
import { SupportScreen } from './SupportScreen';
import { translate } from './texts';

/** Videos about the application. Each opens where the phone plays videos. */
export default function HowToVideosScreen() {
  return (
    <SupportScreen title={translate('more.howToVideo')} category="videos">
      {({ key, value }, index) => (
        <Section.Item
          key={index}
          itemData={{ mode: 'deep_link', title: key ?? '' }}
          titleStyle={link}
          onPress={() => void openLink(value ?? '')}
          testID={`how_to_videos_item_${index}`}
        />
      )}
    </SupportScreen>
  );
}

const link = { color: LightTheme.colors.primary };
