import { router } from 'expo-router';

import type { MedalTier } from '@/rules/medals';

export const getSeenMedalId = (routeId: string, tier: MedalTier) => `${routeId}-${tier}`;

export const openRoute = (id: string) => router.push(`/route/${id}`);
