import type { ReactNode } from 'react';
import { Container } from './Container';
import { Header } from './Header';

/** A screen that is one list under its title. */
export const ListScreen = ({ title, children }: { title: string; children: ReactNode }) => (
  <Container
    hasSpaceGradient={false}
    HeaderComponentContainer={<Header title={title} shadow={2} />}
  >
    {children}
  </Container>
);
