import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Avatar } from '@/components/account/Avatar';
import { useNetworkStatus } from '@/components/shell/useNetworkStatus';
import { Field } from '@/components/ui/Field';
import { Press } from '@/components/ui/Press';
import { RoundButton } from '@/components/ui/RoundButton';
import { Text } from '@/components/ui/Text';
import type { SeenPlayer } from '@/rules/ranking';
import { useTransferStore } from '@/stores/useTransferStore';
import { colors, radius, space } from '@/theme';
import { fill } from '@/translations/fill';
import { useLanguageStore } from '@/translations/useLanguageStore';

type Props = {
  selectedUser: SeenPlayer | null;
  onSelect: (user: SeenPlayer) => void;
  onClear: () => void;
};

/** Finds a friend by name; the one who was found stands there until taken away. */
export function UserSearchInput({ selectedUser, onSelect, onClear }: Props) {
  const { transfer: t, common, leaderboard } = useLanguageStore((state) => state.t);
  const [query, setQuery] = useState('');
  const { users, isSearching } = useFound(query);

  if (selectedUser) {
    return (
      <View style={[styles.person, styles.chosen]} testID="receiver">
        <Face user={selectedUser} />
        <RoundButton
          icon="close"
          label={common.close}
          size={36}
          color={colors.text2}
          ground={colors.paperDim}
          onPress={onClear}
          testID="clear-receiver"
        />
      </View>
    );
  }
  const choose = (user: SeenPlayer) => {
    setQuery('');
    onSelect(user);
  };
  return (
    <>
      <Field
        icon="search"
        placeholder={t.searchByName}
        value={query}
        onChangeText={setQuery}
        autoCapitalize="none"
        autoCorrect={false}
        end={isSearching && <ActivityIndicator color={colors.oak} />}
        testID="search-player"
      />
      {users && users.length > 0 && (
        <View style={styles.results}>
          {users.map((user, index) => (
            <Press
              key={user.id}
              onPress={() => choose(user)}
              testID={`player-${index}`}
              style={[styles.person, index > 0 && styles.ruled]}
            >
              <Face user={user} />
            </Press>
          ))}
        </View>
      )}
      {!isSearching && users?.length === 0 && <Text kind="sub">{t.nobodyFound}</Text>}
      {!isSearching && users === null && <Text kind="sub">{leaderboard.noData}</Text>}
    </>
  );
}

const PAUSE = 400;

/** Whom the letters find, once the typing rests, and again when the network is back. Undefined: not asked yet; null: no answer. */
function useFound(query: string) {
  const name = query.trim();
  const isAsked = name.length > 1;
  const online = useNetworkStatus();
  const [found, setFound] = useState<{ name: string; users: readonly SeenPlayer[] | null }>();
  useEffect(() => {
    if (!isAsked) return;
    let here = true;
    const show = (users: readonly SeenPlayer[] | null) => here && setFound({ name, users });
    const timer = setTimeout(() => {
      useTransferStore
        .getState()
        .searchUsers(name)
        .then(show, () => show(null));
    }, PAUSE);
    return () => {
      here = false;
      clearTimeout(timer);
    };
  }, [name, isAsked, online]);
  return { users: isAsked ? found?.users : undefined, isSearching: isAsked && found?.name !== name };
}

function Face({ user }: { user: SeenPlayer }) {
  const level = useLanguageStore((state) => state.t.transfer.level);
  return (
    <>
      <Avatar player={user} size={44} />
      <View style={{ flex: 1 }}>
        <Text kind="name" numberOfLines={2}>
          {user.display_name}
        </Text>
        <Text kind="sub" color={colors.text2}>
          {fill(level, { level: user.level })}
        </Text>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  results: {
    borderRadius: radius.input,
    borderWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.field,
    overflow: 'hidden',
  },
  person: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    minHeight: 62,
    paddingHorizontal: space.m,
    paddingVertical: space.s,
  },
  ruled: { borderTopWidth: 1, borderTopColor: colors.line },
  chosen: {
    borderRadius: radius.input,
    borderWidth: 1.5,
    borderColor: colors.gold,
    backgroundColor: colors.field,
  },
});
