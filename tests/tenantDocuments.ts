import { readDocuments } from '../scripts/settings.cjs';

export default readDocuments({});
