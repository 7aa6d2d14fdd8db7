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
  /** The key of the group of poems: an author or a character of tales. */
  author: string;
  name: string;
  epithet: string;
  picture?: PictureProps['source'];
  color: string;
  poems: readonly Poem[];
  /** The ids of the unlocked poems. */
  open: ReadonlySet<string>;
  hasNew: boolean;
  isExpanded: boolean;
  onToggle: () => void;
  onRead: (poem: Poem) => void;
};

const MAX_OFFSET = 10;

/** Draws an author as a book, with a bar that shows how many poems are unlocked. A press shows the list of poems. */
export function Book(props: BookProps) {
  const { author, name, epithet, picture, color, poems, open, hasNew, isExpanded, onToggle, onRead } = props;
  const tc = useTc();
  const { width } = useWindowDimensions();
  const isLargeText = useLargeType();
  const coverColor = deep(color);
  const edgeColor = mix(coverColor, colors.ink, 0.45);
  // The books look like a pile, because each one is shifted by another distance.
  const offset = (name.length * 5) % (MAX_OFFSET + 1);
  return (
    <View>
      <Press
        onPress={onToggle}
        accessibilityState={{ expanded: isExpanded }}
        style={{ marginLeft: offset, marginRight: MAX_OFFSET - offset }}
        testID={`book-${author}`}
      >
        <View
          style={[
            styles.cover,
            {
              backgroundColor: coverColor,
              borderBottomColor: edgeColor,
              borderTopColor: mix(colors.cream, coverColor, 0.28),
            },
          ]}
        >
          <View style={[styles.spine, { backgroundColor: color }]} />
          <View style={[styles.spineRidge, { left: 18 }]} />
          <View style={[styles.spineRidge, { right: 8 }]} />
          {!isLargeText && <AuthorPicture name={tc(name)} picture={picture} />}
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
              <View style={styles.newLabel}>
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
        <View style={[styles.pages, { borderColor: edgeColor }]}>
          <View
            style={[
              styles.unlockedBar,
              { width: `${(open.size / poems.length) * 100}%`, backgroundColor: color },
            ]}
          />
        </View>
      </Press>
      {isExpanded && <PoemList author={author} poems={poems} open={open} onRead={onRead} />}
    </View>
  );
}

function AuthorPicture({ name, picture }: Pick<BookProps, 'name' | 'picture'>) {
  if (picture) return <Picture source={picture} style={styles.authorPicture} />;
  return (
    <View style={[styles.authorPicture, styles.initial]}>
      <Text kind="title" fixed color={colors.goldLight}>
        {name[0]}
      </Text>
    </View>
  );
}

type PoemListProps = {
  author: string;
  poems: readonly Poem[];
  open: ReadonlySet<string>;
  onRead: (poem: Poem) => void;
};

function PoemList({ author, poems, open, onRead }: PoemListProps) {
  const texts = useLoaded(loadPoemTexts, author).value;
  return (
    <Appear style={styles.poemList}>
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
  spineRidge: {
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
  unlockedBar: { height: 6, borderRadius: 3 },
  authorPicture: { width: 48, height: 48, borderRadius: 24, borderWidth: 2, borderColor: colors.goldLight },
  initial: { alignItems: 'center', justifyContent: 'center', borderStyle: 'dashed' },
  count: { alignItems: 'center', gap: 2 },
  newLabel: {
    paddingHorizontal: 6,
    borderRadius: radius.chip,
    backgroundColor: colors.green,
    borderWidth: 1,
    borderColor: colors.cream,
  },
  poemList: {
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
