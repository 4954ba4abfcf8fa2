import type { Routes } from '@/core';
import type { Project, ProjectDetail } from './project';

declare module '@/core' {
  interface RouteParams {
    projectDetailsScreen: Pick<Project, 'id'>;
    protocolScreen: { pdfUrl: string };
    fundImmediatelyScreen: { project: ProjectDetail };
    quorraConfirmationScreen: { project: ProjectDetail; amount: number };
  }
}

export const givingRoutes: Routes = {
  quorraScreen: {
    load: () => import('./projects/ProjectsScreen'),
    leadsTo: ['projectDetailsScreen'],
  },
  projectDetailsScreen: {
    load: () => import('./detail/ProjectScreen'),
    leadsTo: ['fundImmediatelyScreen'],
    recordOf: ({ id }) => String(id),
  },
  protocolScreen: {
    load: () => import('./detail/ProtocolScreen'),
    recordOf: ({ pdfUrl }) => pdfUrl,
  },
  fundImmediatelyScreen: {
    load: () => import('./funding/FundScreen'),
    leadsTo: ['quorraConfirmationScreen'],
    recordOf: ({ project }) => String(project.id),
  },
  quorraConfirmationScreen: {
    load: () => import('./funding/DonationScreen'),
    leadsTo: ['paymentStatusNewScreen'],
    recordOf: ({ project, amount }) => `${project.id} ${amount}`,
  },
};
