import { useEffect, useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { useRouteParams } from '@/core';

export const shoppingTabs = ['nearby', 'giftCards', 'products'] as const;
type ShoppingTab = (typeof shoppingTabs)[number];

/** A link may name a tab that there isn't. */
const tabOf = (name: string | undefined): ShoppingTab =>
  shoppingTabs.find((tab) => tab === name) ?? 'nearby';

/** The tab in front: the member's choice, until Shopping is opened again for another. */
export function useShoppingTab() {
  const { initialTab } = useRouteParams<'shoppingScreen'>();
  const [asked, setAsked] = useState(initialTab);
  const [tab, setTab] = useState(() => tabOf(initialTab));
  if (initialTab !== asked) {
    setAsked(initialTab);
    if (initialTab) setTab(tabOf(initialTab));
  }
  // It's followed once: who comes back finds the tab that he left.
  const { setParams } = useNavigation<{ setParams(params: { initialTab?: string }): void }>();
  useEffect(() => {
    if (initialTab) setParams({ initialTab: undefined });
  }, [initialTab, setParams]);
  return [tab, setTab] as const;
}
