import { render } from '@testing-library/react-native';
import { WebPage } from '.';

const mockShown = jest.fn();
jest.mock('react-native-webview', () => ({
  WebView: ({ source }: { source: object }) => mockShown(source) ?? null,
}));

it.each(['www.shop.example', 'https://', 'javascript:alert(1)', 'about:blank'])(
  'never leads a phone’s web view to %s, which ends an iPhone’s application',
  (uri) => {
    const onError = jest.fn();
    render(<WebPage source={{ uri }} onError={onError} />);
    expect(onError).toHaveBeenCalledTimes(1);
    expect(mockShown).not.toHaveBeenCalled();
  },
);
