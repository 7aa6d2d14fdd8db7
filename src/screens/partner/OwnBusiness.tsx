import { router } from 'expo-router';
import { useCallback, useEffect, useEffectEvent } from 'react';

import { useNetworkStatus } from '@/components/shell/useNetworkStatus';
import { Empty, Loading } from '@/components/ui/States';
import { Screen } from '@/components/ui/Screen';
import { signedInPartner } from '@/services/server/partnerAccount';
import { useBusinessStore, type Business } from '@/stores/useBusinessStore';

import { NO_ANSWER } from './portal';
import { Lintel } from './Signboard';

type Props = {
  /** Asks for news also when the listing is there already. */
  refreshes?: boolean;
  children: (business: Business) => React.ReactNode;
};

/** For the pages of a partner: waits for the listing, and shows the way to whoever has none. */
export function OwnBusiness({ refreshes, children }: Props) {
  const business = useBusinessStore((state) => state.business);
  const hasFailed = useBusinessStore((state) => state.hasFailed);

  const load = useCallback(async () => {
    const userId = await signedInPartner();
    if (!userId) return router.replace('/(business)/login');
    await useBusinessStore.getState().initialize(userId);
    const found = useBusinessStore.getState();
    if (found.business) await found.fetchRatings();
    else if (!found.hasFailed) router.replace('/(business)/register?skipAuth=1');
  }, []);

  const open = useEffectEvent(() => {
    if (refreshes || !business) void load();
  });
  useEffect(() => open(), []);

  const isOnline = useNetworkStatus();
  const tryAgain = useEffectEvent(() => {
    if (hasFailed) void load();
  });
  useEffect(() => {
    if (isOnline) tryAgain();
  }, [isOnline]);

  if (business) return children(business);
  return (
    <Screen header={<Lintel />} contentStyle={{ justifyContent: 'center' }}>
      {hasFailed ? (
        <Empty icon="wifi-off" text={NO_ANSWER} action="Опитай отново" onAction={() => void load()} />
      ) : (
        <Loading />
      )}
    </Screen>
  );
}
