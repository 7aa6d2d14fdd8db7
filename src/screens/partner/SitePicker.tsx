import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ListItem } from '@/components/ui/ListItem';
import { TextField } from '@/components/ui/TextField';
import { Icon } from '@/components/ui/Icon';
import { PressableOpacity } from '@/components/ui/PressableOpacity';
import { IconButton } from '@/components/ui/IconButton';
import { Text } from '@/components/ui/Text';
import type { NTOSite } from '@/data/sites';
import { searchSites } from '@/rules/searchSites';
import { colors, withOpacity, radius, space } from '@/theme';

type Props = { site?: NTOSite; onChoose: (site?: NTOSite) => void };

const getTitle = ({ id, name }: NTOSite) => `#${id} — ${name}`;

export function SitePicker({ site, onChoose }: Props) {
  const [text, setText] = useState('');
  const choose = (newSite?: NTOSite) => {
    setText('');
    onChoose(newSite);
  };
  if (site) {
    return (
      <ListItem
        variant="bare"
        multiline
        left={<Icon name="place" size={28} />}
        title={getTitle(site)}
        subtitle={site.city}
        right={
          <IconButton
            icon="close"
            label="Махни обекта"
            color={colors.oak}
            backgroundColor={withOpacity(colors.oak, 0.1)}
            onPress={() => choose()}
            testID="clear-site"
          />
        }
        style={styles.chosen}
      />
    );
  }
  const results = searchSites(text);
  return (
    <View>
      <TextField
        icon="search"
        placeholder="Търси по име, град или номер..."
        value={text}
        onChangeText={setText}
        autoCorrect={false}
        testID="site-search"
      />
      {results.length > 0 && (
        <View style={styles.results}>
          {results.map((result, index) => (
            <PressableOpacity
              key={result.id}
              onPress={() => choose(result)}
              testID={`site-${result.id}`}
              style={[styles.result, index > 0 && styles.divided]}
            >
              <Icon name="place" />
              <Text variant="strong" style={{ flex: 1 }}>
                {getTitle(result)}
              </Text>
              <Text variant="sub" color={colors.text2}>
                {result.city}
              </Text>
            </PressableOpacity>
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
  results: {
    marginTop: -6,
    paddingTop: 6,
    borderWidth: 1.5,
    borderColor: colors.edge,
    borderBottomLeftRadius: radius.input,
    borderBottomRightRadius: radius.input,
    backgroundColor: colors.field,
    zIndex: -1,
  },
  result: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 14,
    paddingVertical: space.s,
  },
  divided: { borderTopWidth: 1, borderTopColor: colors.line },
});
