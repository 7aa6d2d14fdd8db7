import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'După ce a pierdut-o pe Euridice a doua oară, Orfeu a urcat pe stânci și a tăcut. Copacii s-au aplecat, lupii s-au culcat, râurile s-au potolit. O bătrână surdă, care nu știa ce s-a întâmplat, l-a tras de mânecă: „Băiete, ia cântă și tu ceva!” A cântat pentru ea. N-a auzit niciun cuvânt, dar a plâns exact unde trebuie. De aceea, se povestește, cântecele din Rodopi sunt lente. Ca să ajungă și la cel care nu aude.',
  historyBg:
    'Cununa de stânci se înalță deasupra orașului Smolian, aproape de vârful Snejanka, și a rămas de la vulcani străvechi. De aici, dealurile Rodopilor se înșiră unul după altul până se fac cer.',
  funFactBg:
    'După mit, Rodopa era o regină care s-a crezut egala Herei. Zeii au făcut-o munte, și pe ea, și pe soțul ei, Hemus. Hemus e azi Stara Planina.',
  folkTaleBg:
    'Hades a trimis o umbră să-i aducă un cântec de-al lui Orfeu. Ea a ascultat toată ziua și a pornit în jos fredonându-l, ca să nu-l uite. A auzit-o un cioban și l-a repetat. Apoi soția lui, apoi tot satul. Când a ajuns umbra la poartă, cântecul nu mai era la ea. Hades, așa se vorbește, a tăcut puțin și a zis: „Lasă-l sus. La urmă toți vin aici. Mi-l vor aduce.”',
  beliefsBg:
    'Pe stânci nu se cântă de fală: cine așteaptă aplauze aude doar vântul. Dacă fredonezi pentru cineva aflat departe, se spune că acela se oprește din treabă și zâmbește fără să știe de ce.',
};
