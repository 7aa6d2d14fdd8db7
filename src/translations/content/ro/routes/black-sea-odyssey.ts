import type { RouteTexts } from '../../language';

export const texts: RouteTexts = { outcome: 'Titlu „Lup de Mare"' };
