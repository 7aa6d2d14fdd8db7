import { router } from 'expo-router';
import { useCallback, useEffect, useEffectEvent } from 'react';

import { useNetworkStatus } from '@/components/shell/useNetworkStatus';
import { EmptyState, LoadingIndicator } from '@/components/ui/LoadingAndEmptyState';
import { Screen } from '@/components/ui/Screen';
import { getSignedInPartnerId } from '@/services/server/partnerAccount';
import { useBusinessStore, type Business } from '@/stores/useBusinessStore';

import { SERVER_UNREACHABLE_TEXT } from './partnerPortal';
import { SignboardTopBar } from './Signboard';

type Props = {
  /** Also loads the business again when it is already in the store. */
  reloadOnOpen?: boolean;
  children: (business: Business) => React.ReactNode;
};

/** Loads the partner's business for a page. Opens the login or the registration when there is none. */
export function OwnBusinessLoader({ reloadOnOpen, children }: Props) {
  const business = useBusinessStore((state) => state.business);
  const hasFailed = useBusinessStore((state) => state.hasFailed);

  const load = useCallback(async () => {
    const userId = await getSignedInPartnerId();
    if (!userId) return router.replace('/(business)/login');
    await useBusinessStore.getState().initialize(userId);
    const loaded = useBusinessStore.getState();
    if (loaded.business) await loaded.fetchRatings();
    else if (!loaded.hasFailed) router.replace('/(business)/register?skipAuth=1');
  }, []);

  const loadOnOpen = useEffectEvent(() => {
    if (reloadOnOpen || !business) void load();
  });
  useEffect(() => loadOnOpen(), []);

  const isOnline = useNetworkStatus();
  const retryAfterFailure = useEffectEvent(() => {
    if (hasFailed) void load();
  });
  useEffect(() => {
    if (isOnline) retryAfterFailure();
  }, [isOnline]);

  if (business) return children(business);
  return (
    <Screen header={<SignboardTopBar />} contentStyle={{ justifyContent: 'center' }}>
      {hasFailed ? (
        <EmptyState
          icon="wifi-off"
          text={SERVER_UNREACHABLE_TEXT}
          action="Опитай отново"
          onAction={() => void load()}
        />
      ) : (
        <LoadingIndicator />
      )}
    </Screen>
  );
}
