import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import {
  Button,
  Container,
  Content,
  Footer,
  Header,
  LightTheme,
  Text,
  withIconResizeHOC,
} from '@/common-ui';
import { allowedDocuments, getDocumentTitle, numberOfSteps } from '../documents';
import { Steps } from '../form/FormScreen';
import { translate, type TextKey } from '../texts';
import { DocumentTypeItem } from './DocumentTypeItem';
import { Examples } from './Examples';
import { useDocumentInstruction } from './useDocumentInstruction';

const label = 'kyc.documentInstruction';

const Advice = ({ text }: { text: TextKey }) => (
  <View style={styles.advice}>
    {withIconResizeHOC(icons.doneFilled, { s: 20 })}
    <Text variants="body" style={styles.text}>
      {translate(text)}
    </Text>
  </View>
);

/** The first step with the application's own camera. */
export default function DocumentInstructionStep() {
  const { kind: chosen, setKind, isResubmission, goOn } = useDocumentInstruction();
  const kinds = allowedDocuments();
  return (
    <Container
      HeaderComponentContainer={Header}
      headerComponentProps={{ title: translate('kyc.title') }}
    >
      <Content scrollEnabled contentContainerStyle={styles.content}>
        <Steps at={0} of={numberOfSteps()} />
        <Text variants="h5" role="heading" textAlignCenter>
          {translate(`${label}.title`)}
        </Text>
        {!kinds.includes('national_id') && (
          <Text variants="body" textAlignCenter>
            {translate(`${label}.selectDocumentType`)}
          </Text>
        )}
        <View role="radiogroup" style={styles.kinds}>
          {kinds.map((kind) => (
            <DocumentTypeItem
              key={kind}
              title={translate(getDocumentTitle(kind))}
              isSelected={kind === chosen}
              value={kind}
              onSelect={setKind}
              testID={`kyc_document_${kind}`}
            />
          ))}
        </View>
        <Advice text={`${label}.instruction1`} />
        <Advice text={`${label}.instruction2`} />
        <Examples
          height={68}
          examples={[
            { icon: icons.documentInstruction1, text: `${label}.caution1` },
            { icon: icons.documentInstruction2, text: `${label}.caution2` },
            { icon: icons.documentInstruction3, text: `${label}.caution3` },
          ]}
        />
      </Content>
      <Footer paddingTop="3" paddingBottom="3">
        <Button
          text={translate(isResubmission ? 'next' : `${label}.btnStartScan`)}
          onPress={goOn}
          testID="kyc_scan"
        />
      </Footer>
    </Container>
  );
}

const { components, space } = LightTheme;
const { icons } = components;

const styles = StyleSheet.create({
  content: { gap: scaled(space[4]) },
  kinds: { gap: scaled(space[3]) },
  advice: { flexDirection: 'row', gap: scaled(space[2]) },
  text: { flex: 1 },
});
