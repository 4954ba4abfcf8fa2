import { randomUUID } from 'node:crypto';
import { answerMembers } from '../operations';

answerMembers({
  getChatToken: () => ({ token: randomUUID(), chatSecretKey: randomUUID() }),
});
