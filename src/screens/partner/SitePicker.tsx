import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { EntryRow } from '@/components/ui/EntryRow';
import { Field } from '@/components/ui/Field';
import { Icon } from '@/components/ui/Icon';
import { Press } from '@/components/ui/Press';
import { RoundButton } from '@/components/ui/RoundButton';
import { Text } from '@/components/ui/Text';
import type { NTOSite } from '@/data/sites';
import { sitesFor } from '@/rules/sitePicker';
import { colors, fade, radius, space } from '@/theme';

type Props = { site?: NTOSite; onChoose: (site?: NTOSite) => void };

const titleOf = ({ id, name }: NTOSite) => `#${id} — ${name}`;

/** The site beside which a business lies. What the search finds lies under it on the same paper. */
export function SitePicker({ site, onChoose }: Props) {
  const [text, setText] = useState('');
  const choose = (chosen?: NTOSite) => {
    setText('');
    onChoose(chosen);
  };
  if (site) {
    return (
      <EntryRow
        look="bare"
        wraps
        sign={<Icon name="place" size={28} />}
        name={titleOf(site)}
        line={site.city}
        end={
          <RoundButton
            icon="close"
            label="Махни обекта"
            color={colors.oak}
            ground={fade(colors.oak, 0.1)}
            onPress={() => choose()}
            testID="clear-site"
          />
        }
        style={styles.chosen}
      />
    );
  }
  const hits = sitesFor(text);
  return (
    <View>
      <Field
        icon="search"
        placeholder="Търси по име, град или номер..."
        value={text}
        onChangeText={setText}
        autoCorrect={false}
        testID="site-search"
      />
      {hits.length > 0 && (
        <View style={styles.hits}>
          {hits.map((hit, index) => (
            <Press
              key={hit.id}
              onPress={() => choose(hit)}
              testID={`site-${hit.id}`}
              style={[styles.hit, index > 0 && styles.divided]}
            >
              <Icon name="place" />
              <Text kind="strong" style={{ flex: 1 }}>
                {titleOf(hit)}
              </Text>
              <Text kind="sub" color={colors.text2}>
                {hit.city}
              </Text>
            </Press>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  chosen: {
    padding: space.m,
    borderWidth: 1,
    borderColor: colors.done.edge,
    borderRadius: radius.input,
    backgroundColor: colors.done.ground,
  },
  hits: {
    marginTop: -6,
    paddingTop: 6,
    borderWidth: 1.5,
    borderColor: colors.edge,
    borderBottomLeftRadius: radius.input,
    borderBottomRightRadius: radius.input,
    backgroundColor: colors.field,
    zIndex: -1,
  },
  hit: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 14,
    paddingVertical: space.s,
  },
  divided: { borderTopWidth: 1, borderTopColor: colors.line },
});
