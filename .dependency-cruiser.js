// The rooms of src/, from the ground up: each imports only from itself and from those before it.
const rooms = [
  'platform',
  'core',
  'api',
  'icons',
  'common-ui',
  'domain',
  'features',
  'catalogue',
  'app',
];

const roomRules = rooms.slice(0, -1).map((room, index) => ({
  name: `${room}-stays-below`,
  severity: 'error',
  from: { path: `^src/${room}/` },
  to: { path: `^src/(${rooms.slice(index + 1).join('|')})/` },
}));

module.exports = {
  forbidden: [
    ...roomRules,
    {
      name: 'core-has-one-door',
      severity: 'error',
      from: { path: '^src/', pathNot: '^src/core/' },
      to: { path: '^src/core/', pathNot: '^src/core/(index|phoneNumbers|config/settingKeys)\\.' },
    },
    {
      // The player's code is for the screens that play: behind the door, every test would load it.
      name: 'common-ui-has-one-door',
      comment: "Import it from '@/common-ui', and name it in its index.ts where it isn't yet.",
      severity: 'error',
      from: { path: '^src/', pathNot: '^src/common-ui/' },
      to: {
        path: '^src/common-ui/',
        pathNot: '^src/common-ui/(index|media/(Controlled|System)Video)\\.',
      },
    },
    {
      name: 'no-circles',
      severity: 'error',
      from: {},
      to: { circular: true, viaOnly: { dependencyTypesNot: ['type-only'] } },
    },
    {
      name: 'features-offer-what-others-use',
      comment: 'Another feature is reached only through its offers.ts.',
      severity: 'error',
      from: { path: '^src/features/([^/]+)/' },
      to: {
        path: '^src/features/([^/]+)/',
        pathNot: ['^src/features/$1/', '^src/features/[^/]+/offers\\.tsx?$'],
      },
    },
    {
      name: 'application-without-sandbox',
      severity: 'error',
      from: { path: '^src/', pathNot: '\\.test\\.tsx?$' },
      to: { path: '^(sandbox|tests|e2e|bench)/' },
    },
    {
      name: 'everything-is-found',
      severity: 'error',
      from: {},
      to: {
        couldNotResolve: true,
        pathNot:
          '^(build-options|story-table|tenant-(documents|drawings|settings)|tenant-folder/.*)$',
      },
    },
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    tsPreCompilationDeps: 'specify',
    tsConfig: { fileName: 'tsconfig.json' },
    enhancedResolveOptions: {
      extensions: ['.web.ts', '.web.tsx', '.ts', '.tsx', '.js', '.json'],
      exportsFields: ['exports'],
      conditionNames: ['import', 'require', 'node', 'default'],
    },
  },
};
