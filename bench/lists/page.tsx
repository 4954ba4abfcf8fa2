import { registerRootComponent } from 'expo';
import { FlashList } from '@shopify/flash-list';
import { VerticalList } from '@/common-ui';
import { TwoThousandRows } from '@/common-ui/lists/List.stories';

const isBare = new URLSearchParams(window.location.search).has('bare');

registerRootComponent(() => <TwoThousandRows Drawn={isBare ? FlashList : VerticalList} />);
