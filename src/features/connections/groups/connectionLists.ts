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

type Whose = {
  keyword: string;
  /** Their ids, with commas between them. */
  arrPlim: string;
  /** From where their distance is told. */
  latitude?: number;
  longitude?: number;
};

/** Those of them whose ids are given. */
export const getSpecificConnectionGroup = defineCase(
  'MyConnections/getSpecificConnectionGroup',
  ConnectionGQL.GetSpecificConnectionGroup,
  {
    input: (search: PageAsked & Whose) => ({ ...search, fkUser: memberId() }),
    takes: ({ result }) => result ?? [],
  },
);
