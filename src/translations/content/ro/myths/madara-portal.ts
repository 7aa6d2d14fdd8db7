import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'În stânca de la Madara e un loc neted ca o ușă închisă. Se povestește că zmeii treceau prin el ca să doarmă de cealaltă parte a timpului. Un ciobănaș a văzut piatra unduind ca o perdea și a vârât înăuntru bâta, ca să nu se închidă. S-a speriat și a tras-o imediat. Lemnul era putred, iar pe mâner stătea numele lui, crestat cu un cuțit tremurat, de bătrân.',
  historyBg:
    'Sub stâncile drepte sunt o peșteră a nimfelor, un sanctuar păgân și urme de biserici timpurii. Călărețul e tăiat la începutul secolului al VIII-lea și e ocrotit de UNESCO.',
  funFactBg:
    'Inscripțiile din jurul călărețului sunt în greacă și vorbesc despre tratate, daruri și aur. Cea mai veche îl pomenește pe hanul Tervel.',
  folkTaleBg:
    'Un zmeu păzea sub Madara o apă cum nu era în tot câmpul. Hanul Asparuh i-a trimis trei daruri: o sabie, aur și un ulcior gol. Zmeul a dat înapoi sabia, fiindcă avea gheare. A dat înapoi aurul, fiindcă avea mai mult. Ulciorul l-a tot învârtit. „Și ăsta la ce e bun?” „Ca să aibă cine să te aștepte”, a răspuns solul. De atunci, jură cei din Madara, apa coboară singură pe stâncă, iar zmeul are grijă ca ulcioarele de jos să nu rămână goale.',
  beliefsBg:
    'La răsărit se stă cu palma pe stâncă și se tace: ce visezi în noaptea aceea s-a întâmplat de cealaltă parte. Apa din peșteră se bea fără vorbă, ca să nu-ți audă nimfele glasul și să ți-l ceară.',
};
