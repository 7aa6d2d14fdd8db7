/** The names of the problems that are true, so that a failing test tells all of them at once. */
export const listProblems = (problems: Readonly<Record<string, boolean>>): string[] =>
  Object.keys(problems).filter((name) => problems[name]);
