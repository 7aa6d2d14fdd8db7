/**
 * Imports all modules that save data of the player, or that react to a merge or a sign-out. They register themselves when
 * they load, which must not depend on the screens that the player opens.
 */
import '@/stores/useArtifactStore';
import '@/stores/useCardQuizStore';
import '@/stores/useDigitalRewardsStore';
import '@/stores/useHeroStore';
import '@/stores/useHotelVisitStore';
import '@/stores/useMythCardStore';
import '@/stores/useMythStampStore';
import '@/stores/useMythStore';
import '@/stores/useNTOMissionStore';
import '@/stores/useNTOVisitStore';
import '@/stores/useShopStore';
import '@/stores/useSiteQuizStore';
import '@/stores/useSongUnlockStore';
import '@/stores/useTransferStore';
import '@/stores/useVictoryStore';

import './submitTaskPhoto';
import './useNewItems';
import './visitRewards';
