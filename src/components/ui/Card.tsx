import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { colors, radius, space } from '@/theme';

import { Press } from './Press';

type Props = {
  look?: 'paper' | 'dark' | 'fact' | 'myth' | 'done';
  /** A second gold hairline inside: for what was won, for people and for dialogs. */
  prize?: boolean;
  onPress?: () => void;
  label?: string;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  children?: React.ReactNode;
};

/** A paper label on the traveller's desk: a hairline and a hard lower edge in place of a shadow. */
export function Card({ look = 'paper', prize, onPress, label, testID, style, children }: Props) {
  const content = (
    <>
      {prize && <View pointerEvents="none" style={styles.hairline} />}
      {children}
    </>
  );
  const all = [styles.card, styles[look], prize && styles.prize, style];
  return onPress ? (
    <Press onPress={onPress} label={label} testID={testID} style={all}>
      {content}
    </Press>
  ) : (
    <View testID={testID} style={all}>
      {content}
    </View>
  );
}

const tinted = ({ ground, edge }: { ground: string; edge: string }) => ({
  backgroundColor: ground,
  borderColor: edge,
  borderBottomColor: edge,
});

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderBottomWidth: 3, borderRadius: radius.card, padding: space.m },
  prize: { borderRadius: radius.prize, padding: space.l },
  paper: { backgroundColor: colors.paper, borderColor: colors.line, borderBottomColor: colors.edge },
  dark: {
    backgroundColor: colors.oak,
    borderColor: colors.oak,
    borderBottomColor: colors.ink,
    borderBottomWidth: 4,
  },
  fact: tinted(colors.fact),
  myth: tinted(colors.myth),
  done: tinted(colors.done),
  hairline: {
    position: 'absolute',
    top: 4,
    left: 4,
    right: 4,
    bottom: 4,
    borderWidth: 1,
    borderColor: colors.gold,
    borderRadius: radius.prize - 4,
  },
});
