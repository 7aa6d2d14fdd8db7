import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Un zmeu răpea oile, iar ciobanii s-au hotărât să-l păcălească. Au încărcat măgarii cu iască, au aprins-o și i-au mânat spre peșteră. Zmeul a înghițit focul și a zburat să caute apă. Cu cât zbura mai repede, cu atât ardea mai tare. A trecut prin munte cum trece fierul încins prin ceară, iar marmura a rămas în bolți. Măgarii, se spune, au scăpat la timp. Râul încă îl caută, ca să-l stingă.',
  historyBg:
    'Podurile sunt rămășițele unei peșteri de marmură al cărei tavan s-a prăbușit. Cel Mare are vreo patruzeci și cinci de metri, iar sub bolțile lui e răcoare și pe cea mai mare arșiță.',
  funFactBg:
    'Cândva, locul se numea Erkiupria, „podul de pământ”. Pe Podul Mare chiar poți să treci fără să bagi de seamă că dedesubt nu e pământ.',
  folkTaleBg:
    'Un ciobănaș a auzit sub pod o horă și a tras cu ochiul. Samodivele jucau, iar umbrele lor se învârteau pe marmură. O umbră n-avea samodivă. A ridicat capul și i-a făcut cu mâna: vino. „Nu pot”, a zis el. „Am oi.” Umbra a ridicat din umeri. Se povestește că dimineața toate oile erau la locul lor, ba chiar cu una în plus. Cea nouă nu făcea umbră, dădea cel mai bun lapte și la lună plină dispărea sub pod.',
  beliefsBg:
    'Sub boltă se strigă doar ceva bun, fiindcă stânca îl dă înapoi dublu. Pe pod nu se vorbește despre zmei: dacă acela încă arde pe undeva, n-are de ce să afle încotro e apa.',
};
