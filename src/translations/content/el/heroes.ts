import type { NamesOf } from '../names';

export const heroes: NamesOf<'heroes'> = {
  heroes: {
    orpheus: { nameBg: 'Ορφέας', titleBg: 'Ο αοιδός της Θράκης' },
    asparuh: {
      nameBg: 'Χαν Ασπαρούχ',
      titleBg: 'Ο ιδρυτής της Βουλγαρίας',
      epochBg: 'Πρώτο Βουλγαρικό Κράτος',
    },
    krum: { nameBg: 'Χαν Κρούμος', titleBg: 'Ο νομοθέτης' },
    simeon: { nameBg: 'Τσάρος Συμεών ο Μέγας' },
    samuil: { nameBg: 'Τσάρος Σαμουήλ', titleBg: 'Ο αγωνιστής της ανεξαρτησίας' },
    'asen-petar': {
      nameBg: 'Ασάν και Πέτρος',
      titleBg: 'Οι αναστηλωτές της Βουλγαρίας',
      epochBg: 'Δεύτερο Βουλγαρικό Κράτος',
    },
    kaloyan: { nameBg: 'Τσάρος Καλογιάν', titleBg: 'Ο νικητής των σταυροφόρων' },
    'ivan-asen': { nameBg: 'Τσάρος Ιβάν Ασάν Β΄', titleBg: 'Ο ισχυρότερος ηγεμόνας' },
    'ivan-shishman': {
      nameBg: 'Τσάρος Ιβάν Σισμάν',
      titleBg: 'Ο τελευταίος υπερασπιστής του Τάρνοβο',
      places: [{}, { cityBg: 'Νικόπολη' }],
    },
    paisiy: {
      nameBg: 'Παΐσιος Χιλανδαρινός',
      titleBg: 'Ο αφυπνιστής',
      epochBg: 'Βουλγαρική Εθνική Αναγέννηση',
    },
    rakovski: {
      nameBg: 'Γκεόργκι Ρακόφσκι',
      titleBg: 'Ο πρώτος στρατηγικός νους',
      places: [{ cityBg: 'Κότελ' }],
    },
    levski: { nameBg: 'Βασίλ Λέφσκι', titleBg: 'Ο απόστολος της ελευθερίας' },
    botev: { nameBg: 'Χρίστο Μπότεφ', titleBg: 'Ο επαναστάτης ποιητής' },
    vazov: {
      nameBg: 'Ιβάν Βάζοφ',
      titleBg: 'Ο πατριάρχης της λογοτεχνίας',
      epochBg: 'Μετά την Απελευθέρωση',
    },
    stambolov: { nameBg: 'Στέφαν Σταμπόλοφ', titleBg: 'Ο σιδερένιος καγκελάριος' },
    kableshkov: { nameBg: 'Τοντόρ Καμπλέσκοφ', titleBg: 'Ο συγγραφέας της Ματωμένης Επιστολής' },
    rayna: { nameBg: 'Ράινα Κνιαγκίνια', titleBg: 'Η σημαιοφόρος' },
    kliment: {
      nameBg: 'Άγιος Κλήμης Αχρίδας',
      titleBg: 'Ο διαφωτιστής',
      places: [{}, {}, { cityBg: 'Αχρίδα' }, { cityBg: 'Ντέβολ' }],
    },
    neofit: { nameBg: 'Νεόφυτος της Ρίλας', titleBg: 'Ο δάσκαλος της Βουλγαρίας' },
    konstantinov: { nameBg: 'Αλέκο Κωνσταντίνοφ', titleBg: 'Ο Τυχερός' },
    jovkov: {
      nameBg: 'Γιόρνταν Γιόφκοφ',
      titleBg: 'Ο παραμυθάς της Δοβρουτσάς',
      epochBg: 'Βουλγαρική λογοτεχνία του 20ού αιώνα',
    },
    benkovski: { nameBg: 'Γκεόργκι Μπενκόφσκι', titleBg: 'Ο αρχηγός του Φτερωτού Σώματος' },
    volov: { nameBg: 'Παναγιώτ Βόλοφ', titleBg: 'Ο απόστολος της εξέγερσης' },
    'zahari-stoyanov': {
      nameBg: 'Ζαχάρι Στογιάνοφ',
      titleBg: 'Ο χρονικογράφος των εξεγέρσεων',
      places: [{ cityBg: 'Μέντβεν' }],
    },
  },
  epochs: {
    orpheus: { period: '12ος αι. π.Χ.' },
    paisiy: { period: '18ος–19ος αι.' },
    vazov: { period: '1878–20ός αι.' },
    jovkov: { period: '20ός αι.' },
  },
};
