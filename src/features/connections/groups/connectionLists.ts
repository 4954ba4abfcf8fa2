import { ConnectionGQL, defineCase } from '@/api';
import { memberId } from '@/core';
import type { PageAsked } from '@/common-ui';
import { ownPlim } from '@/domain/connections/connectionCases';

/** The member's connections, by name. */
export const searchConnectionByName = defineCase(
  'MyConnections/searchConnectionByName',
  ConnectionGQL.SearchConnectionByName,
  {
    input: (search: PageAsked & { keyWordPlimName: string }) => ({
      ...search,
      fkPlimActive: ownPlim(),
      fkUser: memberId(),
    }),
    takes: ({ result }) => result ?? [],
  },
);

/** Those of them whose ids are given. */
export const getSpecificConnectionGroup = defineCase(
  'MyConnections/getSpecificConnectionGroup',
  ConnectionGQL.GetSpecificConnectionGroup,
  {
    input: (search: PageAsked & { keyword: string; arrPlim: string }) => ({
      ...search,
      fkUser: memberId(),
    }),
    takes: ({ result }) => result ?? [],
  },
);
