import { router } from 'expo-router';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import { membersOnly } from '@/components/account/membersOnly';
import { Page } from '@/components/ui/Page';
import { Empty, Loading } from '@/components/ui/States';
import { useAuthStore } from '@/stores/useAuthStore';
import { useTransferStore } from '@/stores/useTransferStore';
import { space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { TransferItem } from './TransferItem';

/** The letters that came and went, the newest on top. */
export const TransferHistoryScreen = membersOnly(() => {
  const t = useLanguageStore((state) => state.t.transfer);
  const userId = useAuthStore((state) => state.user?.id ?? '');
  const history = useTransferStore((state) => state.history);
  const isLoading = useTransferStore((state) => state.isLoadingHistory);
  useEffect(() => {
    if (userId) void useTransferStore.getState().fetchHistory();
  }, [userId]);
  return (
    <Page title={t.historyTitle} icon="history" back="back" contentStyle={styles.list} testID="transfers">
      {history.map((transfer) => (
        <TransferItem key={transfer.id} transfer={transfer} userId={userId} />
      ))}
      {history.length === 0 && isLoading && <Loading />}
      {history.length === 0 && !isLoading && (
        <Empty
          icon="mail-outline"
          text={t.noHistory}
          action={t.title}
          onAction={() => router.replace('/transfer')}
        />
      )}
    </Page>
  );
});

const styles = StyleSheet.create({ list: { padding: space.m, gap: 10 } });
