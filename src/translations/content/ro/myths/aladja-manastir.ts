import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Când s-a pustiit mănăstirea, ultimul călugăr a rămas să termine vecernia. Nu se grăbea. Lumânarea a ars, pereții s-au măcinat, în chilii au crescut copaci, iar el era abia la jumătate. Se povestește că un pădurar l-a auzit într-o iarnă și și-a scos căciula. Glasul s-a oprit. „De ce ai tăcut?”, a șoptit omul. „Aștept să zică cineva amin”, a răspuns stânca. Pădurarul n-a îndrăznit. De aceea vecernia încă nu s-a terminat.',
  historyBg:
    'Mănăstirea e tăiată într-o stâncă albă de calcar de lângă Varna. Pustnicii au trăit în ea în secolele XIII și XIV, iar pe aproape sunt Catacombele, adăposturi și mai vechi în stâncă.',
  funFactBg:
    '„Aladja” e un cuvânt turcesc și înseamnă „pestriț”. Numele a rămas de la picturile vii, din care au mai rămas doar pete.',
  folkTaleBg:
    'Un căutător de comori a auzit că călugării au zidit în perete o evanghelie de aur și a pornit să bată în pereți. Tup-tup, bătea el. Tup-tup, răspundea stânca. A lipit urechea. A bătut trei nopți, până a înțeles că dincolo nu i se repetă ciocanul, ci inima. S-a tras înapoi și o clipă s-a făcut o liniște înfricoșătoare. A aruncat ciocanul și s-a făcut apicultor. Iar stânca, spun nepoții lui, bate și azi, egal și liniștit, dacă îți lipești fruntea de ea și nu cauți nimic.',
  beliefsBg:
    'În chilii se intră aplecat și asta e jumătate din rugăciune. Dacă lași firimituri pe pragul de piatră, păsările te vor scoate din pădure. Lângă mănăstire nu se taie niciun copac: poate se roagă cineva în spatele lui.',
};
