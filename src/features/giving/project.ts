import type { QuorraGQL } from '@/api';
import type { ResultOf } from '@/api/registry';
import { AppService, toMoneyString, unknownFigure, toldFigure } from '@/core';

/** What members give to. */
export type ProjectDetail = ResultOf<typeof QuorraGQL.GetProjectDetail>;
export type Project = NonNullable<
  ResultOf<typeof QuorraGQL.GetRunningProjectListing>['data']
>[number];

type Funding = Pick<Project, 'currentFundingAmount' | 'fundingGoal' | 'currency'>;

const written = (amount: unknown) =>
  toldFigure(amount) === undefined
    ? unknownFigure
    : toMoneyString(amount, { forceDecimalDigits: false });

/** "BSD 1,250/10,000"; '' where the server tells neither. */
export function fundingOf({ currentFundingAmount, fundingGoal, currency }: Funding): string {
  const figures = [currentFundingAmount, fundingGoal];
  if (figures.every((figure) => toldFigure(figure) === undefined)) return '';
  return `${currency || AppService.instance.currency} ${figures.map(written).join('/')}`;
}

/** The same as the server writes amounts; their currency is said once. */
export function writtenFundingOf(project: ProjectDetail): string {
  const { currentFundingAmountFormatted: current, fundingGoalFormatted: goal } = project;
  if (!current || !goal) return fundingOf(project);
  return `${current}/${goal.replace(`${project.currency} `, '')}`;
}

/** In percent: what there is of the goal. Whatever was given to a project without one has reached it. */
export function shareOf({ currentFundingAmount, fundingGoal }: Omit<Funding, 'currency'>): number {
  const current = toldFigure(currentFundingAmount) ?? 0;
  const goal = toldFigure(fundingGoal) ?? 0;
  if (current <= 0) return 0;
  return goal > 0 ? Math.min(100, (current * 100) / goal) : 100;
}
