const { splitImports } = require('./scripts/doors.cjs');

/** Tests load at once what the application loads when it is first needed, and compile it as builds do. */
const forTests = [
  ['babel-plugin-react-compiler', { target: '19' }],
  '@babel/plugin-transform-dynamic-import',
];

/**
 * Makes `import * as log from 'loglevel'` an import of its default, which is the same thing. The bundler makes
 * no namespace of a package that names itself as its own default: the chat's library would end at once.
 */
const importLogWhole = ({ types }) => ({
  visitor: {
    ImportDeclaration({ node }) {
      const [name] = node.specifiers;
      if (node.source.value === 'loglevel' && types.isImportNamespaceSpecifier(name))
        node.specifiers = [types.importDefaultSpecifier(name.local)];
    },
  },
});

module.exports = (api) => {
  const isBuild = api.caller((caller) => caller?.isDev === false);
  return {
    presets: ['babel-preset-expo'],
    plugins: [importLogWhole, ...(api.env('test') ? forTests : [])],
    overrides: isBuild ? [{ exclude: /node_modules/, plugins: [splitImports] }] : [],
  };
};
