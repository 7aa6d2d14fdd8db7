import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { deep } from '@/components/heroes/HeroSun';
import { Appear } from '@/components/ui/Appear';
import { Icon } from '@/components/ui/Icon';
import { Picture } from '@/components/ui/Picture';
import type { PictureProps } from '@/components/ui/Picture.types';
import { Press } from '@/components/ui/Press';
import { Text } from '@/components/ui/Text';
import { useLoaded } from '@/components/ui/useLoaded';
import { useLargeType } from '@/components/ui/useLargeType';
import type { Poem } from '@/data/poems/catalogue';
import { colors, mix, radius, space } from '@/theme';
import { loadPoemTexts } from '@/translations/stories';
import { useTc } from '@/translations/useTc';

import { PoemRow } from './PoemRow';

export type BookProps = {
  /** The key of the group. */
  author: string;
  name: string;
  epithet: string;
  picture?: PictureProps['source'];
  color: string;
  poems: readonly Poem[];
  /** The ids of the pieces that can be read. */
  open: ReadonlySet<string>;
  hasNew: boolean;
  isExpanded: boolean;
  onToggle: () => void;
  onRead: (poem: Poem) => void;
};

/** An author is a cloth-bound book in a pile; its fore-edge shows how much of it is open. */
export function Book(props: BookProps) {
  const { author, name, epithet, picture, color, poems, open, hasNew, isExpanded, onToggle, onRead } = props;
  const tc = useTc();
  const { width } = useWindowDimensions();
  const isLarge = useLargeType();
  const cloth = deep(color);
  const board = mix(cloth, colors.ink, 0.45);
  // A pile is never quite even.
  const out = (name.length * 5) % 11;
  return (
    <View>
      <Press
        onPress={onToggle}
        accessibilityState={{ expanded: isExpanded }}
        style={{ marginLeft: out, marginRight: 10 - out }}
        testID={`book-${author}`}
      >
        <View
          style={[
            styles.cover,
            {
              backgroundColor: cloth,
              borderBottomColor: board,
              borderTopColor: mix(colors.cream, cloth, 0.28),
            },
          ]}
        >
          <View style={[styles.spine, { backgroundColor: color }]} />
          <View style={[styles.rib, { left: 18 }]} />
          <View style={[styles.rib, { right: 8 }]} />
          {isLarge ? null : picture ? (
            <Picture source={picture} style={styles.medallion} />
          ) : (
            <View style={[styles.medallion, styles.initial]}>
              <Text kind="title" fixed color={colors.goldLight}>
                {tc(name)[0]}
              </Text>
            </View>
          )}
          <View style={{ flex: 1 }}>
            <Text kind="name" color={colors.paper} numberOfLines={2} maxWordWidth={width - 200}>
              {tc(name)}
            </Text>
            <Text
              kind="sub"
              color={colors.cream}
              numberOfLines={2}
              maxWordWidth={width - 200}
              style={{ fontStyle: 'italic' }}
            >
              {tc(epithet)}
            </Text>
          </View>
          <View style={styles.count}>
            {hasNew && (
              <View style={styles.fresh}>
                <Text kind="labelStrong" fixed color={colors.white}>
                  NEW
                </Text>
              </View>
            )}
            <Text kind="rowNumber" color={colors.goldLight}>{`${open.size}/${poems.length}`}</Text>
          </View>
          <Icon
            name={isExpanded ? 'keyboard-arrow-up' : 'keyboard-arrow-down'}
            size={24}
            color={colors.cream}
          />
        </View>
        <View style={[styles.pages, { borderColor: board }]}>
          <View
            style={[styles.read, { width: `${(open.size / poems.length) * 100}%`, backgroundColor: color }]}
          />
        </View>
      </Press>
      {isExpanded && <Leaf {...{ author, poems, open, onRead }} />}
    </View>
  );
}

function Leaf({ author, poems, open, onRead }: Pick<BookProps, 'author' | 'poems' | 'open' | 'onRead'>) {
  const texts = useLoaded(loadPoemTexts, author).value;
  return (
    <Appear style={styles.leaf}>
      {poems.map((poem, index) => (
        <PoemRow
          key={poem.id}
          poem={poem}
          excerpt={texts?.[poem.id]?.excerptBg}
          isOpen={open.has(poem.id)}
          isFirst={index === 0}
          onRead={() => onRead(poem)}
        />
      ))}
    </Appear>
  );
}

const styles = StyleSheet.create({
  spine: { position: 'absolute', left: 0, top: 0, bottom: 0, width: 14 },
  rib: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    width: 5,
    borderLeftWidth: 1.5,
    borderRightWidth: 1.5,
    borderColor: colors.gold,
  },
  cover: {
    minHeight: 70,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingLeft: 32,
    paddingRight: 20,
    paddingVertical: space.s,
    borderRadius: 6,
    borderTopWidth: 1.5,
    borderBottomWidth: 3,
    overflow: 'hidden',
  },
  pages: {
    marginHorizontal: 6,
    padding: 3,
    borderBottomWidth: 3,
    borderLeftWidth: 8,
    borderBottomLeftRadius: 5,
    borderBottomRightRadius: 3,
    backgroundColor: colors.paper,
  },
  read: { height: 6, borderRadius: 3 },
  medallion: { width: 48, height: 48, borderRadius: 24, borderWidth: 2, borderColor: colors.goldLight },
  initial: { alignItems: 'center', justifyContent: 'center', borderStyle: 'dashed' },
  count: { alignItems: 'center', gap: 2 },
  fresh: {
    paddingHorizontal: 6,
    borderRadius: radius.chip,
    backgroundColor: colors.green,
    borderWidth: 1,
    borderColor: colors.cream,
  },
  leaf: {
    marginHorizontal: 14,
    marginBottom: space.m,
    borderWidth: 1,
    borderTopWidth: 0,
    borderBottomWidth: 3,
    borderColor: colors.line,
    borderBottomColor: colors.edge,
    borderBottomLeftRadius: radius.card,
    borderBottomRightRadius: radius.card,
    backgroundColor: colors.paper,
    overflow: 'hidden',
  },
});
