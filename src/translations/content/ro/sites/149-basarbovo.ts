import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Mănăstirea Basarabov e singura mănăstire rupestră din Bulgaria în care și azi trăiesc călugări. Sfântul Dimitrie, un păstor obișnuit din sat, se roagă aici, iar moaștele lui pleacă mai târziu la București. Până la biserica din stâncă duc patruzeci și opt de trepte. Curtea e plină de flori, iar chiliile sunt săpate chiar în stâncă: răcoroase în august și uscate în ianuarie.',
    admission: 'Gratuit',
    tips: 'Ia apă din fântâna despre care se spune că a săpat-o chiar sfântul. De la Ruse până la mănăstire e cam un sfert de oră cu mașina.',
  },
  content: {
    heroSubtitle: 'Mănăstirea în care încă are cine să-ți deschidă',
    fullDescription:
      'Celelalte mănăstiri rupestre de pe Lom sunt goale de mult, dar la Basarbovo cineva udă florile. Curtea e îngrijită, fântâna e rece, iar niște trepte înguste duc la o biserică în stâncă. Înainte să ajungă sfânt, Dimitrie păștea vitele și îi plăcea să se roage în liniște.',
  },
};
