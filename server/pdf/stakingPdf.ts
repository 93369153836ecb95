import { z } from 'zod';
import { LONGEST_NAME } from '../texts.ts';
import { createPdf } from './document.ts';

const text = z.string().max(LONGEST_NAME);
const row = z.object({
  name: text,
  subtitle: text.optional(),
  amount: text,
  details: z.array(z.object({ label: text })).optional(),
  calculationLine: text.optional(),
});
const report = { packageName: text, reportDate: text, transactions: z.array(row) };
const person = z.object({ name: text, handle: text.optional(), percentage: text });

/** The app sends every figure ready to print. */
export const playerReport = z.object({
  ...report,
  player: person,
  stats: z.object({ profitExclMarkup: text, markupRevenue: text, profitInclMarkup: text }),
  markupTransactions: z.array(row),
});

export const stakerReport = z.object({
  ...report,
  staker: person.extend({ markup: text.optional() }),
  stats: z.object({ netProfit: text, roi: text, inFor: text, outFor: text }),
  settleUp: z.object({
    paidUpFrontAmount: text.optional(),
    paidUpFrontOwed: text.optional(),
    didNotPayAmount: text,
    didNotPayDirection: z.enum(['owed_to_staker', 'owed_to_player']),
    hasWrongTransactions: z.boolean().optional(),
  }),
});

type Report = Pick<z.infer<typeof playerReport>, 'packageName' | 'reportDate'>;
type Pdf = Awaited<ReturnType<typeof createPdf>>;

const start = async (
  { packageName, reportDate }: Report,
  { name, handle }: { name: string; handle?: string },
) => {
  const pdf = await createPdf(packageName);
  pdf.note([reportDate, name, handle && `@${handle}`].filter(Boolean).join('  ·  '));
  return pdf;
};

function list(pdf: Pdf, title: string, rows: z.infer<typeof row>[]) {
  if (!rows.length) return;
  pdf.heading(title);
  for (const { name, subtitle, amount, details = [], calculationLine } of rows) {
    const steps = details.map(({ label }) => label.replaceAll('**', ''));
    const explanation = [...steps, calculationLine].filter(Boolean).join('  ·  ');
    pdf.row(subtitle ? `${name} – ${subtitle}` : name, amount, explanation);
  }
}

export async function playerReportPdf(report: z.infer<typeof playerReport>): Promise<Buffer> {
  const { player, stats } = report;
  const pdf = await start(report, player);
  pdf.heading('Your result');
  pdf.row('Your share', player.percentage);
  pdf.row('Profit without markup', stats.profitExclMarkup);
  pdf.row('Earned with the markup', stats.markupRevenue);
  pdf.row('Profit', stats.profitInclMarkup);
  list(pdf, 'Transactions', report.transactions);
  list(pdf, 'Markup', report.markupTransactions);
  return pdf.finish();
}

export async function stakerReportPdf(report: z.infer<typeof stakerReport>): Promise<Buffer> {
  const { staker, stats, settleUp } = report;
  const pdf = await start(report, staker);
  pdf.heading('Result of the stake');
  pdf.row('Share', staker.percentage);
  if (staker.markup) pdf.row('Markup', staker.markup);
  pdf.row('In for', stats.inFor);
  pdf.row('Out for', stats.outFor);
  pdf.row('Profit', stats.netProfit);
  pdf.row('Return on investment', stats.roi);
  list(pdf, 'Transactions', report.transactions);

  pdf.heading('Settle up');
  const { paidUpFrontAmount: paid, paidUpFrontOwed: owed } = settleUp;
  const owes = (isStaker: boolean) => (isStaker ? 'the staker owes' : 'the player owes');
  // More may have been bought than was paid for.
  if (paid && owed) pdf.row(`Paid ${paid} up front: ${owes(owed.startsWith('-'))}`, owed.replace('-', ''));
  const isOwedToPlayer = settleUp.didNotPayDirection === 'owed_to_player';
  pdf.row(`Paid nothing up front: ${owes(isOwedToPlayer)}`, settleUp.didNotPayAmount);
  if (settleUp.hasWrongTransactions)
    pdf.note(
      'Some buy-ins differ from those in the package, so what is owed after paying up front is left out.',
    );
  return pdf.finish();
}
