import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { showError } from '@/api';
import {
  analyticsMixPanelKeyEvent,
  authSelectors,
  modalName,
  NavigationService,
  trackEvent,
} from '@/core';
import { toastSuccess } from '@/common-ui';
import { createIssueCard, getIssueCardCheck, refreshCardList } from '@/domain/cards/cardCases';
import { getAddCardTypesState, getIssueCardCheckListState } from '@/domain/cards/paymentSlice';
import { getBasicCardIcon, getBasicCardTitle } from '@/domain/cards/titles';
import { AccountType } from '@/domain/cards/vocabulary';
import { addCreditCard } from './addCreditCard';
import { translate } from './texts';

const firstTab = 'cards';

/** How a saving card is written among the cards that the platform issues. */
const savingCards: unknown[] = [AccountType.SAVING_CARD, 'SAVING_CARD'];

/** Has the platform issue a saving card to the member. */
async function issue(cardConfigCode: string) {
  const outcome = await createIssueCard({ cardConfigCode });
  showError(outcome);
  // After a refusal, too: the member may have had the card already.
  void getIssueCardCheck();
  void refreshCardList();
  if (outcome.kind === 'accepted') toastSuccess(translate('addSavingCard.addCardSuccess'));
}

const toCome = { type: AccountType.SAVING_CARD, code: '', isToCome: true };

/** The ways to another card: those that the member adds, then those that the platform issues. */
function useWays(isOnCards: boolean) {
  const types = useSelector(getAddCardTypesState);
  const issuable = useSelector(getIssueCardCheckListState);
  const [hasAnswer, setHasAnswer] = useState(false);
  useEffect(() => {
    if (isOnCards) void getIssueCardCheck().then(() => setHasAnswer(true));
  }, [isOnCards]);
  return [
    ...types.map((type) => ({
      type,
      code: '',
      title: getBasicCardTitle(type),
      icon: getBasicCardIcon(type),
    })),
    ...issuable
      .filter(({ cardType }) => savingCards.includes(cardType))
      .map(({ name, bgImgUrl, code }) => ({
        type: AccountType.SAVING_CARD,
        code: code ?? '',
        title: name ?? '',
        image: { source: { uri: bgImgUrl ?? '' } },
      })),
    ...(hasAnswer || issuable.length ? [] : [toCome]),
  ];
}

export function useWallet() {
  const isLoggedIn = useSelector(authSelectors.isLoggedIn);
  const navigation = useNavigation();
  const [tab, setTab] = useState(firstTab);
  const [isChoosing, setChoosing] = useState(false);
  const [isAdding, setAdding] = useState(false);
  const isOnCards = isLoggedIn && tab === firstTab;
  const ways = useWays(isOnCards);

  async function add({ type, code }: Pick<(typeof ways)[number], 'type' | 'code'>) {
    if (type === AccountType.BANK_CARD) return NavigationService.navigate('addBankAccountScreen');
    setAdding(true);
    if (type === AccountType.SAVING_CARD) await issue(code);
    else await addCreditCard(() => navigation.isFocused());
    setAdding(false);
  }

  return {
    firstTab,
    setTab,
    ways,
    canAdd: isOnCards && ways.length > 0,
    isChoosing,
    showWays() {
      trackEvent(analyticsMixPanelKeyEvent.openModal, { name: modalName.addCreditCard });
      setChoosing(true);
    },
    hideWays: () => setChoosing(false),
    isAdding,
    add: (way: (typeof ways)[number]) => void add(way),
  };
}
