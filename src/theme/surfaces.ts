import { colors } from './colors';
import { radius } from './space';

/** A light sheet with a darker lower edge, as if it had some thickness. */
export const paperSheet = {
  borderWidth: 1,
  borderBottomWidth: 3,
  borderColor: colors.line,
  borderBottomColor: colors.edge,
  borderRadius: radius.card,
  backgroundColor: colors.paper,
} as const;
