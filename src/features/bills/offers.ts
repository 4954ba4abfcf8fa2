export { ownPlaceOf } from './list/openBiller';
