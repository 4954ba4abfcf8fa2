import { playable } from '../helpers/playable';
import { RichText as PlainRichText } from '.';

export default { title: 'Kit/RichText' };

const RichText = playable(PlainRichText, { controls: { text: '' } });

export const Terms = () => (
  <RichText
    text={`<h3>Terms of the card</h3>
      <p>It can be used <b>once</b>, <i>until it is spent</i>, at all places of the merchant:</p>
      <ul><li>Nassau, at the harbour</li><li>Freeport<ol><li>Market</li><li>Port</li></ol></li></ul>
      <p>Read <a href="https://example.com/terms">all terms</a> or
      <a href="mailto:help@example.com">write to us</a>.</p>`}
  />
);
