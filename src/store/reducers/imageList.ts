import { ACTION_TYPE } from '../ACTION_TYPE';
import { createSliceReducer } from '../createSliceReducer';

export interface ImageGroup {
  headerName?: string;
  /** Of all its documents; the one group of QR photos has none. */
  type?: string;
  images: unknown[];
}

interface ImageListState {
  branding: ImageGroup[];
  qr: ImageGroup[];
  idProof: ImageGroup[];
  businessProof: ImageGroup[];
}

const { UPLOAD } = ACTION_TYPE;

const initialState: ImageListState = { branding: [], qr: [], idProof: [], businessProof: [] };

/** The current merchant's document images, grouped for display. */
export const uploadReducer = createSliceReducer(initialState, {
  [UPLOAD.UPDATE_BRANDING_IMAGES_LIST]: ({ brandingList }: { brandingList?: ImageGroup[] }) => ({
    branding: brandingList ?? [],
  }),
  [UPLOAD.UPDATE_BRANDING_QR_IMAGES_LIST]: (payload: { qrList?: unknown[]; headerName?: string }) => ({
    qr: payload.qrList?.length ? [{ headerName: payload.headerName, images: payload.qrList }] : [],
  }),
  [UPLOAD.UPDATE_ID_PROOF_IMAGES_LIST]: ({ idProofList }: { idProofList?: ImageGroup[] }) => ({
    idProof: idProofList ?? [],
  }),
  [UPLOAD.UPDATE_BUSINESS_PROOF_IMAGES_LIST]: ({
    businessProofList,
  }: {
    businessProofList?: ImageGroup[];
  }) => ({
    businessProof: businessProofList ?? [],
  }),
  [UPLOAD.RESET_IMAGES_INIT_STATE]: () => initialState,
  [ACTION_TYPE.CLEAR_MERCHANT_DETAILS]: () => initialState,
});
