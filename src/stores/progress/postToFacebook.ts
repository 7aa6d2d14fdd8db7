import { getPlayerName } from '@/rules/player';
import { shareVisitToFacebook } from '@/services/server/sharing';
import { appAlert } from '@/stores/useAlertStore';
import { getSignedInPlayerId, useAuthStore } from '@/stores/useAuthStore';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';
import { useLanguageStore } from '@/translations/useLanguageStore';

/** Whose post it is, and how many sites they have visited. */
export interface PostAuthor {
  userName: string;
  totalVisits: number;
}

export interface FacebookPost {
  /** What the post is about: a site, a badge, a level. */
  siteName: string;
  siteId?: number;
  /** In place of the player's own name. */
  userName?: string;
  /** The text of the post. Without it, the backend writes one. */
  message?: (sharer: PostAuthor) => string;
  /** Uploads the picture of the post and returns its address, or null when that failed and the player has been told. */
  picture?: () => Promise<string | null>;
  /** What the post pays. */
  xp: number;
  success: string;
  /** Shown when the server gives no reason. */
  failure: string;
}

/** Posts on the app's own page, pays for it and tells the player how it went. Returns whether the post is published. */
export async function postToFacebook(post: FacebookPost): Promise<boolean> {
  const { siteName, siteId = 0, message, picture, xp, success, failure } = post;
  const player = getSignedInPlayerId();
  const { visitedIds, addBonusXP } = useNTOVisitStore.getState();
  const { common, share } = useLanguageStore.getState().t;
  const sharer = {
    userName: post.userName ?? getPlayerName(useAuthStore.getState().user),
    totalVisits: visitedIds.size,
  };
  try {
    const imageUrl = await picture?.();
    if (imageUrl === null) return false;
    const result = await shareVisitToFacebook({
      ...sharer,
      siteName,
      siteId,
      ...(message && { customMessage: message(sharer) }),
      ...(imageUrl && { imageUrl }),
    });
    if (!result.success) {
      appAlert(common.error, result.error || failure);
      return false;
    }
  } catch (error) {
    if ((error as Error)?.name !== 'AbortError') appAlert(common.error, share.problem);
    return false;
  }
  // The post is published even when the phone cannot save the reward yet.
  if (getSignedInPlayerId() === player)
    addBonusXP(xp).catch((error: unknown) => console.warn('Share reward:', error));
  appAlert(share.shared, success);
  return true;
}
