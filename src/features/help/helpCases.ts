import { AccountManagementGQL, defineCase, SupportControllerGQL } from '@/api';

const guest = { isCheckSessionLogin: false } as const;

const categories = { questions: '0', videos: '1' } as const;
export type SupportCategory = keyof typeof categories;

/** Questions with their answers, or videos with their addresses. */
export const getSupportInfo = defineCase(
  'SupportControllerReducerName/getSupportInfo',
  SupportControllerGQL.getSupportInfo,
  {
    ...guest,
    input: ({ category }: { category: SupportCategory }) => ({ category: categories[category] }),
    takes: ({ result }) => result?.content ?? [],
  },
);

export type SupportItem = Extract<
  Awaited<ReturnType<typeof getSupportInfo>>,
  { kind: 'accepted' }
>['result'][number];

/** How support can be reached. The build knows it too, so nobody waits for this. */
export const getContactInformation = defineCase(
  'ContactInformation/getContactInformation',
  AccountManagementGQL.GetContactInformation,
  { ...guest, isBackground: true },
);
