import { translate as common } from '@/core';
import {
  Container,
  Content,
  EGetItemsListStatus,
  Failed,
  Header,
  SchemaSkeleton,
  SubmitButton,
  useAppear,
  useItemDetail,
} from '@/common-ui';
import { translate } from '../texts';
import { getTicketSettingFieldList } from '../ticketCases';
import { BuyerForm } from './BuyerForm';

/** Whom the tickets are for. */
export default function UserInformationBuyTicketScreen() {
  const { item, isWaiting, getItem } = useItemDetail({
    threadId: 'ticket-setting-fields',
    ask: getTicketSettingFieldList,
  });
  useAppear(() => getItem(EGetItemsListStatus.BackgroundRefreshing));
  return (
    <Container
      HeaderComponentContainer={<Header title={translate('userInformationBuyTicket.title')} />}
    >
      {item ? (
        <BuyerForm fields={item} />
      ) : (
        <>
          <Content>
            {isWaiting ? <SchemaSkeleton items={blocks} /> : <Failed retry={getItem} />}
          </Content>
          <SubmitButton text={common('next')} disabled />
        </>
      )}
    </Container>
  );
}

const field = [
  { width: 120, height: 24 },
  { height: 48, marginTop: 4, marginBottom: 16 },
];
const blocks = [field, field, field, field, field].flat();
