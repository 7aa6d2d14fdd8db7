import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/ui/Icon';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import { siteById } from '@/data/sites';
import { CATEGORY_ICONS } from '@/data/sites/categories';

import type { PictureSource } from './types';

/** The ink of most stamps. */
const INK = '#7A1F1A';

type Props = { siteId?: number; image: PictureSource; fit: 'cover' | 'contain'; paper: string };

/**
 * The stamp on its disc. Until its picture is there, which can be long after a visit without a network, the disc bears
 * the number and the sign of the site.
 */
export function Postmark({ siteId, image, fit, paper }: Props) {
  const [isThere, setThere] = useState(false);
  const site = siteId === undefined ? undefined : siteById(siteId);
  return (
    <>
      {!isThere && (
        <View style={[styles.mark, styles.outer]} testID="postmark">
          <View style={[styles.mark, styles.inner]}>
            <Icon name={site ? CATEGORY_ICONS[site.category] : 'place'} size={116} color={INK} />
            {site && (
              <View style={styles.ribbon}>
                <Text kind="number" fixed color={paper} style={styles.number}>{`№ ${site.id}`}</Text>
              </View>
            )}
          </View>
        </View>
      )}
      <Picture source={image} fit={fit} onLoad={() => setThere(true)} style={StyleSheet.absoluteFill} />
    </>
  );
}

const styles = StyleSheet.create({
  mark: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', borderColor: INK },
  outer: { margin: 14, borderWidth: 5, borderRadius: 180 },
  inner: { margin: 8, borderWidth: 2, borderRadius: 180 },
  ribbon: { marginTop: 4, paddingHorizontal: 16, borderRadius: 4, backgroundColor: INK },
  number: { fontSize: 36, lineHeight: 44 },
});
