import { readdirSync } from 'node:fs';
import path from 'node:path';

import { CONTENT_NAMES } from './names';

const MONTHS = [
  'january',
  'february',
  'march',
  'april',
  'may',
  'june',
  'july',
  'august',
  'september',
  'october',
  'november',
  'december',
];

/** "sites/064-rilski-manastir" is the story "sites/64", and "facts/march" is "facts/3". */
function getStoryName(file: string): string {
  const [folder, name] = file.split('/');
  if (!name) return file;
  if (folder === 'facts' && MONTHS.includes(name)) return `facts/${MONTHS.indexOf(name) + 1}`;
  return `${folder}/${name.replace(/^0*(\d+)-.*/, '$1')}`;
}

const compareNames = new Intl.Collator('en', { numeric: true }).compare;

/** The content of a language's `index.ts`, which lists all files in its folder. */
export function createIndexFile(folder: string): string {
  const files = readdirSync(folder, { recursive: true })
    .map((file) => String(file).split(path.sep).join('/'))
    .filter((file) => file.endsWith('.ts') && file !== 'index.ts')
    .map((file) => file.slice(0, -3))
    .sort(compareNames);
  const names = files.filter((file) => file in CONTENT_NAMES);
  const stories = files.filter((file) => !names.includes(file) && file !== 'voices');
  const createStoryLine = (file: string) => {
    const name = getStoryName(file);
    return `    ${/^\w+$/.test(name) ? name : `'${name}'`}: () => import('./${file}'),`;
  };
  return `// Written by \`npm run translations\`.
import type { Language } from '../language';
import { voiceStories } from '../voices';
${names.map((name) => `import { ${name} } from './${name}';`).join('\n')}

export const language: Language = {
  names: {
${names.map((name) => `    ${name},`).join('\n')}
  },
  stories: {
${stories.map(createStoryLine).join('\n')}
    ...voiceStories(() => import('./voices')),
  },
};
`;
}
