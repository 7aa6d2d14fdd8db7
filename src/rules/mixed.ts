/** The same things in an order that chance decides, each order as likely as any other. */
export function mixed<T>(things: readonly T[], random: () => number): T[] {
  const rest = [...things];
  return things.map(() => rest.splice(Math.floor(random() * rest.length), 1)[0]!);
}
