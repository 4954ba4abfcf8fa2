import { randomUUID } from 'node:crypto';
import { answerMembers } from '../../operations';
import { paths } from '../../paths';
import type { World } from '../../world';
import { chatOf } from '../../world/chat';
import { kept } from '../../world/kept';
import { merchants } from '../../world/merchants';
import { openToken } from './service';

type File = { type: string; content: Buffer };
const filesOf = kept((_: World) => new Map<string, File>());

answerMembers({
  getChatToken: ({ world, member }) => ({
    token: openToken(world, member),
    chatSecretKey: chatOf(world).secretKey,
  }),
  getUserTypeByUserId: ({ input }) =>
    merchants.some(({ fkUser }) => fkUser === Number(input.id)) ? 'MERCHANT' : 'CONSUMER',
  uploadFileInChat({ input, world }) {
    const { base64, contentType, fileName } = input.fileInfo as Record<string, string>;
    const ending = /\.\w+$/.exec(fileName ?? '')?.[0] ?? (input.type === 3 ? '.mp4' : '.jpg');
    const name = randomUUID() + ending.toLowerCase();
    const content = Buffer.from(base64 ?? '', 'base64');
    filesOf(world).set(name, { type: contentType ?? '', content });
    const originalUrl = `${world.address}/chat-files/${name}`;
    return { originalUrl, thumbnailUrl: input.type === 2 ? originalUrl : null };
  },
});

paths.set('chat-files', ({ world, response, url: { pathname } }) => {
  const file = filesOf(world).get(pathname.split('/')[2] ?? '');
  response.writeHead(file ? 200 : 404, { 'Content-Type': file?.type ?? 'text/plain' });
  response.end(file?.content);
});
