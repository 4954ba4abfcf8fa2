import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppConfig, useRouteParams } from '@/core';
import { Container, Header, LightTheme, Loading, NoResultsFound } from '@/common-ui';
import { Pdf } from '@/platform/pdf';
import { translate } from '../texts';

const { icons } = LightTheme.components;
const closeIcon = AppConfig.HAS_COLORFUL_BACKGROUND ? icons.whiteClose : icons.close;

/** The document in which a project says what it does. */
export default function ProtocolScreen() {
  const { pdfUrl } = useRouteParams<'protocolScreen'>();
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>(pdfUrl ? 'loading' : 'failed');
  const title = translate('quorra.protocol.title');
  return (
    <Container
      HeaderComponentContainer={
        <Header title={title} backIcon={closeIcon} testID="protocol_screen" />
      }
      hasSpaceGradient={false}
    >
      {state === 'failed' ? (
        <NoResultsFound text={translate('noDataFound')} />
      ) : (
        <View style={styles.page}>
          <Pdf
            uri={pdfUrl}
            title={title}
            onLoaded={() => setState('shown')}
            onError={() => setState('failed')}
          />
          {state === 'loading' && <Loading style={styles.loading} />}
        </View>
      )}
    </Container>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  loading: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
});
