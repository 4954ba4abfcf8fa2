import { type KeyOf, translatorOf } from '@/core';

export const translate = translatorOf({
  more: {
    inviteFriends: {
      title: 'Invite Friends',
      consumerTitle: 'Consumers',
      consumerDescription: 'Invite your friend to join to get commissions.',
      businessTitle: 'Businesses',
      businessDescription: 'Invite new businesses to join to get commissions.',
      consumerWithHelpTitle: 'Consumers With Client Services Help',
      consumerWithHelpDescription: 'Invite your friend to join to get commissions.',
      businessWithHelpTitle: 'Businesses With Client Services Help',
      businessWithHelpDescription: 'Invite new businesses to join to get commissions.',
      popupBonusTitle:
        'I agree to have the Customer Support Team assist me with my contacts and agree to split my bonus reward 50% with the Customer Support Team.',
      actionSheet: {
        header: 'Invite',
        emailAction: 'Email',
        messageAction: 'Message',
        moreAction: 'More',
      },
      inputEmailHeadline: 'Add email you would like to invite or select in your contact list.',
      inputPhoneHeadline:
        'Add phone number you would like to invite or select in your contact list.',
      inputEmailPlaceHolder: 'Enter email',
      inputPhonePlaceHolder: 'Enter phone number',
      buttonAdd: 'Add',
      sendInvitation: 'Send invitation to {{numberOfPeople}}',
      person: 'person',
      people: 'people',
      noInvitee: 'No invitee',
      sentInviteSuccess: 'Your invitation has been sent',
      contactHeader: 'Contacts',
      notGrantPermissionContact: 'Please grant permission to access your contacts.',
      counterHeadline1: ' of ',
      counterHeadline2: ' contacts selected',
      btnSelectAll: 'Select All',
      btnUnSelectAll: 'Unselect All',
      buttonAddContact: 'Add{{numContact}}',
      inviteSMS:
        "Hey, hope you doing great.\nI have recently been using this super app called {{appName}} and it has many free beneficial features, I thought you might want to check it out.\nIt literally saves you money and makes you money simultaneously.\nIt's free to Download and it has great free services.\nThe customer support is very friendly and helpful.\nPlease click on the link below and let me know how you like it.\nHave a fantastic day!\n{{registerUrl}}",
      inviteContent:
        '{{firstName}} {{lastName}} has invited you to join {{appName}} Click {{registerUrl}} to learn more about {{appName}} and all it has to offer.\nCell: {{phoneNumber}}\nEmail: {{email}}',
    },
  },
  profileDetails: { phoneNumber: 'Phone Number' },
});

export type TextKey = KeyOf<typeof translate>;
