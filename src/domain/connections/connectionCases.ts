import { ConnectionGQL, defineCase } from '@/api';
import {
  type AuthRoot,
  authSelectors,
  convertToNumberSafely,
  memberId,
  sessionId,
  store,
} from '@/core';
import { idPlimOf, plimOf, type Person } from './person';

/** What names the member in connections; 0 where there is none. */
export const ownPlim = () =>
  convertToNumberSafely(authSelectors.getAccountInformation(store.getState<AuthRoot>())?.fkPlim);

/** How the member stands with a person. `idLinqos` names the connection. */
export const getConnectionStatusWithPlim = defineCase(
  'MyConnections/getConnectionStatusWithPlim',
  ConnectionGQL.GetConnectionStatusWithPlim,
  {
    isBackground: true,
    input: (person: Person) => ({ fkUser: memberId(), fkPlim: idPlimOf(person) }),
    takes({ result }) {
      const { approved, isTraded, idLinqos } = result?.[0] ?? {};
      return {
        isConnected: Number(approved) === 1 && Number(isTraded) === 1,
        idLinqos: convertToNumberSafely(idLinqos ?? -1),
      };
    },
  },
);

export const addConnectionWithPlim = defineCase(
  'MyConnections/addConnectionWithPlim',
  ConnectionGQL.AddConnectionWithPlim,
  {
    input: (person: Person) => ({
      fkPlim: ownPlim(),
      sessionID: sessionId(),
      fkMe: memberId(),
      fkFriend: convertToNumberSafely(person.fkUser),
      fkFriendPlim: plimOf(person),
      fkLocationType: 1,
    }),
    takes: ({ result }) => convertToNumberSafely(result?.[0]?.idLiqo ?? -1),
    changes: 'refreshConnectionList',
  },
);

export const disconnectWithPlim = defineCase(
  'MyConnections/disconnectWithPlim',
  ConnectionGQL.DisconnectWithPlim,
  {
    input: ({ idLinqos }: { idLinqos: number }) => ({
      fkUser: memberId(),
      sessionID: sessionId(),
      idLinqos,
    }),
    changes: 'refreshConnectionList',
  },
);
