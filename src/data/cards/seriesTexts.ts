/** The subtitle of each card series, by series id. */
export const SERIES_DESCRIPTIONS: Record<string, string> = {
  'series-orpheus': 'Песни, богове и царе от древна Тракия',
  'series-asparuh': 'Как българите намериха дом край Дунав',
  'series-krum': 'Меч, закон и надписи върху камък',
  'series-simeon': 'Книги, злато и един цар книголюбец',
  'series-samuil': 'Царството, което отказа да падне',
  'series-kliment': 'Буквите намират дом в България',
  'series-asen': 'Трима братя и един наследник връщат царството',
  'series-ivan-shishman': 'Последните дни на царския град',
  'series-paisiy': 'От монашеската килия до класната стая',
  // The next two texts are also the names of the bonus cards of these series.
  'series-rakovski': 'Четническото движение',
  'series-levski': 'Вътрешната революционна организация',
  'series-botev': 'Поетът, параходът и двеста храбреци',
  'series-april': 'Пролетта, в която народът се вдигна',
  'series-vazov': 'Петима майстори на българското слово',
  'series-konstantinov': 'Пътувания, смях и чист планински въздух',
  'series-stambolov': 'Как се строи млада държава',
  'series-zahari-stoyanov': 'Овчарчето, което описа въстанието',
};
