import { StyleSheet } from 'react-native';
import { formatDate, logger, PopupManager, scaled, type LogRecord } from '@/core';
import {
  Button,
  Container,
  Content,
  Footer,
  Header,
  LightTheme,
  Text,
  Touchable,
  useClearAllLoggers,
  useLoggersList,
} from '@/common-ui';
import { copyText } from '@/platform/clipboard';

const { colors, space } = LightTheme;

const tints: Partial<Record<LogRecord['type'], string>> = {
  warn: colors.warning,
  error: colors.error,
};

function copy(body: LogRecord['body']) {
  copyText(String(body)).then(
    () => PopupManager.instance?.show({ mode: 'toast', message: 'Copied' }),
    (error: Error) => logger.warn('Nothing copied:', error.message),
  );
}

function Row({ record }: { record: LogRecord }) {
  const { body, createdAt, message, type } = record;
  const color = tints[type] ?? colors.grayscale80;
  return (
    <Touchable disabled={!body} onPress={() => copy(body)} style={styles.row}>
      <Text variants="caption" color={color}>
        {`${formatDate(new Date(createdAt), 'DD/MMM HH:mm:ss')} `}
        <Text variants="bodyBold" color={color}>
          {`${message} `}
        </Text>
        <Text variants="body" color={color}>
          {body}
        </Text>
      </Text>
    </Touchable>
  );
}

/** What `storeLogger` has kept, for developers: no screen leads here. A press copies a record's details. */
export default function LoggersListScreen() {
  const { loggers } = useLoggersList();
  const { clearAll } = useClearAllLoggers();
  return (
    <Container HeaderComponentContainer={Header} headerComponentProps={{ title: 'Loggers' }}>
      <Content scrollEnabled>
        {loggers.map((record) => (
          <Row key={record.id} record={record} />
        ))}
      </Content>
      <Footer paddingTop="3" paddingBottom="3">
        <Button text="Clear All" onPress={clearAll} />
      </Footer>
    </Container>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: scaled(space[4]),
  },
});
