/*
 * Holds the Hindi sentences for the same failures, under the same keys as the English table. The
 * import is for the type alone and leaves nothing at run time.
 */
import type { en } from './en';

/**
 * The annotation makes the compiler report a key that is missing here or unknown to the English
 * table; it compares keys and value types, not wording, so an outdated translation goes unnoticed.
 * The test for the default texts looks for the word अनुरोध after switching to Hindi, so rewording
 * the server error message without it breaks that test.
 */
export const hi: typeof en = {
  error: {
    default_error: 'कुछ गलत हो गया। कृपया फिर से कोशिश करें',
    network_error: 'कृपया अपना इंटरनेट कनेक्शन जाँचें और फिर से कोशिश करें',
    please_retry: 'कृपया फिर से कोशिश करें',
    server_error: 'हम आपका अनुरोध पूरा नहीं कर सके। कृपया कुछ समय बाद फिर से कोशिश करें',
  },
  general_errors: {
    default_server_error: {
      title: 'कुछ गलत हो गया',
      message: 'हम आपका अनुरोध पूरा नहीं कर सके। कृपया कुछ समय बाद फिर से कोशिश करें',
    },
    polling_exhaust_error: {
      title: 'इसमें सामान्य से अधिक समय लग रहा है',
      message: 'हमें अभी तक जवाब नहीं मिला है। कृपया कुछ समय बाद फिर से कोशिश करें',
    },
  },
  error_code_messages: {
    lead_management: {
      discoverable_task_already_present: {
        title: 'टास्क पहले से मौजूद है',
        message: 'इस लीड का टास्क आस-पास के एजेंटों के लिए पहले से खुला है',
      },
      assigned_task_already_present: {
        title: 'टास्क पहले से सौंपा जा चुका है',
        message: 'इस लीड का टास्क पहले से किसी एजेंट को सौंपा गया है',
      },
      dao_error: {
        title: 'लीड सेव नहीं हुई',
        message: 'हम लीड सेव नहीं कर सके। कृपया कुछ समय बाद फिर से कोशिश करें',
      },
      bad_request: {
        title: 'जानकारी स्वीकार नहीं हुई',
        message: 'कृपया लीड की जानकारी जाँचें और फिर से कोशिश करें',
      },
    },
    turnmoss_forms: {
      invalid_agent_id: {
        title: 'फ़ॉर्म उपलब्ध नहीं है',
        message: 'यह फ़ॉर्म आपकी एजेंट आईडी के लिए उपलब्ध नहीं है',
      },
      distance_too_far: {
        title: 'आप दुकान से बहुत दूर हैं',
        message: 'कृपया दुकान पर जाकर फ़ॉर्म खोलें',
      },
    },
  },
};
