import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/ui/Icon';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import { getSiteById } from '@/data/sites';
import { CATEGORY_ICONS } from '@/data/sites/categories';

import type { PictureSource } from './types';

const INK_COLOR = '#7A1F1A';

type Props = { siteId?: number; image: PictureSource; fit: 'cover' | 'contain'; paper: string };

/** The picture of a stamp. The site's icon and number are shown until it is loaded, which may be long after a visit. */
export function StampPicture({ siteId, image, fit, paper }: Props) {
  const [isLoaded, setLoaded] = useState(false);
  const site = siteId === undefined ? undefined : getSiteById(siteId);
  return (
    <>
      {!isLoaded && (
        <View style={[styles.mark, styles.outer]} testID="postmark">
          <View style={[styles.mark, styles.inner]}>
            <Icon name={site ? CATEGORY_ICONS[site.category] : 'place'} size={116} color={INK_COLOR} />
            {site && (
              <View style={styles.ribbon}>
                <Text
                  variant="number"
                  fixedFontSize
                  color={paper}
                  style={styles.number}
                >{`№ ${site.id}`}</Text>
              </View>
            )}
          </View>
        </View>
      )}
      <Picture source={image} fit={fit} onLoad={() => setLoaded(true)} style={StyleSheet.absoluteFill} />
    </>
  );
}

const styles = StyleSheet.create({
  mark: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: INK_COLOR,
  },
  outer: { margin: 14, borderWidth: 5, borderRadius: 180 },
  inner: { margin: 8, borderWidth: 2, borderRadius: 180 },
  ribbon: { marginTop: 4, paddingHorizontal: 16, borderRadius: 4, backgroundColor: INK_COLOR },
  number: { fontSize: 36, lineHeight: 44 },
});
