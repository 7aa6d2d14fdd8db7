/** All celebrations in one chunk, which loads with the first of them. */
export { ArtifactReveal } from './ArtifactReveal';
export { BadgeDrop } from './BadgeDrop';
export { BoosterRevealModal } from './BoosterRevealModal';
export { CardDrop } from './CardDrop';
export { HeroUnlockReveal } from './HeroUnlockReveal';
export { LevelUpReveal } from './LevelUpReveal';
export { MissionComplete } from './MissionComplete';
export { RestaurantVisitModal } from './RestaurantVisitModal';
export { RewardSummary } from './RewardSummary';
export { StampDrop } from './StampDrop';
export { VictoryScreen } from './victory/VictoryScreen';
export { CelebrationBackdrop } from './CelebrationBackdrop';
export { XPSlotMachine } from './slot/XPSlotMachine';
