import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La câteva minute de portul Burgas, între lac și mare, păsările au gara lor. Rezervația Poda e mică, dar aici s-au văzut peste 260 de specii: lopătari, stârci, cormorani, pelicani creți. Centrul are o terasă cu telescop de unde cuiburile se văd ca în palmă, iar o potecă cu adăposturi ocolește stufărișul.',
    admission: '3 leve (1,50 €)',
    tips: 'Ia un binoclu și vino dimineața devreme. În aprilie, mai și septembrie migrația e în toi, iar vara ai nevoie de ceva împotriva țânțarilor.',
  },
  content: {
    heroSubtitle: 'Un aeroport fără bilete și cu multe ciocuri',
    fullDescription:
      'Camioanele spre port trec foarte aproape, iar după stuf un lopătar își strecoară micul dejun. Poda e locul unde două Bulgarii atât de diferite se suportă de minune. De pe terasă vezi stârci, cormorani și pelicani care habar n-au că se uită la un oraș mare.',
  },
};
