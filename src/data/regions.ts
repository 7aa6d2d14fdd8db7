import { NTO_GROUPS, getGroupById, getSiteIdsOfGroup } from './sites/groups';

const PIRIN = ['bansko', 'pirin', 'dobarsko', 'melnik', 'rozhen'];

/** The ids of all site groups in these provinces. The names are those of `NTO_GROUPS`. */
const groupsIn = (...provinces: string[]): string[] =>
  NTO_GROUPS.filter((group) => provinces.includes(group.region)).map((group) => group.id);

/** The site groups of the twelve historical regions. A group can belong to two regions. */
export const REGION_GROUP_IDS = {
  rodopi: groupsIn('Смолян', 'Кърджали'),
  'stara-planina': groupsIn('Габрово', 'В. Търново'),
  trakia: groupsIn('Пловдив', 'Стара Загора', 'Пазарджик'),
  dobrudzha: groupsIn('Добрич'),
  dunav: groupsIn('Русе', 'Плевен'),
  strandzha: groupsIn('Бургас'),
  rila: ['rila'],
  pirin: PIRIN,
  sofia: groupsIn('София', 'Перник'),
  makedonia: groupsIn('Благоевград').filter((id) => !PIRIN.includes(id)),
  chernomorie: ['nesebar', 'pomorie', 'sozopol', 'tsarevo', 'burgas'],
  'sredna-gora': ['sopot', 'karlovo', 'kalofer', 'koprivshtitsa', 'klisura', 'strelcha', 'bratsigovo'],
} satisfies Record<string, string[]>;

export type RegionKey = keyof typeof REGION_GROUP_IDS;

export const REGION_SITE_IDS: Readonly<Record<RegionKey, ReadonlySet<number>>> = Object.fromEntries(
  Object.entries(REGION_GROUP_IDS).map(([region, groups]) => [
    region,
    new Set(groups.flatMap((id) => getSiteIdsOfGroup(getGroupById(id)!))),
  ]),
) as Record<RegionKey, Set<number>>;
