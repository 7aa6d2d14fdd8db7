import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Biserica din Cetatea lui Asan parcă s-a așezat chiar pe buza stâncii de deasupra râului Asenița. Are două niveluri, e din secolele XII–XIII, cu o clopotniță îngustă și rămășițe de picturi. Cetatea e întărită din porunca lui Ioan Asan al II-lea, cum spune o inscripție săpată în 1231. Din ea au rămas temelii și cisterne, dar priveliștea spre Rodopi și spre câmpie explică de ce s-a construit aici.',
    admission: '4 leve (2 €)',
    tips: 'De la Asenovgrad sunt vreo 3 km, iar drumul urcă aproape până în vârf. Mergi apoi la Mănăstirea Bacikovo: e mai departe, pe aceeași vale.',
  },
  content: {
    heroSubtitle: 'O biserică la o palmă de cer',
    fullDescription:
      'Din vale, Cetatea lui Asan pare desenată: o stâncă goală, iar pe ea o biserică mică, de parcă s-ar fi urcat să vadă cine vine. Drumul de jos lega Tracia de Marea Egee, de aceea s-au certat pentru stânca asta țari, împărați și cavaleri. Din ziduri au rămas temelii joase. Biserica însă e aici, cu clopotniță, cu amândouă nivelurile și cu vântul în ferestre.',
  },
};
