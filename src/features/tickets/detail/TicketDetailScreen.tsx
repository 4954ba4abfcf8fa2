import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type DateValue, formatTimestamp, scaled, useRouteParams } from '@/core';
import {
  Container,
  Content,
  Detail,
  EGetItemsListStatus,
  Failed,
  Header,
  LightTheme,
  RichText,
  SchemaSkeleton,
  Text,
  useAppear,
  useHTMLHook,
  useItemDetail,
} from '@/common-ui';
import { CashierCode } from '@/domain/paying/CashierCode';
import { translate } from '../texts';
import { getTicketDetail } from '../ticketCases';

const testID = 'ticket-detail';

const SectionGroup = ({ title, children }: { title?: string; children: ReactNode }) => (
  <View style={styles.group} testID="section-group">
    {!!title && <Text variants="bodyLargeBold">{title}</Text>}
    {children}
  </View>
);

/** A ticket of the member's own, for the staff at the door. */
export default function TicketDetailScreen() {
  const { id } = useRouteParams<'ticketDetailScreen'>();
  const { item, isWaiting, getItem } = useItemDetail({
    threadId: `ticket-detail-${id}`,
    ask: () => getTicketDetail({ id }),
  });
  useAppear(() => getItem(EGetItemsListStatus.BackgroundRefreshing));

  const event = item?.ticketSettingDTO;
  const hasTerms = !useHTMLHook(event?.termAndCondition).isEmptyContent;
  const facts: [key: 'ticketName' | 'startDate' | 'endDate' | 'location', value?: string | null][] =
    [
      ['ticketName', event?.ticketName],
      ['startDate', formatTimestamp(event?.startDate as DateValue)],
      ['endDate', formatTimestamp(event?.endDate as DateValue)],
      ['location', event?.eventPlace],
    ];
  return (
    <Container
      HeaderComponentContainer={<Header title={translate('ticket.details.title')} />}
      testID={testID}
    >
      <Content scrollEnabled contentContainerStyle={styles.body}>
        {!item && !isWaiting ? (
          <Failed retry={getItem} />
        ) : (
          <SectionGroup>
            <CashierCode
              code={item && { text: item.ticketNumber ?? '' }}
              isReadable
              hint={translate('ticket.details.qrCodeTitle')}
              testID={testID}
              codeTestID={`${testID}-qr-code`}
            />
            {item ? (
              facts.map(([key, value]) => (
                <Detail
                  key={key}
                  label={translate(`ticket.details.ticketInfo.${key}`)}
                  value={value}
                  testID="section-item"
                />
              ))
            ) : (
              <View testID="skeleton-ticket-item">
                <SchemaSkeleton items={bars} />
              </View>
            )}
          </SectionGroup>
        )}
        {!!event?.description && (
          <SectionGroup title={translate('tickets.description')}>
            <RichText text={event.description} />
          </SectionGroup>
        )}
        {!!item?.postDataInfos?.length && (
          <SectionGroup title={translate('ticket.details.userInfo.title')}>
            {item.postDataInfos.map(({ title, value }, index) => (
              <Detail
                key={index}
                label={title?.trim() ?? ''}
                value={value}
                staysEmpty
                testID="section-item"
              />
            ))}
          </SectionGroup>
        )}
        {hasTerms && (
          <SectionGroup title={translate('tickets.termsAndConditions')}>
            <RichText text={event?.termAndCondition} />
          </SectionGroup>
        )}
      </Content>
    </Container>
  );
}

const { colors, sizes, space } = LightTheme;
const bar = { height: scaled(20), marginTop: scaled(space[4]) };
const bars = [bar, bar, bar];

const styles = StyleSheet.create({
  body: { flexGrow: 1, gap: scaled(space[3]), padding: 0 },
  group: {
    gap: scaled(space[4]),
    padding: scaled(sizes.horizontalPadding),
    backgroundColor: colors.white,
  },
});
