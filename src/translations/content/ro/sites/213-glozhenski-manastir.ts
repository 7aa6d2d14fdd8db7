import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Mănăstirea Glojene stă pe buza unei stânci ca o cetate mică, de unde munții se văd în valuri. Tradiția o leagă de cneazul Gheorghi Gloj din Kiev, care și-a găsit adăpost prin locurile astea în secolul al XIII-lea, cu icoana ocrotitorului său, Sfântul Gheorghe. De două ori au dus-o în vale și de două ori s-a întors singură pe stâncă, până au priceput oamenii unde să construiască. Levski s-a ascuns aici și încă se arată ieșirea secretă de sub podea. Clădirile sunt joase, de lemn și calde, iar curtea e cât o grădină.',
    admission: 'Gratuit',
    tips: 'Drumul din Glojene e îngust și abrupt: condu încet sau ia-o pe jos, pe poteca marcată, cam o oră și jumătate. Seara, norii trec pe sub mănăstire.',
  },
  content: {
    heroSubtitle: 'Un cuib de vultur cu candelă',
    fullDescription:
      'Mănăstirea Glojene e construită acolo unde un om normal ar pune doar un steag. Stânca se termină brusc, cerdacurile de lemn se uită peste ea, iar norii trec uneori pe sub curte. Locul e mic, de aceea totul e aproape: biserica, cișmeaua, pisica, hăul. Dacă auzi pași sub podea, nu te neliniști. Tradiția spune că acolo e o ieșire secretă.',
  },
};
