import { createPdf } from './document.ts';

interface Row {
  name: string;
  subtitle?: string;
  amount: string;
  details?: { label: string }[];
  calculationLine?: string;
}

interface Report {
  packageName: string;
  reportDate: string;
  transactions: Row[];
}

/** The app sends every figure ready to print. */
export interface PlayerReport extends Report {
  player: { name: string; handle?: string; percentage: string };
  stats: { profitExclMarkup: string; markupRevenue: string; profitInclMarkup: string };
  markupTransactions: Row[];
}

export interface StakerReport extends Report {
  staker: { name: string; handle?: string; percentage: string; markup?: string };
  stats: { netProfit: string; roi: string; inFor: string; outFor: string };
  settleUp: {
    paidUpFrontAmount?: string;
    paidUpFrontOwed?: string;
    didNotPayAmount: string;
    didNotPayDirection: 'owed_to_staker' | 'owed_to_player';
  };
}

type Pdf = ReturnType<typeof createPdf>;

const start = ({ packageName, reportDate }: Report, { name, handle }: { name: string; handle?: string }) => {
  const pdf = createPdf(packageName);
  pdf.note([reportDate, name, handle && `@${handle}`].filter(Boolean).join('  ·  '));
  return pdf;
};

function list(pdf: Pdf, title: string, rows: Row[]) {
  if (!rows.length) return;
  pdf.heading(title);
  for (const { name, subtitle, amount, details = [], calculationLine } of rows) {
    const steps = details.map(({ label }) => label.replaceAll('**', ''));
    const explanation = [...steps, calculationLine].filter(Boolean).join('  ·  ');
    pdf.row(subtitle ? `${name} – ${subtitle}` : name, amount, explanation);
  }
}

export function playerReportPdf(report: PlayerReport): Buffer {
  const { player, stats } = report;
  const pdf = start(report, player);
  pdf.heading('Your result');
  pdf.row('Your share', player.percentage);
  pdf.row('Profit without markup', stats.profitExclMarkup);
  pdf.row('Earned with the markup', stats.markupRevenue);
  pdf.row('Profit', stats.profitInclMarkup);
  list(pdf, 'Transactions', report.transactions);
  list(pdf, 'Markup', report.markupTransactions);
  return pdf.finish();
}

export function stakerReportPdf(report: StakerReport): Buffer {
  const { staker, stats, settleUp } = report;
  const pdf = start(report, staker);
  pdf.heading('Result of the stake');
  pdf.row('Share', staker.percentage);
  if (staker.markup) pdf.row('Markup', staker.markup);
  pdf.row('In for', stats.inFor);
  pdf.row('Out for', stats.outFor);
  pdf.row('Profit', stats.netProfit);
  pdf.row('Return on investment', stats.roi);
  list(pdf, 'Transactions', report.transactions);

  pdf.heading('Settle up');
  const debtor = settleUp.didNotPayDirection === 'owed_to_staker' ? 'The player owes' : 'The staker owes';
  if (settleUp.paidUpFrontAmount && settleUp.paidUpFrontOwed)
    pdf.row(`Paid ${settleUp.paidUpFrontAmount} up front: the player owes`, settleUp.paidUpFrontOwed);
  pdf.row(`Paid nothing up front: ${debtor.toLowerCase()}`, settleUp.didNotPayAmount);
  return pdf.finish();
}
