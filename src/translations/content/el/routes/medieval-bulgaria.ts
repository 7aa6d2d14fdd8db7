import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  outcome: 'Αντικείμενο «Ασπίδα του Υπερασπιστή»',
  stages: [{ title: 'Τσάρεβετς' }, { title: 'Μπάμπα Βίντα' }, {}, {}, {}, {}, {}, {}, {}, {}, {}, {}, {}, {}],
};
