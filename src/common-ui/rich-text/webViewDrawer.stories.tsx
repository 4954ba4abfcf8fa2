import { useRef } from 'react';
import { Box } from '../box';
import { Button } from '../button';
import { playable } from '../helpers/playable';
import type { SheetHandle } from '../sheet';
import { WebViewDrawer as PlainWebViewDrawer } from '.';

export default { title: 'Drawers/WebViewDrawer' };

const WebViewDrawer = playable(PlainWebViewDrawer, {
  controls: {
    title: '',
    htmlString: '',
    useLoading: false,
    isLoading: false,
    scaleByContentHeight: false,
    isNotScroll: true,
  },
});

export function Terms() {
  const sheet = useRef<SheetHandle>(null);
  return (
    <Box flex center>
      <Button text="Open the terms" onPress={() => sheet.current?.open()} />
      <WebViewDrawer
        ref={sheet}
        title="Terms of the card"
        htmlString="<p>It can be used <b>once</b>, until it is spent.</p>"
        scaleByContentHeight
      />
    </Box>
  );
}
