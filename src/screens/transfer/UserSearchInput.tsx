import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { PlayerAvatar } from '@/components/account/PlayerAvatar';
import { useNetworkStatus } from '@/components/shell/useNetworkStatus';
import { TextField } from '@/components/ui/TextField';
import { PressableOpacity } from '@/components/ui/PressableOpacity';
import { IconButton } from '@/components/ui/IconButton';
import { Text } from '@/components/ui/Text';
import { pluralize } from '@/rules/textFormat';
import type { FoundPlayer } from '@/services/server/transfers';
import { useTransferStore } from '@/stores/useTransferStore';
import { colors, radius, space } from '@/theme';
import { fillPlaceholders } from '@/translations/fillPlaceholders';
import { useLanguageStore } from '@/translations/useLanguageStore';

type Props = {
  selectedUser: FoundPlayer | null;
  onSelect: (user: FoundPlayer) => void;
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
        <IconButton
          icon="close"
          label={common.close}
          size={36}
          color={colors.text2}
          backgroundColor={colors.paperDim}
          onPress={onClear}
          testID="clear-receiver"
        />
      </View>
    );
  }
  const choose = (user: FoundPlayer) => {
    setQuery('');
    onSelect(user);
  };
  return (
    <>
      <TextField
        icon="search"
        placeholder={t.searchByName}
        value={query}
        onChangeText={setQuery}
        autoCapitalize="none"
        autoCorrect={false}
        right={isSearching && <ActivityIndicator color={colors.oak} />}
        testID="search-player"
      />
      {users && users.length > 0 && (
        <View style={styles.results}>
          {users.map((user, index) => (
            <PressableOpacity
              key={user.id}
              onPress={() => choose(user)}
              testID={`player-${index}`}
              style={[styles.player, index > 0 && styles.divided]}
            >
              <PlayerInfo user={user} />
            </PressableOpacity>
          ))}
        </View>
      )}
      {!isSearching && users?.length === 0 && (
        <Text variant="sub">{`${t.nobodyFound} ${t.onlyWithAccount}`}</Text>
      )}
      {!isSearching && users === null && <Text variant="sub">{leaderboard.noData}</Text>}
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
  const [result, setResult] = useState<{ name: string; users: readonly FoundPlayer[] | null }>();
  useEffect(() => {
    if (!isLongEnough) return;
    let isCurrent = true;
    const show = (users: readonly FoundPlayer[] | null) => isCurrent && setResult({ name, users });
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

function PlayerInfo({ user }: { user: FoundPlayer }) {
  const { transfer, leaderboard } = useLanguageStore((state) => state.t);
  const locale = useLanguageStore((state) => state.locale);
  const level = fillPlaceholders(transfer.level, { level: user.level });
  const sites = pluralize(leaderboard.objectsLabel, user.total_visits, locale);
  return (
    <>
      <PlayerAvatar player={user} size={44} />
      <View style={{ flex: 1 }}>
        <Text variant="name" numberOfLines={2}>
          {user.display_name}
        </Text>
        <Text variant="sub" color={colors.text2}>
          {`${level} · ${user.total_visits} ${sites}`}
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
