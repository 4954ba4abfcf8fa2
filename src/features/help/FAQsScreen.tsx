import { useState } from 'react';
import { LightTheme, Section } from '@/common-ui';
import { SupportScreen } from './SupportScreen';
import { translate } from './texts';

/** Questions that are often asked. Several answers can be open at once. */
export default function FAQsScreen() {
  const [unfolded, setUnfolded] = useState<ReadonlySet<number>>(new Set());

  function toggle(index: number) {
    const next = new Set(unfolded);
    if (!next.delete(index)) next.add(index);
    setUnfolded(next);
  }
  return (
    <SupportScreen title={translate('more.faqs')} category="questions">
      {({ key, value }, index) => {
        const isExpand = unfolded.has(index);
        return (
          <Section.Item
            key={index}
            itemData={{
              mode: 'collapse',
              title: key ?? '',
              subTitle: isExpand ? (value ?? '') : '',
              isExpand,
            }}
            subTitleStyle={quiet}
            onPress={() => toggle(index)}
            testID={`how_to_faqs_item_${index}`}
          />
        );
      }}
    </SupportScreen>
  );
}

const quiet = { color: LightTheme.colors.grayscale80 };
