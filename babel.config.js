const { splitImports } = require('./scripts/doors.cjs');

/** Tests load at once what the application loads when it is first needed, and compile it as builds do. */
const forTests = [
  ['babel-plugin-react-compiler', { target: '19' }],
  '@babel/plugin-transform-dynamic-import',
];

module.exports = (api) => {
  const isBuild = api.caller((caller) => caller?.isDev === false);
  return {
    presets: ['babel-preset-expo'],
    plugins: api.env('test') ? forTests : [],
    overrides: isBuild ? [{ exclude: /node_modules/, plugins: [splitImports] }] : [],
  };
};
