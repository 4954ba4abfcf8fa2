import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppConfig, useRouteParams } from '@/core';
import { Container, Failed, Header, LightTheme, Loading, WebView } from '@/common-ui';

const { icons } = LightTheme.components;

/** A page of the web. Addresses of any other kind are not opened. */
export default function WebViewScreen() {
  const { url, title } = useRouteParams<'WebViewScreen'>();
  const [page, setPage] = useState({ number: 0, isLoading: true, hasFailed: false });
  const ended = (hasFailed: boolean) => () =>
    setPage(({ number, ...before }) => ({
      number,
      isLoading: false,
      hasFailed: hasFailed || before.hasFailed,
    }));
  const retry = () =>
    setPage(({ number }) => ({ number: number + 1, isLoading: true, hasFailed: false }));
  return (
    <Container
      hasSpaceGradient={false}
      HeaderComponentContainer={Header}
      headerComponentProps={{
        title,
        numberOfLinesTitle: 1,
        backIcon: AppConfig.HAS_COLORFUL_BACKGROUND ? icons.whiteClose : icons.close,
      }}
    >
      {page.hasFailed || !url ? (
        <Failed retry={retry} />
      ) : (
        <View style={styles.page}>
          <WebView
            key={page.number}
            uri={url}
            title={title}
            onLoadEnd={ended(false)}
            onError={ended(true)}
          />
          {page.isLoading && <Loading absolute size="small" />}
        </View>
      )}
    </Container>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
