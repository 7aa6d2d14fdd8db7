import { router } from 'expo-router';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import { membersOnly } from '@/components/account/membersOnly';
import { useNetworkStatus } from '@/components/shell/useNetworkStatus';
import { Page } from '@/components/ui/Page';
import { EmptyState, LoadingIndicator } from '@/components/ui/LoadingAndEmptyState';
import { useAuthStore } from '@/stores/useAuthStore';
import { useTransferStore } from '@/stores/useTransferStore';
import { space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { TransferItem } from './TransferItem';

export const TransferHistoryScreen = membersOnly(() => {
  const title = useLanguageStore((state) => state.t.transfer.historyTitle);
  const userId = useAuthStore((state) => state.user?.id ?? '');
  const history = useTransferStore((state) => state.history);
  const load = useTransferStore((state) => state.fetchHistory);
  const isOnline = useNetworkStatus();
  useEffect(() => {
    if (userId && isOnline) void load();
  }, [userId, isOnline, load]);
  return (
    <Page title={title} icon="history" back="back" contentStyle={styles.list} testID="transfers">
      {history.map((transfer) => (
        <TransferItem key={transfer.id} transfer={transfer} userId={userId} />
      ))}
      {history.length === 0 && <EmptyHistory />}
    </Page>
  );
});

function EmptyHistory() {
  const { transfer: t, leaderboard } = useLanguageStore((state) => state.t);
  const isLoading = useTransferStore((state) => state.isLoadingHistory);
  const hasFailed = useTransferStore((state) => state.hasHistoryFailed);
  const load = useTransferStore((state) => state.fetchHistory);
  if (isLoading) return <LoadingIndicator />;
  if (hasFailed) {
    return (
      <EmptyState
        icon="wifi-off"
        text={leaderboard.noData}
        action={leaderboard.retry}
        onAction={() => void load()}
      />
    );
  }
  return (
    <EmptyState
      icon="mail-outline"
      text={t.noHistory}
      action={t.title}
      onAction={() => router.replace('/transfer')}
    />
  );
}

const styles = StyleSheet.create({ list: { padding: space.m, gap: 10 } });
