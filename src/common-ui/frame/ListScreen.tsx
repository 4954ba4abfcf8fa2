import type { ReactNode } from 'react';
import { Container } from './Container';
import { Header } from './Header';

type ListScreenProps = {
  title: string;
  children: ReactNode;
  /** Of the header. */
  testID?: string;
};

/** A screen that is one list under its title. */
export const ListScreen = ({ title, children, testID }: ListScreenProps) => (
  <Container
    hasSpaceGradient={false}
    HeaderComponentContainer={<Header title={title} shadow={2} testID={testID} />}
  >
    {children}
  </Container>
);
