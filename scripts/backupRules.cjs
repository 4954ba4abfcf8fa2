// Some makers' Android copies an application's data to a new phone although `allowBackup` is off. These rules
// leave everything out.
const fs = require('node:fs');
const path = require('node:path');

const everything = ['root', 'file', 'database', 'sharedpref', 'external']
  .map((domain) => `<exclude domain="${domain}" path="."/>`)
  .join('');

/** Android asks for the first up to version 11, for the second from 12 on. */
const rules = {
  backup_nothing: `<full-backup-content>${everything}</full-backup-content>`,
  extract_nothing: `<data-extraction-rules><cloud-backup>${everything}</cloud-backup><device-transfer>${everything}</device-transfer></data-extraction-rules>`,
};

/** What the manifest says of the application. */
const backupAttributes = {
  'android:fullBackupContent': '@xml/backup_nothing',
  'android:dataExtractionRules': '@xml/extract_nothing',
};

function writeBackupRules(androidProject) {
  const folder = path.join(androidProject, 'app/src/main/res/xml');
  fs.mkdirSync(folder, { recursive: true });
  for (const [name, text] of Object.entries(rules))
    fs.writeFileSync(path.join(folder, `${name}.xml`), text);
}

module.exports = { backupAttributes, writeBackupRules };
