import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Batak e un nume pe care în 1876 îl aud toate capitalele Europei. Muzeul povestește fără strigăte: cum un sat harnic din Rodopi se răscoală, cum îi sunt uciși oamenii cu miile și cum reportajele americanului Januarius MacGahan zguduie conștiința lumii. Fotografii, lucruri și liste de nume umplu sălile. Aici se vorbește încet, iar după aceea se tace mult.',
    admission: '4 leve (2 €)',
  },
  content: {
    heroSubtitle: 'Numele pe care lumea l-a ținut minte',
    fullDescription:
      'Batak e un oraș de munte, de tăietori de lemne și constructori, al cărui nume ajunge în 1876 pe primele pagini ale Europei. Muzeul vorbește despre oamenii de dinainte și de după primăvara aceea: cum trăiau, de ce s-au răsculat și cum supraviețuitorii au ridicat totul din nou. Vizita e grea, dar e nevoie de ea. Cu copii, mergi încet și răspunde-le cinstit la întrebări.',
  },
};
