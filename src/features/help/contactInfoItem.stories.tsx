import { LightTheme, playable, VStack } from '@/common-ui';
import { ContactInfoItem as PlainContactInfoItem } from './ContactInfoItem';

export default { title: 'Help/ContactInfoItem' };

const ContactInfoItem = playable(PlainContactInfoItem, {
  controls: { title: '', subtitle: '', value: '' },
});
const { icons } = LightTheme.components;

export const EachKind = () => (
  <VStack spacing="4">
    <ContactInfoItem
      icon={icons.email}
      title="Email Us"
      subtitle="Send an email to receive Technical Support"
      infoType="EMAIL"
      value="help@example.com"
      testID="email"
    />
    <ContactInfoItem
      icon={icons.call}
      title="Call Us"
      subtitle="Speak to a support team member"
      infoType="PHONE"
      value={[{ label: 'Nassau', phoneNumber: '+1 242 555 0100' }]}
      testID="phone"
    />
    <ContactInfoItem
      icon={icons.email}
      title="Website"
      subtitle="Answers to what is often asked"
      infoType="WEBSITE"
      value="example.com/help"
      testID="website"
    />
  </VStack>
);
