const expo = require('eslint-config-expo/flat');

/** Imports point one way: app > screens > components > stores > services, rules > data. */
const above = {
  data: ['rules', 'services', 'stores', 'components', 'screens', 'app', 'theme', 'translations'],
  rules: ['services', 'stores', 'components', 'screens', 'app', 'theme', 'translations'],
  services: ['stores', 'components', 'screens', 'app', 'theme'],
  stores: ['components', 'screens', 'app', 'theme'],
  translations: ['stores', 'components', 'screens', 'app', 'theme'],
  components: ['screens', 'app'],
  screens: ['app'],
};

/** Libraries that stand behind one module of ours, so that they load late and can be replaced. */
const wrapped = [
  { name: '@react-native-async-storage/async-storage', message: 'Use src/services/storage.' },
  {
    name: '@supabase/supabase-js',
    message: 'Use backend() of src/services/server/backend.',
    allowTypeImports: true,
  },
];

/** Services ask the database, stores keep the answers. */
const asked = {
  name: '@/services/server/backend',
  message: 'Ask through a service, as services/server/progress does.',
};

const plain = ['react', 'react-native', 'react-native-*', 'expo-*', 'zustand'];

const restrict = (patterns, paths = wrapped) => ({
  '@typescript-eslint/no-restricted-imports': ['error', { paths, patterns }],
});

const layerRules = (layer, paths) =>
  restrict(
    [
      {
        group: above[layer].flatMap((folder) => [`@/${folder}`, `@/${folder}/**`]),
        message: `src/${layer} may not know what stands above it.`,
        allowTypeImports: true,
      },
      ...(layer === 'data' || layer === 'rules'
        ? [
            {
              group: plain,
              message: 'Plain values only: this also runs outside the app.',
              allowTypeImports: true,
            },
          ]
        : []),
    ],
    paths,
  );

const layers = [
  ...Object.keys(above).map((layer) => ({
    files: [`src/${layer}/**/*.{ts,tsx}`],
    ignores: [
      '**/*.test.{ts,tsx}',
      'src/services/storage.ts',
      'src/services/sessionStorage*.ts',
      'src/services/server/supabase.ts',
    ],
    rules: layerRules(layer, layer === 'stores' ? [...wrapped, asked] : wrapped),
  })),
  // The session is the client's own, so its store speaks to the client.
  { files: ['src/stores/useAuthStore.ts'], rules: layerRules('stores', wrapped) },
];

/** Where Bulgarian is right: the records, the dictionaries, and what the app says to others than its reader. */
const bulgarian = [
  '**/*.test.{ts,tsx}',
  'src/{data,rules,testing,translations}/**',
  // Posts stand on the app's own page, and its judge reads Bulgarian.
  'src/components/reveal/{FacebookShare*,BadgeDrop,LevelUpReveal}.tsx',
  'src/components/reveal/victory/Exports.tsx',
  'src/screens/site/share/{ShareCard,FacebookShareModal}.tsx',
  'src/services/server/verifyPhoto.ts',
  // Only developers and partners see these.
  'src/components/reveal/RewardSummary.tsx',
  'src/screens/{dev,partner}/**',
];

const message =
  'Travellers speak eight languages: a key of src/translations/ui, or `tc` for a text of src/data.';

module.exports = [
  {
    ignores: [
      'node_modules/**',
      '**/*.json',
      '**/dist/**',
      '**/.data/**',
      '.expo/**',
      'android/**',
      'supabase/functions/*/index.ts',
      // Nothing but texts, of which the compiler and the content tests know more.
      'src/translations/content/*/**',
    ],
  },
  ...expo,
  ...layers,
  {
    files: ['src/**/*.{ts,tsx}'],
    ignores: bulgarian,
    rules: {
      'no-restricted-syntax': [
        'error',
        { selector: 'Literal[value=/[а-я]/i]', message },
        { selector: 'TemplateElement[value.raw=/[а-я]/i]', message },
        { selector: 'JSXText[value=/[а-я]/i]', message },
      ],
    },
  },
  {
    files: ['**/*.{ts,tsx}'],
    rules: {
      '@typescript-eslint/consistent-type-imports': [
        'error',
        { fixStyle: 'inline-type-imports', disallowTypeAnnotations: false },
      ],
      // Big tables load inside the function that first needs them.
      '@typescript-eslint/no-require-imports': 'off',
      'import/no-duplicates': ['error', { 'prefer-inline': true }],
      // The compiler knows better, and sooner, what a file exports.
      ...Object.fromEntries(
        [
          'default',
          'export',
          'named',
          'namespace',
          'no-named-as-default',
          'no-named-as-default-member',
          'no-unresolved',
        ].map((rule) => [`import/${rule}`, 'off']),
      ),
    },
  },
  {
    // Playwright reads a fixture's needs from `{}` and gives it a function called `use`.
    files: ['e2e/**'],
    rules: { 'no-empty-pattern': 'off', 'react-hooks/rules-of-hooks': 'off' },
  },
];
