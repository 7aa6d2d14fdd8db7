import type { BadgeType } from '@/data/badges/types';
import type { CardRarity, CardType } from '@/data/cards/cardAttributes';
import type { IconName } from '@/data/icons';
import type { Level } from '@/data/levels';
import type { Rarity } from '@/data/rarity';
import type { BoosterBonus, SlotReward } from '@/rules/checkinRewards';

export type { SlotReward };

/** The result of `cdnImage`, or a picture that is bundled with the app. */
export type PictureSource = { uri: string } | number;
export type SoundSource = { uri: string };

/**
 * A celebration starts when `visible` becomes true. It stays until the player closes it, even if `visible` becomes false
 * before. Then its callback is called once.
 */
type Celebration = { visible: boolean };

export type StampDropProps = Celebration & {
  /** The site whose number and icon are shown until the picture is loaded. */
  siteId?: number;
  image: PictureSource;
  placeName: string;
  subtitle: string;
  badgeText?: string;
  badgeColor?: string;
  audio?: SoundSource;
  extraAudio?: SoundSource;
  /** Purple and silver colors instead of gold. */
  mythTheme?: boolean;
  /** Shows the whole picture instead of cutting it to a round stamp. */
  noClip?: boolean;
  showLottie?: boolean;
  /** Keeps the screen dark after this celebration, because another one follows. */
  staysDark?: boolean;
  muted?: boolean;
  onComplete?: () => void;
};

export type BadgeDropProps = Celebration & {
  image: PictureSource;
  /** The face in the middle of a hero's badge. */
  portrait?: PictureSource;
  badgeName: string;
  rarity: Rarity;
  badgeType: BadgeType | 'medal';
  description?: string;
  /** Name and description for a post, which is in Bulgarian. By default those on the screen. */
  post?: { name: string; description?: string };
  showFireworks?: boolean;
  onComplete?: () => void;
};

/** Visible as soon as it is mounted. Unmount it in `onComplete`. */
export type LevelUpRevealProps = {
  level: Level;
  onComplete: () => void;
  targetX?: number;
  targetY?: number;
};

export type ArtifactRevealProps = Celebration & {
  artifactName: string;
  artifactImage?: PictureSource | null;
  artifactIcon?: string;
  rarity: Rarity;
  xpReward?: number;
  lore?: string;
  showFireworks?: boolean;
  onClose: () => void;
};

export type HeroUnlockRevealProps = Celebration & {
  image: PictureSource;
  heroName: string;
  heroSlug?: string;
  heroColor?: string;
  onComplete?: () => void;
};

export type MissionCompleteProps = Celebration & {
  missionName: string;
  /** A route of several sites, not the mission of a single one. */
  isRoute?: boolean;
  missionYear?: string;
  heroImage?: PictureSource;
  sound?: SoundSource;
  onClose: () => void;
};

/** For a player who has visited every site. Visible as soon as it is mounted. Unmount it in `onClose`. */
export type VictoryScreenProps = {
  /** The number of visits that completes the game. */
  totalBadges: number;
  onClose: () => void;
  badgeImages?: readonly PictureSource[];
};

export type CardDropProps = Celebration & {
  cardId?: string;
  cardName: string;
  cardTitle: string;
  cardAbility?: string;
  cardType: CardType;
  rarity: CardRarity;
  image?: PictureSource;
  seriesName?: string;
  onComplete?: () => void;
};

/** For a first visit to a restaurant or hotel, which the player can rate. */
export type RestaurantVisitModalProps = Celebration & {
  placeName: string;
  placeType: string;
  /** From 1 to 5. Not called when the player leaves without rating. */
  onRate: (rating: number) => void;
  onComplete?: () => void;
};

/** The dark screen between two celebrations. It disappears when `visible` becomes false. */
export type CelebrationBackdropProps = {
  visible: boolean;
};

export type BoosterRevealProps = Celebration & {
  label: string;
  onClose: () => void;
};

/** Unlike the celebrations, it disappears when `visible` becomes false. */
export type XPSlotMachineProps = {
  visible: boolean;
  rewards: readonly SlotReward[];
  /** What an active booster has added. The machine only shows XP that has already been paid. */
  boost?: BoosterBonus;
  mythTheme?: boolean;
  onComplete: () => void;
};

export type SummaryReward = {
  type: string;
  label: string;
  sublabel?: string;
  icon?: IconName;
  xp?: number;
  rarity?: string;
  data?: unknown;
};

/** Like the slot machine, it disappears when `visible` becomes false. */
export type RewardSummaryProps = {
  visible: boolean;
  siteName: string;
  siteCity?: string;
  totalXP: number;
  rewards: readonly SummaryReward[];
  hasQuiz?: boolean;
  hasCardQuiz?: boolean;
  onViewCard?: () => void;
  onStartQuiz?: () => void;
  onStartCardQuiz?: () => void;
  onClose: () => void;
};
