import { Dimensions } from 'react-native';

const { width, height } = Dimensions.get('window');
const column = Math.min(width, 480);

/** A card that lies on the desk; two stand beside each other on every phone. */
const tileWidth = Math.floor((column - 64) / 2.5);
export const TILE = { width: tileWidth, height: Math.floor(tileWidth * 1.55) };

/** A card in the hand. */
const cardWidth = Math.min(0.78 * column, 300);
export const CARD = { width: cardWidth, height: cardWidth * 1.5 };

/** From one card of the carousel to the next: the card, its name and signs, and 10 above and below. */
export const SNAP_HEIGHT = CARD.height + 70;

export const WINDOW = { height, column };
