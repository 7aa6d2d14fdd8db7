/**
 * All that keep something for a player, or have work to do after a merge or before a sign-out. They hand in that work
 * when they load. Loaded together here, none of them waits until somebody opens its screen.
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

import './photoTasks';
import './useSeen';
import './visitRewards';
