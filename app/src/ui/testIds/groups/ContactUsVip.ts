export const ContactUsVip = {
  header: 'header',
  subHeader: 'sub-header',
  rmName: 'rm-name',
  rmNumber: 'rm-number',
  rmEmail: 'rm-email',
  availabilityMessage: 'message',
} as const;
