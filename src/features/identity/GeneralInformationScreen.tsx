import { __isOndaloTenant } from '@/core';
import { GeneralInformationOndalo } from './ondalo-edition/GeneralInformationOndalo';
import { GeneralInformationPlim } from './platform-edition/GeneralInformationPlim';

/** Who the member is, in the tenant's own edition. */
export default __isOndaloTenant ? GeneralInformationOndalo : GeneralInformationPlim;
