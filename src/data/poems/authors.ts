interface PoetryAuthor {
  nameBg: string;
  epithetBg: string;
}

/** Authors who are not in `HEROES`. */
export const POETRY_EXTRA_AUTHORS: Readonly<Record<string, PoetryAuthor>> = {
  'april-heroes': {
    nameBg: 'Герои на Априлското въстание',
    epithetBg: 'Левски, Раковски, Каблешков, Бенковски, Волов',
  },
  debelyanov: { nameBg: 'Димчо Дебелянов', epithetBg: 'Тихият елегик' },
  smirnenski: { nameBg: 'Христо Смирненски', epithetBg: 'Поетът на бунта' },
  yavorov: { nameBg: 'Пейо Яворов', epithetBg: 'Проклетият поет' },
  'hitar-petar': { nameBg: 'Хитър Петър', epithetBg: 'Народният хитрец' },
  'krali-marko': { nameBg: 'Крали Марко', epithetBg: 'Юнакът от епоса' },
  'narodni-prikazki': { nameBg: 'Народни приказки', epithetBg: 'Българско народно творчество' },
};

/** The heroes of tales, for the section with tales. */
export const POETRY_MYTH_AUTHORS: Readonly<Record<string, PoetryAuthor>> = {
  orpheus: { nameBg: 'Орфей', epithetBg: 'Тракийският певец' },
  'hitar-petar': { nameBg: 'Хитър Петър', epithetBg: 'Най-хитрият българин' },
  'krali-marko': { nameBg: 'Крали Марко', epithetBg: 'Закрилникът на народа' },
  'narodni-prikazki': { nameBg: 'Народни приказки', epithetBg: 'Вълшебни приказки от България' },
};
