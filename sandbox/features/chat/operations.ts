import { randomUUID } from 'node:crypto';
import { answerMembers } from '../../operations';
import { holds, pageOf } from '../../pages';
import { paths } from '../../paths';
import { pictureAddress, portraitAddress } from '../../pictures';
import type { World } from '../../world';
import { chatOf } from '../../world/chat';
import { kept } from '../../world/kept';
import { merchants } from '../../world/merchants';
import { openToken } from './service';

type File = { type: string; content: Buffer };
const filesOf = kept((_: World) => new Map<string, File>());

/** As the platform calls somebody, whatever the chat service does. */
function knownAs(world: World, fkUser: number) {
  const member = world.members.find(({ idUsers }) => idUsers === fkUser);
  const shop = merchants.find((one) => one.fkUser === fkUser);
  if (shop)
    return { fkUser, plimName: shop.name, imageMedium: pictureAddress(world, shop.name, 'logo') };
  return (
    member && {
      fkUser,
      plimName: `${member.fname} ${member.lname}`,
      imageMedium: portraitAddress(world, fkUser),
    }
  );
}

answerMembers({
  getChatToken: ({ world, member }) => ({
    token: openToken(world, member),
    chatSecretKey: chatOf(world).secretKey,
  }),
  getUserTypeByUserId: ({ input }) =>
    merchants.some(({ fkUser }) => fkUser === Number(input.id)) ? 'MERCHANT' : 'CONSUMER',
  getChatFriends({ input, world, member }) {
    const found = chatOf(world)
      .of(String(member.idUsers))
      .filter(({ id }) => id === input.channelSid)
      .flatMap(({ readUpTo }) => [...readUpTo.keys()].map((id) => knownAs(world, Number(id))))
      .filter(
        (one) => one && one.fkUser !== member.idUsers && holds(one.plimName, input.searchText),
      );
    return pageOf(found, { pageIndex: input.page, pageSize: input.size });
  },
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
