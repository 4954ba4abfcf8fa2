import { folderOf, readDrawings } from '../scripts/tenantFolder.cjs';

export default readDrawings(folderOf('ondalo'));
