import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Un călugăr de la Muntele Athos ducea spre Țara Românească o icoană a Maicii Domnului cu trei mâini. A dormit la pustnicul de lângă râu, iar dimineața calul a făcut trei pași și s-a poticnit. S-au întors. A treia oară calul s-a culcat și s-a uitat la călugăr așa cum îl privea icoana. „Ea a ajuns acasă”, a zis pustnicul. Călugărul a plâns și a plecat singur. De la cotitură s-a întors. Cineva îi făcea cu mâna din prag. Iar pustnicul stătea cu brațele încrucișate.',
  historyBg:
    'Mănăstirea de lângă Oreșak e întemeiată pe la 1600, iar biserica ei e pictată de Zahari Zograf. În 1872, Vasil Levski face un comitet secret chiar printre călugări.',
  funFactBg:
    'A treia mână a icoanei amintește de Sfântul Ioan Damaschinul. Mâna lui tăiată s-a prins la loc și, drept mulțumire, el a adăugat icoanei o mână de argint.',
  folkTaleBg:
    'Jandarmii îl căutau pe Levski prin chilii. Au deschis dulapul din perete: rase și lumânări. Iar din spatele dulapului se auzeau pași. „Cine umblă acolo?” „Talasamul”, a zis egumenul. „E de pe vremea primilor călugări.” Pașii s-au oprit și dinăuntru s-a auzit un oftat atât de bătrân, că jandarmii au ieșit de-a-ndăratelea. Se povestește că Levski s-a strecurat din ascunzătoare și a zâmbit: „Bine ai mai oftat, părinte.” Egumenul s-a făcut alb: „N-am fost eu.”',
  beliefsBg:
    'În fața celor trei mâini ale Maicii Domnului te rogi pentru trei lucruri: unul pentru tine, unul pentru cineva drag și unul pentru omul pe care ești supărat. Al treilea, spun călugării, se împlinește primul.',
};
