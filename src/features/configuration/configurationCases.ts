import isDeepEqual from 'fast-deep-equal';
import { defineCase, StartupGQL } from '@/api';
import {
  AppConfigurationActions,
  defaultModuleConfiguration,
  getAppModuleConfiguration,
  store,
  type appConfigurationSlice,
  type Holding,
  type LayoutEntry,
  type TenantConfiguration,
} from '@/core';

type Root = Holding<typeof appConfigurationSlice>;

function layOutHome(layouts: LayoutEntry[] = defaultModuleConfiguration.navBars[0]?.layouts ?? []) {
  const configs = getAppModuleConfiguration(store.getState<Root>());
  const [home, ...others] = configs?.navBars ?? [];
  // It is told anew with every visit, and draws all tabs anew when it differs.
  if (!configs || !home || isDeepEqual(home.layouts, layouts)) return;
  const navBars = [{ ...home, layouts }, ...others];
  store.dispatch(
    AppConfigurationActions.setAppModuleConfiguration({ configs: { ...configs, navBars } }),
  );
}

/** The server's layout of the home tab takes the place of the built-in one for as long as it sends any. */
export const getConfigurableHomeScreen = defineCase(
  'app-startup/getConfigurableHomeScreen',
  StartupGQL.getConfigurableHomeScreen,
  {
    isBackground: true,
    takes: ({ result }) => (result ?? undefined) as LayoutEntry[] | undefined,
    applies: layOutHome,
  },
);

export const getTenantConfiguration = defineCase(
  'app-startup/getTenantConfiguration',
  StartupGQL.getTenantConfig,
  {
    isBackground: true,
    takes: ({ result }) => (result ?? {}) as TenantConfiguration,
    applies: (tenantConfiguration) =>
      void store.dispatch(AppConfigurationActions.setTenantConfiguration({ tenantConfiguration })),
  },
);

/** The languages that the tenant's members can choose from. */
export const getLocalizationByTenant = defineCase(
  'app-startup/getLocalizationByTenant',
  StartupGQL.getLocalizationByTenant,
  { isBackground: true, takes: ({ result }) => result ?? [] },
);
