import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Printre grădinile de lângă Slavovița stă vila în care Aleksandăr Stamboliiski scrie, se ceartă și se odihnește de capitală. Fiul de țăran ajunge prim-ministru și trece legi despre pământ și muncă de care se vorbește și azi. În iunie 1923, după lovitura de stat, e prins în ținutul lui natal și ucis. Casa îi păstrează biroul, biblioteca și lucrurile, iar de pe verandă se vede câmpul la care se gândea.',
    workingHours: '08:00–16:30 (lun–vin)',
    admission: '2 leve / 1 levă redus',
  },
  content: {
    heroSubtitle: 'Un prim-ministru cu sapă',
    fullDescription:
      'Printre pomi, lângă Slavovița, stă o vilă în care s-a hotărât jumătate din politica țării. Aleksandăr Stamboliiski venea aici să scrie, să sape și să se certe cu albinele. În iunie 1923, ultimul lui drum trece tot prin locurile astea. De pe verandă se vede câmpul. El i-a fost cel mai lung discurs.',
  },
};
