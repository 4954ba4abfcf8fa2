import { useState } from 'react';
import { LightTheme, Section } from '@/common-ui';
import { SupportScreen } from './SupportScreen';
import { translate } from './texts';

/** Questions that are often asked. Several answers can be open at once. */
export default function FAQsScreen() {
  const [unfolded, setUnfolded] = useState<ReadonlySet<unknown>>(new Set());

  function toggle(id: unknown) {
    const next = new Set(unfolded);
    if (!next.delete(id)) next.add(id);
    setUnfolded(next);
  }
  return (
    <SupportScreen title={translate('more.faqs')} category="questions">
      {({ id, key, value }, index) => {
        const isExpand = unfolded.has(id);
        return (
          <Section.Item
            key={String(id)}
            itemData={{
              mode: 'collapse',
              title: key ?? '',
              subTitle: isExpand ? (value ?? '') : '',
              isExpand,
            }}
            subTitleStyle={quiet}
            onPress={() => toggle(id)}
            testID={`how_to_faqs_item_${index}`}
          />
        );
      }}
    </SupportScreen>
  );
}

const quiet = { color: LightTheme.colors.grayscale80 };
