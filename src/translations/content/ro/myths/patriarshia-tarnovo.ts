import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'L-au scos pe patriarhul Eftimie pe zidul orașului, ca să-l taie de față cu toți. Călăul a ridicat sabia, iar mâna i-a rămas sus. Nu i-o ținea nimeni. Pur și simplu nu mai era a lui. Eftimie s-a uitat la ea și s-a rugat pentru ea. Sabia a căzut singură. L-au trimis pe bătrân în exil și tot orașul a mers după el până la ultima cotitură. „În grija cui ne lași?”, a strigat cineva. „A Sfintei Treimi”, a răspuns el.',
  historyBg:
    'Biserica patriarhală se înalță în vârful cetății Țarevets. În 1393, ultimul patriarh de la Tărnovo, Eftimie, e dus în exil, iar ucenicii lui iau cărțile în mănăstiri îndepărtate.',
  funFactBg:
    'Picturile din biserică sunt din 1985 și nu seamănă deloc cu cele vechi: figurile sunt întunecate și ascuțite, de parcă ți le-ai aminti dintr-un vis.',
  folkTaleBg:
    'Un ucenic al patriarhului a ascuns sub rasă o carte încă udă de cerneală. „Ce duci?”, l-a oprit straja. „Pâine”, a mințit tânărul. „Rupe-o.” A scos cartea, iar ea mirosea a pâine caldă. Straja a rupt un colț, l-a mestecat și i-a făcut semn să plece. Se povestește că acea carte se citește și azi. Din ultima foaie lipsește un colțișor, iar lângă el, alt scris a adăugat: „Să-i fie de bine.”',
  beliefsBg:
    'Pe vârf, lumânarea se aprinde de la lumânarea altcuiva, nu din chibrit. Așa, spun bătrânii, s-au păstrat și literele. Cine vrea să învețe ceva pe de rost îl șoptește pe prag, iar la ieșire îl știe deja.',
};
