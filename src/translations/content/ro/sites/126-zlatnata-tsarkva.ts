import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '„De Aur” i se zice Bisericii Rotunde din Preslav, după strălucirea cupolei și a mozaicurilor care îi încânta pe contemporani. E construită la începutul secolului al X-lea, cu douăsprezece nișe și douăsprezece coloane albe așezate în cerc. Cupola s-a dus de mult, dar cercul de ziduri și coloane se simte limpede, iar restul îl completează cerul.',
    admission: 'Inclusă în biletul rezervației',
    tips: 'De la muzeu la biserică mergi vreo 15 minute prin orașul vechi. Cel mai frumos e spre seară, când soarele intră printre coloane.',
  },
  content: {
    heroSubtitle: 'Douăsprezece coloane și o bucată de cer',
    fullDescription:
      'Biserica Rotundă din Preslav nu mai are cupolă și de aceea e deschisă pentru orice: soare, zăpadă, fluturi. Coloanele ei albe stau în cerc ca niște oameni care se țin de mână. Cândva erau pe pereți mozaicuri, ceramică pictată și marmură, iar sus strălucea aurul. Așază-te la umbră și încearcă să le aduci înapoi în minte, bucată cu bucată.',
  },
};
