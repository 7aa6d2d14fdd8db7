import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Între stânci drepte, unde se întâlnesc două râuri, Mănăstirea Drianovo se vede abia când ajungi la ea. În primăvara lui 1876, ceata popii Hariton și a lui Bacio Kiro rezistă nouă zile după zidurile ei, împotriva unei armate cu tunuri. Mănăstirea e arsă din temelii și ridicată din nou, iar oasele celor căzuți sunt așezate în curte. Azi se aude mai ales râul.',
    admission: 'Gratuit',
    tips: 'Peștera Bacio Kiro e la câteva minute de mers pe aleea de lângă râu. În zilele libere vino devreme: parcarea se umple repede.',
  },
  content: {
    heroSubtitle: 'Nouă zile după zidul mănăstirii',
    fullDescription:
      'Stâncile sunt aici atât de aproape una de alta, că ziua începe târziu și se termină devreme. În strâmtoarea aceasta, mănăstirea a fost adăpost pentru călugări, pentru cărturari și, la urmă, pentru vreo două sute de răsculați. Vino pentru umbră și pentru râu, dar fă-ți timp și de muzeu: numele de pe perete sunt de învățători, meșteșugari și elevi.',
  },
};
