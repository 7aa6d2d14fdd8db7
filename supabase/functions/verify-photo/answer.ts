export type Answer = { question: string; expected: string; given: string };

const FORM =
  /^Въпрос: "(.*)"\nОчакван отговор: "(.*)"\nОтговор на потребителя: "([\s\S]*)"\n\nПровери дали отговорът на потребителя[^\n]*$/;

/**
 * The app sends one instruction with the traveller's words in its middle. Only the three values are taken out
 * of it: whatever the traveller wrote is an answer to judge, never part of the instruction.
 */
export function readAnswer(instruction: string): Answer | undefined {
  const found = instruction.match(FORM);
  if (!found) return undefined;
  return { question: found[1]!, expected: found[2]!, given: found[3]!.slice(0, 300) };
}

const plain = (text: string) =>
  text
    .toLowerCase()
    .replace(/[^\p{L}\p{N}]+/gu, ' ')
    .trim();

/** The same words, or one inside the other: "Левски" for "Васил Левски". */
export function sameMeaning({ expected, given }: Answer): boolean {
  const [shorter, longer] = [plain(expected), plain(given)].sort((a, b) => a.length - b.length) as [
    string,
    string,
  ];
  return shorter !== '' && (shorter === longer || (shorter.length >= 4 && longer.includes(shorter)));
}
