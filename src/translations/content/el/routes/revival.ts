import type { RouteTexts } from '../../language';

export const texts: RouteTexts = { outcome: 'Τίτλος «Αναγεννητής»' };
