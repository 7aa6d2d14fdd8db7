import { readdirSync } from 'node:fs';
import path from 'node:path';

import { NAMES } from './names';

const MONTHS = 'january february march april may june july august september october november december'.split(
  ' ',
);

/** `sites/064-rilski-manastir` is the story of site 64, `facts/march` that of the third month. */
function storyName(file: string): string {
  const [folder, name] = file.split('/');
  if (!name) return file;
  const month = MONTHS.indexOf(name) + 1;
  return `${folder}/${folder === 'facts' && month ? month : name.replace(/^0*(\d+)-.*/, '$1')}`;
}

const inOrder = new Intl.Collator('en', { numeric: true }).compare;

/** The file `index.ts` of a language, which names all that lies in its folder. */
export function indexFile(folder: string): string {
  const files = readdirSync(folder, { recursive: true })
    .map((file) => String(file).split(path.sep).join('/'))
    .filter((file) => file.endsWith('.ts') && file !== 'index.ts')
    .map((file) => file.slice(0, -3))
    .sort(inOrder);
  const names = files.filter((file) => file in NAMES);
  const stories = files.filter((file) => !names.includes(file) && file !== 'voices');
  const line = (file: string) => {
    const name = storyName(file);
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
${stories.map(line).join('\n')}
    ...voiceStories(() => import('./voices')),
  },
};
`;
}
