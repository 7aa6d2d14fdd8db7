import {
  ArtifactReveal,
  BadgeDrop,
  CardDrop,
  HeroUnlockReveal,
  LevelUpReveal,
  MissionComplete,
  RewardSummary,
  type SlotReward,
  StampDrop,
  VictoryScreen,
  XPSlotMachine,
} from '@/components/reveal';
import { celebrate } from '@/components/reveal/celebrate';
import type { IconName } from '@/components/ui/Icon';
import { MEDAL_IMAGES } from '@/data/badges/images';
import { CARD_IMAGES } from '@/data/cards/media';
import type { CardRarity } from '@/data/cards/cardAttributes';
import { LEVELS } from '@/data/levels';
import { MYTH_STAMP_IMAGES } from '@/data/myths/media';
import type { Rarity } from '@/data/rarity';
import { NTO_STAMP_MAP } from '@/data/sites/media';
import { QuizInvitation } from '@/screens/site/checkin/QuizInvitation';
import { cdnImage, cdnUrl } from '@/services/media';
import { appAlert } from '@/stores/useAlertStore';
import { useMythStore } from '@/stores/useMythStore';

const RARITIES: readonly Rarity[] = ['common', 'uncommon', 'rare', 'epic', 'legendary'];
const CARD_RARITIES: readonly CardRarity[] = [...RARITIES, 'mythic'];

const stamp = NTO_STAMP_MAP[25]!;
const STAMP = { image: cdnImage(stamp.image), badgeText: stamp.badge, placeName: 'Царевец' };

const BADGE = {
  image: cdnImage('assets/images/badges/badge-visit-rare.webp'),
  badgeName: 'Пазител на Търново',
  badgeType: 'visit',
  description: 'Посетихте 3 обекта в региона',
  showFireworks: true,
} as const;

const CARD = {
  cardId: 'kaloyan',
  cardName: 'Цар Калоян',
  cardTitle: 'Ромеоубиецът',
  cardAbility: 'Разгромява кръстоносците при Одрин',
  cardType: 'hero',
  image: cdnImage(CARD_IMAGES.kaloyan!),
  seriesName: 'Асеневци',
} as const;

const ARTIFACT = {
  artifactName: 'Златен пръстен на Калоян',
  artifactImage: null,
  artifactIcon: 'diamond',
  rarity: 'epic',
  xpReward: 200,
  showFireworks: true,
} as const;

const HERO = {
  image: cdnImage('assets/images/heroes/kaloyan.webp'),
  heroName: 'Калоян',
  heroSlug: 'kaloyan',
  heroColor: '#B71C1C',
};

const SLOT_REWARDS: readonly SlotReward[] = [
  { label: 'Посещение', icon: 'place', xp: 30 },
  { label: 'Първо в града', icon: 'star', xp: 50 },
  { label: 'Значка: Пазител', icon: 'military-tech', xp: 100 },
];

const MYTH_SLOT_REWARDS: readonly SlotReward[] = [
  { label: 'Перперикон', icon: 'auto-awesome', xp: 100 },
  { label: 'Ламя', icon: 'pets', xp: 20 },
  { label: 'Лирата на Орфей', icon: 'auto-fix-high', xp: 15 },
];

const SUMMARY = {
  siteName: 'Крепост Царевец',
  siteCity: 'Велико Търново, В. Търново',
  totalXP: 380,
  rewards: [
    { type: 'xp', label: 'Посещение на обект', icon: 'place', xp: 30 },
    { type: 'xp', label: 'Първо посещение в В. Търново', icon: 'star', xp: 50 },
    {
      type: 'badge',
      label: 'Пазител на Търново',
      sublabel: 'Посетихте 3 обекта в региона',
      icon: 'military-tech',
      xp: 100,
      rarity: 'rare',
    },
    {
      type: 'card',
      label: 'Цар Калоян',
      sublabel: 'Ромеоубиецът',
      icon: 'style',
      rarity: 'epic',
      data: {},
    },
    {
      type: 'hero',
      label: 'Асен и Петър',
      sublabel: 'Нов герой отключен!',
      icon: 'person',
      rarity: 'legendary',
    },
    { type: 'artifact', label: 'Златен пръстен на Калоян', icon: 'diamond', xp: 200, rarity: 'epic' },
  ],
  hasQuiz: true,
  hasCardQuiz: true,
} as const;

const MEDALS = [
  { title: 'Бронз', metal: 'bronze', badgeName: 'Бронзов медал', rarity: 'uncommon' },
  { title: 'Сребро', metal: 'silver', badgeName: 'Сребърен медал', rarity: 'rare' },
  { title: 'Злато', metal: 'gold', badgeName: 'Златен медал', rarity: 'legendary' },
] as const;

/** Name, years, folder of the picture, fanfare. */
const MISSIONS = [
  ['Априлско въстание', '1876', 'april-uprising', 'assets/audio/mission-complete-april.mp3'],
  ['Български царе', '681–1396', 'bulgarian-tsars', 'assets/audio/mission-complete-tsars.mp3'],
  ['Крепости', undefined, 'fortresses', 'assets/audio/mission-complete-fortresses.mp3'],
  ['Герои на революцията', '1821–1878', 'heroes-revolution', 'assets/audio/mission-complete-heroes.mp3'],
  ['Илинденско въстание', '1903', 'ilinden', 'assets/audio/mission-complete-ilinden.mp3'],
  ['Пътят на Левски', '1869–1873', 'levski-path', 'assets/audio/mission-complete-levski.mp3'],
  ['Освободителна война', '1877–1878', 'liberation-war', 'assets/audio/mission-complete-liberation.mp3'],
  ['Природни чудеса', undefined, 'nature-wonders', 'assets/audio/mission-complete-nature.mp3'],
  ['Възраждане', '1762–1878', 'revival', 'assets/audio/mission-complete-revival.mp3'],
  ['Тракийско наследство', undefined, 'thracian-heritage', 'assets/audio/mission-complete-thracian.mp3'],
  ['Светите места', undefined, 'holy-places', 'assets/audio/mission-complete-holy.mp3'],
  ['Черноморска одисея', undefined, 'black-sea-odyssey', 'assets/audio/mission-complete-black-sea.mp3'],
] as const;

/** The index of the chosen option of each sample. */
export type ChosenOptionBySample = Readonly<Record<'badge' | 'card' | 'level' | 'medal' | 'mission', number>>;

export const INITIAL_OPTION_BY_SAMPLE: ChosenOptionBySample = {
  badge: 2,
  card: 3,
  level: 2,
  medal: 2,
  mission: 0,
};

export type CelebrationSample = {
  label: string | ((choices: ChosenOptionBySample) => string);
  icon: IconName;
  options?: readonly string[];
  play: (choices: ChosenOptionBySample) => void;
};

const playCard = ({ card }: ChosenOptionBySample) =>
  celebrate(CardDrop, { ...CARD, rarity: CARD_RARITIES[card]! });

function playMission({ mission }: ChosenOptionBySample) {
  const [missionName, missionYear, folder, fanfare] = MISSIONS[mission]!;
  celebrate(MissionComplete, {
    missionName,
    isRoute: true,
    missionYear,
    heroImage: cdnImage(`assets/images/Nagradi/${folder}/mission-hero.webp`),
    sound: { uri: cdnUrl(fanfare) },
  });
}

/** Each button closes the summary before it acts. */
function Summary({ choices, onClose }: { choices: ChosenOptionBySample; onClose: () => void }) {
  const closeAnd = (next: () => void) => () => {
    onClose();
    next();
  };
  return (
    <RewardSummary
      visible
      {...SUMMARY}
      onViewCard={closeAnd(() => playCard(choices))}
      onStartQuiz={closeAnd(() => appAlert('Куиз', 'Тук ще се отвори бонус куизът'))}
      onStartCardQuiz={closeAnd(() => appAlert('Card Quiz', 'Тук ще се отвори куиз за карта'))}
      onClose={onClose}
    />
  );
}

function Invitation({ onClose }: { onClose: () => void }) {
  const play = () => {
    onClose();
    appAlert('Куиз', 'Тук ще се отвори куизът → после бонус слот');
  };
  return <QuizInvitation isForCard={false} onPlay={play} onDecline={onClose} onBack={onClose} />;
}

/** All rewards of a check-in, one after the other. */
function playChain() {
  celebrate(StampDrop, { ...STAMP, subtitle: 'Велико Търново' });
  celebrate(ArtifactReveal, { ...ARTIFACT, lore: 'Цар Калоян разгромява кръстоносците при Одрин.' });
  celebrate(HeroUnlockReveal, HERO);
  celebrate(BadgeDrop, { ...BADGE, rarity: 'rare' });
  celebrate(CardDrop, { ...CARD, rarity: 'epic' });
  celebrate(XPSlotMachine, { rewards: SLOT_REWARDS });
  celebrate(Invitation, {});
}

/** Every celebration with a sample prize, in the order of the page. */
export const CELEBRATION_SAMPLES = {
  stamp: {
    label: 'Печат (Stamp Drop)',
    icon: 'mail',
    play: () => celebrate(StampDrop, { ...STAMP, subtitle: 'Велико Търново, В. Търново' }),
  },
  'myth-stamp': {
    label: 'Мит Печат + Ролетка (100 XP)',
    icon: 'auto-stories',
    play: () => {
      celebrate(StampDrop, {
        image: cdnImage(MYTH_STAMP_IMAGES.perperikon!),
        placeName: 'Перперикон',
        subtitle: 'Родопи — Митове и легенди',
        badgeText: 'Митове и легенди',
        mythTheme: true,
        noClip: true,
      });
      celebrate(XPSlotMachine, { rewards: MYTH_SLOT_REWARDS, mythTheme: true });
    },
  },
  badge: {
    label: 'Значка (Badge Drop)',
    icon: 'military-tech',
    options: RARITIES,
    play: ({ badge }) => celebrate(BadgeDrop, { ...BADGE, rarity: RARITIES[badge]! }),
  },
  card: { label: 'Карта (Card Drop)', icon: 'style', options: CARD_RARITIES, play: playCard },
  artifact: {
    label: 'Артефакт (Artifact Reveal)',
    icon: 'diamond',
    play: () =>
      celebrate(ArtifactReveal, {
        ...ARTIFACT,
        lore: 'Цар Калоян (1197–1207) разгромява кръстоносците в битката при Одрин и пленява латинския император Балдуин I.',
      }),
  },
  hero: {
    label: 'Герой (Hero Unlock)',
    icon: 'person',
    play: () => celebrate(HeroUnlockReveal, HERO),
  },
  level: {
    label: ({ level }) => `Ниво нагоре → ${LEVELS[level]!.titleBg}`,
    icon: 'arrow-upward',
    options: LEVELS.map(({ level }) => String(level)),
    play: ({ level }) => celebrate(LevelUpReveal, { level: LEVELS[level]! }),
  },
  victory: {
    label: 'Победа (Victory Screen)',
    icon: 'emoji-events',
    play: () => celebrate(VictoryScreen, { totalBadges: 0 }),
  },
  summary: {
    label: 'Reward Summary (нов)',
    icon: 'card-giftcard',
    play: (choices) => celebrate(Summary, { choices }),
  },
  slot: {
    label: 'XP Slot Machine (стар)',
    icon: 'stars',
    play: () => celebrate(XPSlotMachine, { rewards: SLOT_REWARDS }),
  },
  myths: {
    label: 'Отключи всички митове',
    icon: 'auto-awesome',
    play: () => {
      void useMythStore.getState().devUnlockAll();
      appAlert('Готово', 'Всички чудовища, предмети и места са отключени!');
    },
  },
  chain: { label: 'ПЪЛЕН REWARD CHAIN (всичко)', icon: 'play-circle', play: playChain },
  medal: {
    label: 'Медал за маршрут',
    icon: 'military-tech',
    options: MEDALS.map(({ title }) => title),
    play: (choices) => {
      const { metal, badgeName, rarity } = MEDALS[choices.medal]!;
      celebrate(BadgeDrop, {
        image: cdnImage(MEDAL_IMAGES[metal]),
        badgeName,
        badgeType: 'medal',
        rarity,
        description: 'Априлско въстание — Златно ниво!',
        showFireworks: true,
      });
      if (metal === 'gold') playMission(choices);
    },
  },
  mission: {
    label: ({ mission }) => `Мисия завършена (${MISSIONS[mission]![0]})`,
    icon: 'flag',
    options: MISSIONS.map(([name]) => name),
    play: playMission,
  },
} satisfies Record<string, CelebrationSample>;

export type CelebrationSampleName = keyof typeof CELEBRATION_SAMPLES;
