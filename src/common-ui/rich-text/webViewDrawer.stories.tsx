import { type ComponentProps, useRef } from 'react';
import { Box } from '../box';
import { Button } from '../button';
import type { SheetHandle } from '../sheet';
import { WebViewDrawer } from '.';

export default { title: 'Drawers/WebViewDrawer' };

export function Terms(props: ComponentProps<typeof WebViewDrawer>) {
  const sheet = useRef<SheetHandle>(null);
  return (
    <Box flex center>
      <Button text="Read the terms" onPress={() => sheet.current?.open()} />
      <WebViewDrawer {...props} ref={sheet} />
    </Box>
  );
}
Terms.controls = {
  title: 'Terms of the card',
  htmlString: '<p>It can be used <b>once</b>, until it is spent.</p>',
  isLoading: false,
  scaleByContentHeight: true,
  isNotScroll: true,
};
