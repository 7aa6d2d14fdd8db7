import { Picture } from '@/components/ui/Picture';
import type { PictureProps } from '@/components/ui/Picture.types';
import { colors } from '@/theme';

/** The width of the portrait, as a share of the badge. */
const PORTRAIT_SHARE = 0.58;

/** A round portrait in the centre of a badge. `badge` is the width of the badge. */
export function BadgePortrait({ source, badge }: { source: PictureProps['source']; badge: number }) {
  const size = Math.round(badge * PORTRAIT_SHARE);
  return (
    <Picture
      source={source}
      style={{
        position: 'absolute',
        width: size,
        height: size,
        borderRadius: size / 2,
        borderWidth: badge > 150 ? 2 : 1,
        borderColor: colors.ink,
      }}
    />
  );
}
