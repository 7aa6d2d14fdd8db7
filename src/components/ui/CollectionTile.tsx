import { StyleSheet, View } from 'react-native';

import { colors, fade, radius, space } from '@/theme';

import { Disc } from './Disc';
import { Picture } from './Picture';
import type { PictureProps } from './Picture.types';
import { Press } from './Press';
import { Text } from './Text';

type Props = {
  picture: PictureProps['source'];
  name: string;
  line?: string;
  /** The thing's own: around its picture. */
  color?: string;
  /** Not won yet. It keeps its place, name and line: the wish list. */
  locked?: boolean;
  /** Won, and not looked at yet. */
  isNew?: boolean;
  /** On a dark page. */
  dark?: boolean;
  /** Under the texts: buttons, a pill, a price. */
  children?: React.ReactNode;
  onPress?: () => void;
  testID?: string;
};

/** One thing of a collection, as wide as its column. */
export function CollectionTile(props: Props) {
  const { picture, name, line, color = colors.gold, locked, isNew, dark, children, ...pressing } = props;
  return (
    <Press
      {...pressing}
      style={[
        styles.tile,
        dark && styles.dark,
        !locked && styles.won,
        isNew && { borderColor: colors.fresh },
      ]}
    >
      <View style={[styles.frame, { borderColor: locked ? fade(color, 0.3) : color }]}>
        <Picture source={picture} style={[styles.picture, locked && { opacity: 0.35 }]} />
        {locked && <Disc icon="lock" color={colors.cream} ground={fade(colors.ink, 0.72)} />}
      </View>
      <Text kind="name" fixed center numberOfLines={2} color={dark ? colors.cream : colors.ink}>
        {name}
      </Text>
      {line && (
        <Text kind="sub" fixed center numberOfLines={2} color={dark ? colors.cream2 : colors.text2}>
          {line}
        </Text>
      )}
      {children}
      {isNew && (
        <View style={styles.corner}>
          <NewSign />
        </View>
      )}
    </Press>
  );
}

/** On whatever was won and not looked at yet. */
export const NewSign = () => (
  <View style={styles.sign}>
    <Text kind="labelStrong" fixed>
      NEW
    </Text>
  </View>
);

const styles = StyleSheet.create({
  tile: {
    flex: 1,
    gap: 2,
    padding: space.s,
    paddingBottom: space.m,
    borderWidth: 1.5,
    borderColor: colors.line,
    borderBottomWidth: 3,
    borderRadius: radius.card,
    backgroundColor: colors.paper,
  },
  dark: { borderColor: fade(colors.cream, 0.2), backgroundColor: fade(colors.ink, 0.72) },
  won: { borderColor: colors.gold },
  frame: {
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: space.xs,
    borderWidth: 2,
    borderRadius: radius.chip,
    backgroundColor: colors.ink,
    overflow: 'hidden',
  },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  corner: { position: 'absolute', top: -6, right: -4 },
  sign: {
    paddingHorizontal: space.s,
    paddingVertical: 2,
    borderRadius: radius.round,
    backgroundColor: colors.fresh,
  },
});
