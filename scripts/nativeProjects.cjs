// Xcode and Android Studio build the native projects without the environment that made them: each holds a
// note of it, so that what is bundled into it is always its own tenant's.
const fs = require('node:fs');
const path = require('node:path');

const root = path.join(__dirname, '..');
const noteIn = (system) => path.join(root, system, 'made-with.json');

function madeWith() {
  const note = ['android', 'ios'].map(noteIn).find(fs.existsSync);
  return note && JSON.parse(fs.readFileSync(note, 'utf8'));
}

function checkTenant(made, tenant) {
  if (!tenant) throw new Error('TENANT: an application for phones has to name its own');
  if (made && made.TENANT !== tenant)
    throw new Error(
      `TENANT: the native projects here are for "${made.TENANT}", not for "${tenant}".\n` +
        '`npx expo prebuild --clean` makes them anew',
    );
}

/** Leaves the note in a native project that is being made. */
function noteEnvironment(system, env = process.env) {
  const { TENANT } = env;
  checkTenant(madeWith(), TENANT);
  const given = Object.entries(env).filter(([name]) => /^(SETTING|GOOGLE)_/.test(name));
  fs.writeFileSync(noteIn(system), JSON.stringify({ ...Object.fromEntries(given), TENANT }));
}

/** That of the native projects here, unless another tenant is named. */
function environment(env = process.env) {
  const made = madeWith();
  const isTheirs = made && (!env.TENANT || env.TENANT === made.TENANT);
  return isTheirs ? { ...made, ...env, TENANT: made.TENANT } : env;
}

/** What is bundled for phones goes into the native projects here. A release never guesses whose it is. */
function checkPhoneBuild(isRelease, env = process.env) {
  const { TENANT } = environment(env);
  if (isRelease || TENANT) checkTenant(madeWith(), TENANT);
}

module.exports = { checkPhoneBuild, environment, noteEnvironment };
