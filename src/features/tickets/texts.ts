import { translatorOf } from '@/core';

export const translate = translatorOf({
  ticket: {
    ticketsListToBuy: {
      title: 'Tickets',
      startDate: 'Start Date',
      endDate: 'End Date',
      location: 'Location',
      submitButton: 'Buy',
      invalidMessage: 'You must choose at least one ticket to continue.',
    },
    details: {
      title: 'Ticket Details',
      qrCodeTitle: 'Show this code to the staff',
      ticketInfo: {
        ticketName: 'Name',
        startDate: 'Start Date',
        endDate: 'End Date',
        location: 'Location',
      },
      userInfo: { title: 'User Information' },
    },
  },
  tickets: {
    viewMore: 'View more',
    ticketDes: 'Ticket Description',
    description: 'Description',
    termsAndConditions: 'Terms and Conditions',
  },
  userInformationBuyTicket: {
    title: 'User Information',
    enterField: 'Enter {{fieldName}}',
    plFirstName: 'Enter first name',
  },
  ticketConfirmation: {
    title: 'Payment Confirmation',
    notSold: '“{{title}}” is no longer sold.',
  },
  quorra: { confirmation: { subtotal: 'Subtotal' } },
});
