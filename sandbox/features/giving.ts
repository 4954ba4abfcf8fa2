import { whenChanged } from '../control';
import { answerAnyone, answerMembers } from '../operations';
import { pageOf } from '../pages';
import { paths } from '../paths';
import { pictureAddress } from '../pictures';
import type { World } from '../world';
import { cardOf } from '../world/cards';
import { addTransaction } from '../world/history';
import { kept } from '../world/kept';
import { moveMoney } from '../world/ledger';
import { currency, shown, toAmount, toCents } from '../world/money';
import { checkPin } from '../world/paying';
import { Refusal } from '../world/refusal';

type Project = {
  id: string;
  name: string;
  owner: { id: number; name: string };
  place: string;
  /** In cents, as what it has. */
  goal: number;
  funded: number;
};

const rows: [name: string, owner: string, place: string, goal: number, funded: number][] = [
  ['Clean Reefs', 'Reef Keepers', 'Andros', 1_000_000, 125_000],
  ['Boats for the School', 'Out Island Teachers', 'Exuma', 2_500_000, 2_500_000],
  ['Books by the Sea', 'Harbour Library', 'Nassau', 400_000, 1_050],
  ['Market Garden', 'Green Freeport', 'Freeport', 750_000, 0],
];

const projectsOf = kept((_: World) =>
  rows.map(([name, owner, place, goal, funded], index): Project => ({
    id: `project-${index + 1}`,
    name,
    owner: { id: 3_001 + index, name: owner },
    place,
    goal,
    funded,
  })),
);

function projectOf(world: World, id: unknown): Project {
  const project = projectsOf(world).find((known) => known.id === id);
  if (!project) throw new Refusal('project_not_found', 'This project has ended.');
  return project;
}

const aDay = 86_400_000;

const summaryOf = (world: World, { id, name, goal, funded }: Project) => ({
  id,
  name,
  status: 'RUNNING',
  fundingGoal: toAmount(goal),
  fundingGoalFormatted: shown(goal),
  currentFundingAmount: toAmount(funded),
  currentFundingAmountFormatted: shown(funded),
  startDate: String(Date.now() - 30 * aDay),
  endDate: Date.now() + 90 * aDay,
  bannerUrl: pictureAddress(world, name, 'tile'),
  logoUrl: pictureAddress(world, name, 'logo'),
  currency,
});

answerAnyone({
  getRunningProjectListing: ({ input, world }) => ({
    data: pageOf(projectsOf(world), input).map((project) => summaryOf(world, project)),
    pageIndex: Number(input.pageIndex),
    pageSize: Number(input.pageSize),
  }),
  getProjectDetail({ input, world }) {
    const project = projectOf(world, input.id);
    const { name, owner, place } = project;
    return {
      ...summaryOf(world, project),
      summary: `${owner.name} began this on ${place} with a few neighbours. What you give pays for tools, for boats, and for those who do the work.`,
      coBenefit: 'Children learn on the spot what the sea needs.',
      location: `${place}, Bahamas`,
      albumUrls: [pictureAddress(world, name, 'tile'), pictureAddress(world, place, 'tile')],
      protocolUrl: `${world.address}/protocols/${project.id}.pdf`,
      protocolFileName: `${name}.pdf`,
      programName: 'Islands Together',
      programLogoUrl: pictureAddress(world, 'Islands Together', 'logo'),
      ownerName: owner.name,
    };
  },
});

answerMembers({
  verificationProjectForDonate({ input, world }) {
    const { id, name, owner } = projectOf(world, input.id);
    return { id, name, ownerUserId: owner.id };
  },
  paymentForDonateByQuorra({ input, world, member }) {
    checkPin(member, input.pin, 'invalid_wallet_pin');
    const project = projectOf(world, input.projectId);
    if (project.owner.id !== input.ownerUserId)
      throw new Refusal('owner_not_found', 'The project belongs to somebody else.');
    const card = cardOf(member, input.cardToken);
    const amount = toCents(input.amount);
    moveMoney(world, { what: 'donation', from: card, to: project.owner.name, amount });
    project.funded += amount;
    const told = { category: 'quorra', type: 'BillPayTransaction', target: project.name };
    addTransaction(world, member, card, { ...told, amount: -amount });
    return { amount: toAmount(amount), amountFormated: shown(amount) };
  },
});

/** A document of one page. */
function pdfOf(lines: string[]): string {
  const text = lines.map((line) => `(${line}) Tj 0 -28 Td`).join(' ');
  const content = `BT /F1 18 Tf 60 760 Td ${text} ET`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ];
  let pdf = '%PDF-1.4\n';
  const begins = objects.map((object, index) => {
    const begin = pdf.length;
    pdf += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(begin).padStart(10, '0')} 00000 n \n`;
  });
  const table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${begins.join('')}`;
  const end = `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${pdf.length}\n%%EOF`;
  return pdf + table + end;
}

paths.set('protocols', ({ world, url, response }) => {
  const project = projectsOf(world).find(({ id }) => url.pathname.endsWith(`/${id}.pdf`));
  response.writeHead(project ? 200 : 404, {
    'Content-Type': 'application/pdf',
    'Access-Control-Allow-Origin': '*',
  });
  response.end(project && pdfOf([project.name, `By ${project.owner.name}`, project.place]));
});

declare module '../control' {
  interface MemberChange {
    projects?: [];
  }
}
whenChanged({
  projects: (_, none, world) => void projectsOf(world).splice(0, Infinity, ...none),
});
