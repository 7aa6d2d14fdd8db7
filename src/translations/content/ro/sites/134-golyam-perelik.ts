import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Goliam Perelik e cel mai înalt vârf din Rodopi, 2.191 de metri, și unul dintre puținele care nu se lasă cucerite până la capăt. Chiar în creștet e un obiectiv militar, așa că turiștii se opresc puțin mai jos. Priveliștea nu pierde nimic: păduri moi, poieni și șiruri de munți până la Marea Egee. Coastele sunt rotunjite și lungi, bune pentru mers liniștit și pentru afine.',
    workingHours: 'Tot anul (vara pentru drumeții)',
    admission: 'Gratuit',
    tips: 'Pornește de la cabana Perelik și urmează marcajul, fără să treci de garduri. Iarna, traseul e potrivit pentru rachete de zăpadă.',
  },
  content: {
    heroSubtitle: 'Un uriaș care nu te lasă până în creștet',
    fullDescription:
      'Goliam Perelik e cel mai înalt vârf din Rodopi și cel mai puțin lăudăros. N-are nas ascuțit, n-are colți, doar o spinare lungă și verde, până la 2.191 de metri. În creștet e un obiectiv militar, așa că turistul se oprește mai jos și privește de acolo. Nu pierde nimic. Dealurile se înșiră până în Grecia, iar pajiștile miros a cimbrișor și a sandviș uitat.',
  },
};
