const js = require('@eslint/js');
const hooks = require('eslint-plugin-react-hooks');
const ts = require('typescript-eslint');

const asksPlatform = {
  selector: "MemberExpression[object.name='Platform'][property.name='OS']",
  message: 'Ask os() of @/platform/os.',
};
const countsRealTime = {
  selector:
    "MemberExpression[property.name='waitForTimeout'], CallExpression[callee.name='setTimeout'][arguments.length=2], Property[key.name='delayMs']",
  message: 'A test never counts real time: CONTRIBUTING.md tells how it waits.',
};

module.exports = ts.config(
  { ignores: ['node_modules', 'dist', 'build', '.expo', 'android', 'ios', 'test-results'] },
  js.configs.recommended,
  ts.configs.recommended,
  hooks.configs.flat.recommended,
  {
    rules: {
      '@typescript-eslint/no-unused-vars': [
        'error',
        { argsIgnorePattern: '^_', ignoreRestSiblings: true },
      ],
      '@typescript-eslint/no-require-imports': 'off',
      'no-empty-pattern': 'off',
    },
  },
  {
    files: ['**/*.{js,cjs,mjs}'],
    languageOptions: { globals: require('./eslint.globals.json') },
  },
  {
    // Only the device layer asks what it runs on.
    files: ['src/**/*.{ts,tsx}'],
    ignores: ['src/platform/**'],
    rules: { 'no-restricted-syntax': ['error', asksPlatform] },
  },
  {
    files: ['e2e/**/*.ts', 'src/**/*.test.{ts,tsx}'],
    rules: { 'no-restricted-syntax': ['error', asksPlatform, countsRealTime] },
  },
);
