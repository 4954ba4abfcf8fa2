import type { ReactNode } from 'react';
import { Container, Header } from '@/common-ui';

/** A screen that is one list under its title. */
export const ListScreen = ({ title, children }: { title: string; children: ReactNode }) => (
  <Container
    hasSpaceGradient={false}
    HeaderComponentContainer={<Header title={title} shadow={2} />}
  >
    {children}
  </Container>
);
