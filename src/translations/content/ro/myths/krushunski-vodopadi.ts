import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Samodivele se scăldau aici și își aruncau cămășile pe stâncă. Se povestește că un flăcău a venit pe întuneric să fure doar una, a celei mai frumoase. A întins mâna, iar cămășile erau cu miile, una peste alta, toate ude. A luat-o pe prima. Era țeapănă și rece. În zori samodivele au plecat, iar cămășile s-au făcut de piatră, așa cum erau aruncate. Flăcăul încă o caută pe a ei. Auzi cum picură? Le stoarce una câte una.',
  historyBg:
    'Cascadele de lângă Krușuna sunt din travertin, un calcar pe care apa îl adună singură. În peșterile de deasupra trăiau în secolul al XIV-lea călugări isihaști, care căutau lumina în tăcere.',
  funFactBg:
    'Travertinul acoperă cu piatră tot ce nu se mișcă: crenguțe, frunze și mușchi. De aceea, aici cel mai bine te odihnești pe o bancă.',
  folkTaleBg:
    'Un călugăr tăcea în peștera lui de deasupra apei. În fiecare seară, o samodivă se așeza în față și îl întreba câte ceva: de numele lui, de mama lui, de stele. El nu răspundea. În a o mie una seară, ea n-a întrebat nimic. A trecut de miezul nopții. „Nu mai întrebi?”, n-a mai răbdat călugărul. Samodiva a râs și a sărit în bulboană. De la râsul acela, se spune la Krușuna, apa e verde, iar călugărul s-a spovedit toată viața pentru trei cuvinte.',
  beliefsBg:
    'Cine se spală în ochiul de apă de sus se face frumos, iar cine se spală în cel de jos doarme pe săturate. Pe urmele ude de pe potecă nu se calcă: cineva încă se întoarce pe ele la cămașa lui.',
};
