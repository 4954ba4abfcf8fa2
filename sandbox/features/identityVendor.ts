import { paths } from '../paths';

const ways = [
  ['My documents are in order', { event: 'EventResult', accountId: 'vendor-account' }],
  ['My documents can’t be read', { event: 'EventError' }],
  ['Close', { event: 'EventError' }],
] as const;

const button = ([text, told]: (typeof ways)[number], name: string) =>
  `<button onclick='tell(${JSON.stringify({ ...told, workflowId: name })})'>${text}</button>`;

/** Stands in for the screens of the outside vendor, which photographs documents by itself. */
const page = (session: string) => `<!doctype html>
<title>Identity vendor</title>
<meta name="viewport" content="width=device-width">
<style>
  body { display: grid; gap: 16px; align-content: center; min-height: 100vh; margin: 0 24px; font: 16px sans-serif; background: #f2f4f8 }
  h1 { font-size: 20px; text-align: center }
  button { min-height: 48px; border: 0; border-radius: 8px; font: inherit; background: #fff }
</style>
<h1>The vendor looks at your documents</h1>
${ways.map((way) => button(way, session)).join('\n')}
<script>
  // A frame that goes while it is being pressed leaves a busy browser waiting for the press to end.
  const tell = (told) => setTimeout(() => parent.postMessage(told, '*'), 50)
</script>`;

paths.set('identity-vendor', ({ response, url: { pathname } }) => {
  response.writeHead(200, { 'Content-Type': 'text/html; charset=utf-8' });
  response.end(page(/\d+$/.exec(pathname)?.[0] ?? ''));
});
