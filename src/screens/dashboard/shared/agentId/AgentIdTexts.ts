/*
 * Holds the wording around the ID photo and the digital card, together with the address of the
 * placeholder portrait. That address is worked out once, when the module loads, so `imageUrl` has
 * to be able to answer by then.
 */
import { imageUrl } from '../../../../constants/deploymentSettings';

/**
 * Freezing reaches one level only, hence the second freeze around `titles`; another nested object
 * would need its own. Spaces at the end of a label and the line break in `ShowYourID` are part of
 * the text, so trimming them changes what is shown.
 */
export const AgentIdTexts = Object.freeze({
  showID: 'SHOW ID',
  upload_your_picture:
    'Upload your photo for generating your digital ID card which will be used for performing tasks',
  picture_submitted_successfully:
    'Picture submitted successfully, will be reflected once approved by your manager.',
  picture_rejected: 'Picture rejected by your manager please re-upload your own picture.',
  are_you_sure: 'Are you sure?',
  you_have_uploaded: 'You have uploaded your own image? Please re-select if not, or continue.',
  certified_partner: 'Certified Partner',
  Organization: 'Organization  : ',
  valid_for_the_date: 'Valid for the date : ',
  titles: Object.freeze({ digital_id_card: 'Digital ID card' }),
  under_verification: 'Under Verification',
  your_image_has_been_uploaded:
    'Your image has been uploaded successfully, it’ll start reflecting once approved by your leader!',
  got_it: 'GOT IT!',
  id_card_photo: 'ID card photo',
  this_picture_will_be_show: 'This picture will be shown in your digital ID card as a proof',
  dos_and_donts: 'Do’s and Dont’s',
  take_photo: 'TAKE PHOTO',
  open_gallery: 'OPEN GALLERY',
  conditions: 'Condition:  ',
  cardConditions:
    'This digital ID is issued for the purpose of identifying the named individual who is an external service provider for Zorvane.',
  ShowYourID: 'Show your ID card to the merchant \nto gain their trust',
  Note: 'Note: ',
  placeholderProfileImg: imageUrl('/images/zub/agent-id/300/300/portrait.png'),
});
