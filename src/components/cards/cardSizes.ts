import { Dimensions } from 'react-native';

const { width, height } = Dimensions.get('window');
const columnWidth = Math.min(width, 480);

/** A card in the collection. Two fit side by side on every phone. */
const tileWidth = Math.floor((columnWidth - 64) / 2.5);
export const CARD_TILE_SIZE = { width: tileWidth, height: Math.floor(tileWidth * 1.55) };

/** A large card, in the carousel and on the detail page. */
const cardWidth = Math.min(0.78 * columnWidth, 300);
export const LARGE_CARD_SIZE = { width: cardWidth, height: cardWidth * 1.5 };

/** The height of an item in the carousel: the card, its name and tags, and a margin of 10 above and below. */
export const SNAP_HEIGHT = LARGE_CARD_SIZE.height + 70;

export const CARD_PAGE_SIZE = { height, column: columnWidth };
