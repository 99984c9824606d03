export interface DocumentOption {
  title: string;
  key: string;
}

export const KYC_DOCUMENT_LIST: DocumentOption[] = [
  { title: 'Certificate of Incorporation', key: 'COI' },
  { title: 'Partnership Deep/Trust Deep', key: 'PARTNERSHIP_DEED' },
  { title: 'Shop Establishment Act Certificate', key: 'SEA_CERTIFICATE' },
  { title: 'Udyam Aadhar Certificate', key: 'UA_CERTIFICATE' },
  { title: 'VAT/TIN Certificate', key: 'VAT_CERTIFICATE' },
  { title: 'Trade License', key: 'TRADE_LICENSE' },
  { title: 'Municipal Corporation Department Certificate', key: 'MCD_CERTIFICATE' },
  { title: 'Food License', key: 'FOOD_LICENSE' },
  { title: 'Central Sales Tax', key: 'CST_CERTIFICATE' },
  { title: 'Property Tax Receipt', key: 'PROPERTY_TAX_RECEIPT' },
  { title: 'Municipal Khata Copy', key: 'MUNICIPAL_KHATA_COPY' },
  { title: 'Importer & Exporter Certificate', key: 'IE_CERTIFICATE' },
  { title: 'Certificate of LLP', key: 'LLP_CERTIFICATE' },
  { title: 'Municipal Corporation Tax Certificate', key: 'MUNICIPAL_CORPORATION_TAX_CERTIFICATE' },
  { title: 'Bank Proof', key: 'BANK_PROOF' },
];

/** Offered to a merchant who has not consented to PAN. */
export const KYC_DOCUMENT_LIST_FORM60: DocumentOption[] = [
  ...KYC_DOCUMENT_LIST.filter(({ key }) => key !== 'UA_CERTIFICATE'),
  { title: 'Driving Licence', key: 'DRIVING_LICENCE' },
  { title: 'Voter ID Card', key: 'VOTER_ID' },
];

export const POB_SKIP_GST_DOCUMENT_LIST: DocumentOption[] = [
  { title: 'Certificate of Incorporation', key: 'COI' },
  { title: 'Shop Establishment Act Certificate', key: 'SEA_CERTIFICATE' },
  { title: 'Food License', key: 'FOOD_LICENSE' },
  { title: 'Importer & Exporter Certificate', key: 'IE_CERTIFICATE' },
  { title: 'Certificate of LLP', key: 'LLP_CERTIFICATE' },
  { title: 'Certificate of BRN the State of Rajasthan', key: 'BRN_CERTIFICATE_OF_THE_STATE_OF_RAJASTHAN' },
  { title: 'Liquor License', key: 'LIQUOR_LICENSE' },
  { title: 'Medical License', key: 'DIAGNOSTIC_LICENSE' },
  { title: 'Trade License', key: 'TRADE_LICENSE' },
  { title: 'School License/ Certificate UDISE', key: 'EDUCATION_LICENSE' },
  { title: 'Meteorological License', key: 'METEOROLOGICAL_LICENSE' },
  { title: 'Professional License (CA, Lawyer, Doctor etc.)', key: 'PROFESSIONAL_LICENSE' },
];

export const POB_DOCUMENT_LIST: DocumentOption[] = [
  { title: 'GST Certificate', key: 'GST_CERTIFICATE' },
  ...POB_SKIP_GST_DOCUMENT_LIST,
];
