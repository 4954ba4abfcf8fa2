import { StyleSheet, View } from 'react-native';
import { AppConfig, scaled } from '@/core';
import { Container, Content, Failed, Header, LightTheme, Section } from '@/common-ui';
import type { BuilderName } from '@/icons';
import type { PushSettings } from '../notificationCases';
import { translate } from '../texts';
import { useNotificationSettings } from './useNotificationSettings';

const kinds: {
  key: keyof PushSettings;
  text: 'message' | 'connections' | 'offer' | 'reward';
  icon: BuilderName;
}[] = [
  { key: 'message', text: 'message', icon: 'messageIconCustom' },
  { key: 'connection', text: 'connections', icon: 'connectionPeopleIconCustom' },
  { key: 'offer', text: 'offer', icon: 'partyIconCustom' },
  { key: 'reward', text: 'reward', icon: 'rewardIconCustom' },
];

const category = 'notification.settings.category';

/** Which messages the platform sends to the member's phones. */
export default function NotificationSettingsScreen() {
  const { settings, hasFailed, load, isOn, turn, turnAll } = useNotificationSettings();
  return (
    <Container
      HeaderComponentContainer={Header}
      headerComponentProps={{ title: translate('notification.settings.title') }}
      testID="NotificationSettingsScreen_container"
    >
      <Content scrollEnabled contentContainerStyle={styles.content}>
        <Section.Container>
          <Section.Item
            itemData={{
              mode: 'toggle',
              icon: 'notificationBellCustom',
              title: translate('notification.settings.permissionTitle'),
              subTitle: translate('notification.settings.permissionDescription', {
                tenant: AppConfig.APP_NAME,
              }),
            }}
            useIconType="customSvg"
            toggleValue={isOn}
            isAllSwitch
            disabled={!settings}
            onPress={turnAll}
            testID="NotificationSettingsScreen_onOffButton"
          />
        </Section.Container>
        {hasFailed && <Failed retry={() => void load()} />}
        {settings && isOn && (
          <View style={styles.kinds} testID="NotificationSettingsScreen_messageCategory">
            <Section.Header title={translate('notification.settings.notificationCategory')} />
            <Section.Container testID="NotificationSettingsScreen_messageCategoryContent">
              {kinds.map(({ key, text, icon }) => (
                <Section.Item
                  key={key}
                  itemData={{
                    mode: 'toggle',
                    icon,
                    title: translate(`${category}.${text}`),
                    subTitle: translate(`${category}.${text}SubTitle`),
                  }}
                  useIconType="customSvg"
                  toggleValue={settings[key]}
                  isAllSwitch
                  onPress={() => turn(key)}
                  testID="NotificationSettingsScreen_messageCategoryItem"
                />
              ))}
            </Section.Container>
          </View>
        )}
      </Content>
    </Container>
  );
}

const styles = StyleSheet.create({
  content: { padding: scaled(LightTheme.space[4]) },
  kinds: { gap: scaled(LightTheme.space[3]) },
});
