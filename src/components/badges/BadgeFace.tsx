import { Picture } from '@/components/ui/Picture';
import type { PictureProps } from '@/components/ui/Picture.types';
import { colors } from '@/theme';

/** The face in the middle of a badge that is `badge` wide. */
export function BadgeFace({ source, badge }: { source: PictureProps['source']; badge: number }) {
  const size = Math.round(badge * 0.58);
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
