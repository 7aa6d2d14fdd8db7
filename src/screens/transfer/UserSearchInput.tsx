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

/** Searches for a player by name, and shows the chosen one. */
export function UserSearchInput({ selectedUser, onSelect, onClear }: Props) {
  const { transfer: t, common, leaderboard } = useLanguageStore((state) => state.t);
  const [query, setQuery] = useState('');
  const { users, isSearching } = usePlayerSearch(query);

  if (selectedUser) {
    return (
      <View style={[styles.player, styles.chosenPlayer]} testID="receiver">
        <PlayerInfo user={selectedUser} />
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
              style={[styles.player, index > 0 && styles.divided]}
            >
              <PlayerInfo user={user} />
            </Press>
          ))}
        </View>
      )}
      {!isSearching && users?.length === 0 && <Text kind="sub">{t.nobodyFound}</Text>}
      {!isSearching && users === null && <Text kind="sub">{leaderboard.noData}</Text>}
    </>
  );
}

const TYPING_PAUSE_MS = 400;

/**
 * Searches when the typing pauses, and again when the network is back. `users` is undefined before the first result,
 * and null if the search failed.
 */
function usePlayerSearch(query: string) {
  const name = query.trim();
  const isLongEnough = name.length > 1;
  const isOnline = useNetworkStatus();
  const [result, setResult] = useState<{ name: string; users: readonly SeenPlayer[] | null }>();
  useEffect(() => {
    if (!isLongEnough) return;
    let isCurrent = true;
    const show = (users: readonly SeenPlayer[] | null) => isCurrent && setResult({ name, users });
    const timer = setTimeout(() => {
      useTransferStore
        .getState()
        .searchUsers(name)
        .then(show, () => show(null));
    }, TYPING_PAUSE_MS);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [name, isLongEnough, isOnline]);
  return {
    users: isLongEnough ? result?.users : undefined,
    isSearching: isLongEnough && result?.name !== name,
  };
}

function PlayerInfo({ user }: { user: SeenPlayer }) {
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
  player: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    minHeight: 62,
    paddingHorizontal: space.m,
    paddingVertical: space.s,
  },
  divided: { borderTopWidth: 1, borderTopColor: colors.line },
  chosenPlayer: {
    borderRadius: radius.input,
    borderWidth: 1.5,
    borderColor: colors.gold,
    backgroundColor: colors.field,
  },
});
