export const PanDetails = {
  panDetailsFieldName: 'pan-details-field-name',
  panDetailsFieldPanNumber: 'pan-details-field-pan-number',
  panDetailsFieldDOB: 'pan-details-field-DOB',
  panDetailsFieldFathersName: 'pan-details-field-fathers-name',
  panDetailsEmailField: 'pan-details-email-field',
  panDetailsErrorName: 'pan-details-error-name',
  panDetailsErrorPanNumber: 'pan-details-error-pan-number',
  panDetailsErrorDOB: 'pan-details-error-DOB',
  panDetailsErrorFathersName: 'pan-details-error-fathers-name',
  panDetailsErrorEmailField: 'pan-details-error-email-field',
  panDetailsButtonCancel: 'pan-details-button-cancel',
  panDetailsButtonSubmit: 'pan-details-button-submit',
} as const;
