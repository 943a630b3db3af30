/*
 * Defines the events of the KYC journey, from opening the tab through choosing and uploading
 * documents to the success and failure popups. The entries consist of a label alone.
 */
import { eventsOf } from '../eventKinds';
import { TaxonomyJourneys } from '../journeys';

const event = eventsOf(TaxonomyJourneys.KYC);

/**
 * No entry passes a slots function, so none of them picks fields such as the document type or
 * failure reason out of params. Reporting one would take a builder as the second argument.
 */
export const KycEvents = {
  T_KYC_JOURNEY_INITIATOR: event('kyc_journey_init'),
  T_KYC_VERIFICATION_TAB_CLICKED: event('kyc_details_tab_more_menu_click'),
  T_KYC_VERIFICATION_PROVIDE_DOCUMENTS_CLICKED: event('kyc_provide_documents_click'),
  T_KYC_VERIFICATION_REVISE_DOCUMENTS_CLICKED: event('kyc_revise_documents_click'),
  T_KYC_UPLOAD_SELECT_DOC_TYPE: event('kyc_select_document_type'),
  T_KYC_UPLOAD_FILE_CLICKED: event('kyc_upload_file'),
  T_KYC_UPLOAD_SIDE_1_SELECTED: event('kyc_side_1_select'),
  T_KYC_UPLOAD_SIDE_2_SELECTED: event('kyc_side_2_select'),
  T_KYC_UPLOAD_SUBMIT_CLICKED: event('kyc_submit_click'),
  T_KYC_UPLOAD_SUCCESS_POPUP_SHOWN: event('kyc_document_upload_success_popup'),
  T_KYC_UPLOAD_SUCCESS_POPUP_CLOSE_CLICKED: event('kyc_upload_success_cross_click'),
  T_KYC_UPLOAD_SUCCESS_POPUP_OK_CLICKED: event('kyc_upload_success_ok_click'),
  T_KYC_UPLOAD_FAILURE_POPUP_SHOWN: event('kyc_document_upload_failure_popup'),
  T_KYC_UPLOAD_FAILURE_POPUP_TRY_AGAIN_CLICKED: event('kyc_upload_failure_try_again_click'),
  T_KYC_UPLOAD_FAILURE_POPUP_CLOSE_CLICKED: event('kyc_upload_failure_try_again_click'),
};
