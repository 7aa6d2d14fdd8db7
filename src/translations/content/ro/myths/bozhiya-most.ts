import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Două sate se urau peste râu atât de tare, că și câinii lor lătrau unii la alții. Primăvara, apa a luat un leagăn cu un copil. Au alergat de pe ambele maluri, dar pod nu era. Atunci muntele s-a aplecat. Un bărbat din stânga și o femeie din dreapta au ajuns în aceeași clipă și au scos copilul. S-au certat mult al cui e. Nu era din niciunul dintre sate. Se povestește că l-au crescut împreună, iar muntele a rămas aplecat. Voia să vadă ce iese.',
  historyBg:
    'Podul lui Dumnezeu e între Liliace și Ciren, lângă Vrața. A rămas de la o peșteră al cărei tavan s-a prăbușit și a lăsat doar un arc larg de stâncă. Pe aproape se văd urmele unei cetăți vechi.',
  funFactBg:
    'Sub arc e răcoare și în cea mai fierbinte zi, iar lumina răsfrântă de apă se joacă pe boltă, de parcă stânca și-ar aminti râul.',
  folkTaleBg:
    'Diavolul s-a lăudat că va face într-o noapte un pod mai frumos. A tocmit un zmeu să aprindă cuptorul, talasami să zidească și karakondjuli să care apă. Karakondjulii au băut apa, talasamii au vrut să-l zidească pe diavol, iar zmeul a adormit la căldură. Până la primii cocoși era o cărămidă. Diavolul a aruncat-o de ciudă în râu. Broaștele s-au urcat pe ea și, cum te lămuresc cei din Ciren, de atunci povestesc pățania în fiecare seară, și anume toate deodată.',
  beliefsBg:
    'Pe pod se trece cu ceva pentru malul celălalt: un măr, o pietricică sau o vorbă bună. Cine vrea să se împace cu cineva îl așteaptă la mijloc. Dacă vin amândoi, înseamnă că s-a și făcut.',
};
