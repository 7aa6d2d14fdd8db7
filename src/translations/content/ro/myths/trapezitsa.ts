import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'În ziua în care a căzut Tărnovo, pe deal a rămas o masă pusă. Se povestește că în aceeași noapte se aud și azi pahare de sub pământ. Pe un pietrar l-a prins noaptea sus și a văzut o masă lungă și boieri cu chipuri palide. Un loc era gol, iar lângă farfurie era scris un nume. „Nu sunt eu”, a zis pietrarul, deși nu știa să citească. „Încă nu ești”, a dat din cap cel mai bătrân și a îndreptat cuțitul lângă farfurie.',
  historyBg:
    'Pe Trapezița s-au găsit temeliile a vreo douăzeci de biserici și ale multor case de boieri. Într-una dintre ele s-au odihnit aproape trei veacuri moaștele Sfântului Ioan de Rila.',
  funFactBg:
    'De unde vine numele nu e sigur: de la masă, „trapeza”, de la groapă sau de la paznicii trecătorilor. Cea mai aprinsă ceartă e chiar înainte de prânz.',
  folkTaleBg:
    'Asan și Petru cinau dintr-o oală cu două linguri. A venit un bătrân flămând. Petru i-a dat lingura lui, Asan i-a dat locul lui. „Care dintre voi va fi țar?”, a întrebat oaspetele. „El”, s-au arătat frații unul pe altul. Bătrânul a șters lingura și a înfipt-o în pământ. „Până unde ajunge umbra ei, construiți.” La apus umbra a ajuns tocmai dincolo de râu. Frații s-au uitat unul la altul și, cum glumesc cei din Tărnovo, au hotărât să înceapă de la capătul mai apropiat.',
  beliefsBg:
    'Înainte să mănânci pe deal, rupe o bucată și las-o deoparte pentru cel care întârzie din 1393. Pe întuneric nu se trag scaunele: dacă scârțâie unul singur, înseamnă că e ocupat.',
};
