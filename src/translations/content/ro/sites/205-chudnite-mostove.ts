import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Acum mii de ani, un râu trecea printr-o peșteră de marmură, tavanul s-a prăbușit, iar cele două bucăți care nu s-au dat bătute sunt azi Podurile Minunate. Cel Mare are vreo patruzeci și cinci de metri înălțime și sub el ar încăpea o catedrală; sub cel Mic bate un aer rece și în cea mai fierbinte zi. Oamenii din satele din jur povestesc că dedesubt trăia un zmeu și că l-au alungat cu măgari încărcați cu iască aprinsă. În jurul podurilor crește o pădure bătrână de molizi, iar la cabane găsești patatnik (plăcintă cu cartofi) și afine.',
    workingHours: 'Acces liber oricând. Iarna drumul poate fi înghețat.',
    admission: 'Gratuit',
    tips: 'Coboară pe scări sub Podul Mare: de sus pare o poiană oarecare. Altitudinea e de vreo 1.450 m, așa că ia o haină în plus. Drumul dinspre Asenovgrad și cel dinspre Cepelare au multe curbe.',
  },
  content: {
    heroSubtitle: 'O peșteră căreia i-a căzut acoperișul',
    fullDescription:
      'Sus sunt o poiană, molizi și o tăbliță care zice că undeva pe aproape e una dintre minunile Rodopilor. Cobori pe scări și dintr-odată ai deasupra o boltă de marmură sub care ai putea parca o clădire. Podurile Minunate sunt rămășițele unei peșteri săpate de un râu mic, dar încăpățânat. Jos e răcoare, ecoul te corectează, iar vrăbiile și rândunelele zboară la mijlocul arcului.',
  },
};
