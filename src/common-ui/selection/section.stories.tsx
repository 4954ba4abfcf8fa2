import { useState } from 'react';
import { Box } from '../box';
import { LightTheme } from '../theme';
import { playable } from '../helpers/playable';
import { Section } from '.';

export default { title: 'Selection/Section' };

const Heading = playable(Section.Header, { controls: { title: '' } });
const Item = Object.assign(
  playable(Section.Item, {
    controls: { disabled: false, showBadgeNumber: false, numberBadge: 0 },
  }),
  // What a container knows its rows by.
  { module: Section.Item.module },
);

export function Modes() {
  const [isOn, setOn] = useState(true);
  const [isExpand, setExpand] = useState(false);
  return (
    <Box padding="4" gap={8} backgroundColor={LightTheme.colors.gray}>
      <Heading title="Security" />
      <Section.Container>
        <Item
          itemData={{ title: 'Wallet', icon: 'moreScreen.wallet', mode: 'link' }}
          showBadgeNumber
          numberBadge={3}
          onPress={() => undefined}
        />
        <Item
          itemData={{
            title: 'Biometrics',
            subTitle: 'Sign in with your finger or your face',
            icon: 'notificationBellCustom',
            mode: 'toggle',
          }}
          useIconType="customSvg"
          toggleValue={isOn}
          onPress={setOn}
        />
        <Item itemData={{ title: 'How to pay', mode: 'deep_link' }} onPress={() => undefined} />
        <Item
          itemData={{
            title: 'Where is my money?',
            subTitle: isExpand ? 'On your card. Each payment shows in its history at once.' : '',
            mode: 'collapse',
            isExpand,
          }}
          onPress={() => setExpand(!isExpand)}
        />
      </Section.Container>
      <Heading title="About" />
      <Section.Container>
        <Item itemData={{ title: 'Version', subTitle: '1.0.0' }} />
      </Section.Container>
      <Section.Container>
        <Item
          itemData={{
            title: 'Ten gigabytes',
            subTitle: 'For a month',
            subTitle2: 'BSD 25.00',
            mode: 'link',
          }}
          disabled
        />
      </Section.Container>
    </Box>
  );
}
