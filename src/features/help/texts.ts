import { translatorOf } from '@/core';

export const translate = translatorOf({
  more: { faqs: 'FAQs', howToVideo: 'How-To Videos' },
  contactInfo: {
    title: 'Contact Information',
    emailUsTitle: 'Email Us',
    emailUsSubtitle: 'Send an email to receive Technical Support',
    submitTicketSubtitle: "Tell us what's wrong",
    callUsTitle: 'Call Us',
    callUsSubtitle: 'Speak to a support team member',
  },
  about: {
    title: 'About',
    termsAndConditions: 'Terms and Conditions',
    privacyPolicy: 'Privacy Policy',
    version: 'Version',
    releasedDate: 'Released Date',
    environment: {
      development: 'Development',
      integration: 'Integration',
      staging: 'Staging',
      demo: 'Demo',
    },
  },
});
