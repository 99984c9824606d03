/*
 * Turns an error code into the title, message and extras a screen shows. The saved settings are
 * asked first, under a key that may carry the module's name; an entry found there is translated
 * and returned. Without one, the result comes from the caller's message and config, or is blank if
 * the caller turned defaults off. Each path puts the caller's code on the result, so a screen can
 * still tell failures apart when the texts are blank.
 */
import { CommonConstants } from '../constants/CommonConstants';
import { isRecord, ownEntry } from '../utils/object';
import { CommonLanguageTranslator } from './CommonLanguageTranslator';
import { DevConsole } from './DevConsole';
import { EMPTY_ERROR_OBJECT, type ErrorDisplay } from './ErrorDisplay';
import { getDefaultErrorObject } from './getDefaultErrorObject';
import { getSavedErrorConfig } from './getSavedErrorConfig';

/**
 * Settings entries are untyped, so a field that is missing or not a string goes to the translator
 * as an empty key instead of as a foreign value.
 */
const translated = (key: unknown): string =>
  CommonLanguageTranslator.translate(typeof key === 'string' ? key : '');

/**
 * The parts travel as one array, because the second argument of log is taken by the error level.
 */
const logError = (...parts: unknown[]): void =>
  DevConsole.getInstance().log(parts, CommonConstants.DEV_CONSOLE_ERROR);

/** How the failure of one module's request shows, by the backend's error code. Never rejects. */
export const errorCodeObjectHandler = async (
  code: string,
  message?: string,
  moduleName?: string,
  useDefault = true,
  serverConfig?: Partial<ErrorDisplay>,
): Promise<ErrorDisplay> => {
  // The await sits inside the try, so a rejected settings read ends in the catch below, as does a
  // throw during translation or while the defaults are built.
  try {
    const mapping = await getSavedErrorConfig();
    // With moduleName 'KYC' and code 'INVALID_KYC' the key is 'KYC_INVALID_KYC'. The bare code is
    // not tried afterwards, so a module needs its own entry. An empty or absent moduleName uses
    // the bare code.
    const key = moduleName ? `${moduleName}_${code}` : code;
    const entry = ownEntry(mapping, key);
    if (isRecord(entry)) {
      // Once an entry is found, message, useDefault and serverConfig have no say. Fields absent
      // from the entry are not filled in from them.
      return {
        title: translated(entry.title),
        message: translated(entry.message),
        code,
        image: entry.image,
        src: entry.src,
        navKey: entry.navKey,
        buttonCta: translated(entry.buttonCta),
        recourseInfo: translated(entry.recourseInfo),
      };
    }
    logError('======ErrorCode Mapping not Found======>', code, moduleName);
    // The spread makes a fresh object, which keeps the shared EMPTY_ERROR_OBJECT unchanged, and
    // code is written last so that it stays the caller's.
    return { ...(useDefault ? getDefaultErrorObject(message, serverConfig) : EMPTY_ERROR_OBJECT), code };
  } catch (error) {
    logError('======Unknown Exception errorCodeObjectHandler======>', error);
    // Blank texts are used here even when useDefault is true: building the defaults calls the
    // translator, which may be what has just thrown.
    return { ...EMPTY_ERROR_OBJECT, code };
  }
};
