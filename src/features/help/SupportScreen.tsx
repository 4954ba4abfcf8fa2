import type { ReactNode } from 'react';
import { NoResultsFound, RecordScreen, SchemaSkeleton, Section, useItemDetail } from '@/common-ui';
import { getSupportInfo, type SupportCategory, type SupportItem } from './helpCases';

type SupportScreenProps = {
  title: string;
  category: SupportCategory;
  /** One row of the list. */
  children: (item: SupportItem, index: number) => ReactNode;
};

/** What the platform's support has written of one kind. */
export function SupportScreen({ title, category, children }: SupportScreenProps) {
  const detail = useItemDetail({
    threadId: `support/${category}`,
    ask: () => getSupportInfo({ category }),
    renewOn: [],
  });
  return (
    <RecordScreen title={title} detail={detail} skeleton={<SchemaSkeleton items={rows} />}>
      {(items) =>
        items.length ? (
          <Section.Container>{items.map(children)}</Section.Container>
        ) : (
          <NoResultsFound />
        )
      }
    </RecordScreen>
  );
}

const row = { height: 56, borderRadius: 8, marginTop: 2 };
const rows = [row, row, row, row];
