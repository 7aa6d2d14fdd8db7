import { useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Icon } from '@/components/ui/Icon';
import { Press } from '@/components/ui/Press';
import { Text } from '@/components/ui/Text';
import { nameOf } from '@/rules/player';
import { WEB_ADDRESS } from '@/services/settings';
import { shareVisitToFacebook } from '@/services/server/sharing';
import { appAlert } from '@/stores/useAlertStore';
import { gateAction } from '@/stores/useAuthGate';
import { signedInPlayer, useAuthStore } from '@/stores/useAuthStore';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';
import { colors, radius, space, touch } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

/** What a successful post pays. */
const REWARD = 100;

/** Whose post it is, and how far they have come. */
export interface Sharer {
  userName: string;
  totalVisits: number;
}

const sharer = (): Sharer => ({
  userName: nameOf(useAuthStore.getState().user),
  totalVisits: useNTOVisitStore.getState().visitedIds.size,
});

/** The end of every post. Posts stand on the app's own page, which is Bulgarian. */
export const INVITATION = `📲 Открий историята на България с "Velmora"!\n${WEB_ADDRESS}`;

type Props = {
  siteName: string;
  /** The text of the post; without it the backend words one. */
  message?: (sharer: Sharer) => string;
  /** Publishes what the post shows and answers with its address. Null: there is none, and the player knows why. */
  picture?: () => Promise<string | null>;
  /** What the player reads once the post stands. */
  success: string;
  /** Said in place of "Shared!" and "We could not share it." */
  words?: { shared: string; failed: string };
};

/** Posts what was won, once a showing, for a reward. Closing the celebration meanwhile does not stop the post. */
export function FacebookShareButton({ siteName, message, picture, success, words }: Props) {
  const t = useLanguageStore((state) => state.t);
  const { shared: sharedText, failed } = words ?? t.share;
  const [state, setState] = useState<'idle' | 'sharing' | 'shared'>('idle');
  const busy = useRef(false);

  const share = async () => {
    if (busy.current) return;
    busy.current = true;
    setState('sharing');
    let posted = false;
    try {
      const player = signedInPlayer();
      const who = sharer();
      const imageUrl = await picture?.();
      if (imageUrl === null) return;
      const result = await shareVisitToFacebook({
        ...who,
        siteName,
        siteId: 0,
        ...(message && { customMessage: message(who) }),
        ...(imageUrl && { imageUrl }),
      });
      posted = result.success;
      if (posted) {
        setState('shared');
        // The post stands, also when the phone cannot write down the reward yet.
        const { addBonusXP } = useNTOVisitStore.getState();
        if (signedInPlayer() === player)
          await addBonusXP(REWARD).catch((error: unknown) => console.warn('Share reward:', error));
        appAlert(t.share.shared, success);
      } else {
        appAlert(t.common.error, result.error || failed);
      }
    } catch (error) {
      if ((error as Error)?.name !== 'AbortError') {
        appAlert(t.common.error, t.share.problem);
      }
    } finally {
      busy.current = posted;
      if (!posted) setState('idle');
    }
  };

  const shared = state === 'shared';
  return (
    <Press
      label={shared ? sharedText : t.nto.shareOnFacebook}
      accessibilityState={{ disabled: state !== 'idle', busy: state === 'sharing' }}
      disabled={state !== 'idle'}
      onPress={() => gateAction(share)}
      style={[styles.button, shared && styles.shared]}
      testID="share-facebook"
    >
      {state === 'sharing' ? (
        <ActivityIndicator color={colors.white} size="small" />
      ) : shared ? (
        <>
          <Icon name="check-circle" color="#4CAF50" />
          <Text kind="strong" color="#4CAF50">
            {sharedText}
          </Text>
        </>
      ) : (
        <>
          <Icon name="facebook" color={colors.white} />
          <Text kind="strong" color={colors.white}>
            {t.nto.shareOnFacebook}
          </Text>
          <View style={styles.tag}>
            <Text kind="labelStrong">{`+${REWARD} ${t.leaderboard.pointsAbbr}`}</Text>
          </View>
        </>
      )}
    </Press>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    minHeight: touch,
    minWidth: 220,
    paddingHorizontal: space.l,
    borderRadius: radius.card,
    backgroundColor: colors.facebook,
  },
  shared: { backgroundColor: '#4CAF5020' },
  tag: {
    paddingHorizontal: space.s,
    paddingVertical: 2,
    borderRadius: radius.chip,
    backgroundColor: colors.gold,
  },
});
