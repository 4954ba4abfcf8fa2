import { NavigationService, scaled, useRouteParams } from '@/core';
import {
  LightTheme,
  ListScreen,
  SchemaSkeleton,
  Section,
  useItemsList,
  VerticalList,
} from '@/common-ui';
import { accepted } from '@/domain/paying/outcomes';
import { translate } from './texts';
import { priceOf, type TopUp } from './topUp';
import { getMobilePlanServices, type PhonePlanEntry } from './topUpCases';

const testID = 'select_phone_plan_screen';

/** Groups that the server tells by a word of its own. */
const known: Partial<Record<string, { title: string; subTitle: string }>> = {
  CURRENT_PLAN: {
    title: translate('phoneTopUp.selectPlan.currentPlanTitle'),
    subTitle: translate('phoneTopUp.selectPlan.currentPlanDescription'),
  },
  FUTURE_PLAN: {
    title: translate('phoneTopUp.selectPlan.futurePlanTitle'),
    subTitle: translate('phoneTopUp.selectPlan.futurePlanDescription'),
  },
};

/** Asks for all plans at once. Those of a group have come with it. */
const askPlans = async ({ phone, provider, phoneServiceType }: TopUp) =>
  getMobilePlanServices({
    phone,
    confirmedPhone: phone,
    serviceProviderCode: String(provider.code ?? ''),
    productCategoryCode: phoneServiceType,
  });

function open(topUp: TopUp, plan: PhonePlanEntry) {
  if (plan.code)
    NavigationService.navigate('phoneTopUpConfirmationScreen', {
      ...topUp,
      plan,
      amount: Number(plan.price ?? 0),
    });
  else NavigationService.push('selectPhonePlanScreen', { topUp, listInfo: plan.subDatas ?? [] });
}

/** One level of a provider's plans. A group opens the next one, a plan can be bought. */
export default function SelectPhonePlanScreen() {
  const { topUp, listInfo } = useRouteParams<'selectPhonePlanScreen'>();
  const list = useItemsList<PhonePlanEntry, object>({
    ask: async () => (listInfo ? accepted([...listInfo]) : askPlans(topUp)),
    filters: {},
  });
  return (
    <ListScreen title={translate('phoneTopUp.selectPlan.title')} testID={`${testID}-container`}>
      <VerticalList
        list={list}
        renderItem={({ item }) => (
          <Section.Container>
            <Section.Item
              itemData={{
                mode: 'link',
                title: item.name ?? '',
                subTitle: item.description ?? '',
                ...known[item.name ?? ''],
                subTitle2: Number(item.price) ? priceOf(item.price, item.currency) : undefined,
              }}
              onPress={() => open(topUp, item)}
              testID={`${testID}-phone_plan_item`}
            />
          </Section.Container>
        )}
        renderSkeleton={() => <SchemaSkeleton items={skeleton} />}
        extensionProps={{ emptyString: translate('phoneTopUp.selectPlan.noPlan') }}
        style={{ backgroundColor: LightTheme.colors.gray }}
        contentContainerStyle={{ padding: scaled(LightTheme.sizes.horizontalPadding) }}
        testID={`${testID}-content`}
        testIDs={{ skeleton: `${testID}-phone_plan_skeleton` }}
      />
    </ListScreen>
  );
}

const skeleton = [
  { width: 100, height: 18 },
  { height: 18, marginTop: 8, marginBottom: 20 },
];
