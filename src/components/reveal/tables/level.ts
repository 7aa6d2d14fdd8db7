import { createAnimation } from '../motion/viewAnimation';
import { startAt, spring, timing, valueTrack } from '../motion/timeline';

export const TIMELINE = {
  overlayOpacity: valueTrack(0, startAt(0, timing(1, 400))),
  characterScale: valueTrack(0, startAt(300, spring(1, 12, 100))),
  characterY: valueTrack(50, startAt(300, spring(0, 14, 80))),
  textOpacity: valueTrack(0, startAt(900, timing(1, 500))),
  textScale: valueTrack(0.5, startAt(900, spring(1, 10, 120))),
};

export const ANIMATIONS = {
  overlay: createAnimation({ opacity: TIMELINE.overlayOpacity }),
  character: createAnimation({ y: TIMELINE.characterY, scale: TIMELINE.characterScale }),
  text: createAnimation({ opacity: TIMELINE.textOpacity, scale: TIMELINE.textScale }),
};
