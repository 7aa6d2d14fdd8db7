import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  outcome: 'Ξεκλειδώνει «Βασιλικός Τίτλος»',
  stages: [{}, {}, { title: 'Ο Ιππέας της Μαντάρα' }, {}, {}, {}, {}, {}, {}, {}, {}, {}],
};
