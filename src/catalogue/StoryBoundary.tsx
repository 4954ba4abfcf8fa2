import { Component, type PropsWithChildren } from 'react';
import { Box, Button, Text } from '@/common-ui';

type Props = PropsWithChildren<{ onRetry: () => void }>;

/** Keeps a story that fails from taking the catalogue with it. */
export class StoryBoundary extends Component<Props, { message?: string }> {
  override state: { message?: string } = {};

  static getDerivedStateFromError(error: unknown) {
    return { message: error instanceof Error ? error.message : String(error) };
  }

  override render() {
    const { message } = this.state;
    if (message === undefined) return this.props.children;
    const retry = () => {
      this.props.onRetry();
      this.setState({ message: undefined });
    };
    return (
      <Box flex={1} center padding="6" gap={16} testID="story_error">
        <Text variants="h6">This story can’t be drawn.</Text>
        <Text variants="body" textAlignCenter selectable>
          {message}
        </Text>
        <Button text="Try again" size="small" onPress={retry} />
      </Box>
    );
  }
}
