/*
 * Fetches HTML for the scene and decides what back and close do. The scene calls fetchContent when
 * a path and a method are given; the result goes to the view's setters, and a failure shows a
 * toast and steps back. Page and props are read through refs, so one provider keeps working across
 * renders.
 */
import type { RefObject } from 'react';
import type { WebPageHandle } from '../../../components/web/WebPage';
import { AppConstants } from '../../../constants/AppConstants';
import { askAgent } from '../../../device/askAgent';
import { ErrorCodeKeys, getConfigErrorCodeMessage } from '../../../errors/errorHandler';
import { dismissKeyboard } from '../../../host/keyboard';
import { showShortToast } from '../../../host/toast';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { readText } from '../../../utils/read';
import { getWebviewContent } from './getWebviewContent';
import type { WebViewSceneProps } from './WebViewScene';

interface SceneView {
  setHtml: (html: string) => void;
  setFetching: (isFetching: boolean) => void;
}

/**
 * Both are needed. With only one of them nothing is fetched and the scene shows its page at once.
 */
export const hasFetchedContent = ({ networkPath, method }: WebViewSceneProps): boolean =>
  Boolean(networkPath && method);

/** Fetches the page's HTML where it has no address, and leaves the page step by step. */
export class WebViewSceneDataProvider {
  constructor(
    private readonly page: RefObject<WebPageHandle | null>,
    /** Of the latest render. */
    private readonly props: RefObject<WebViewSceneProps>,
    private readonly view: SceneView,
    private readonly life: ScreenLife,
  ) {}

  async fetchContent(): Promise<void> {
    const { networkPath = '', method = '', params, pathParams } = this.props.current;
    this.view.setFetching(true);
    try {
      // The whole props go along as a record, since params and pathParams hold only names whose
      // values are looked up there.
      const result = await getWebviewContent(networkPath, method, params, pathParams, {
        ...this.props.current,
      });
      const html = readText(result, 'data.data.htmlContent');
      if (html) {
        this.view.setHtml(html);
      } else {
        this.showErrorToast();
      }
    } catch (reason) {
      this.showErrorToast(reason);
    }
    // Runs after success and failure alike. The HTML is set before it, so the page does not mount
    // without its content.
    this.view.setFetching(false);
  }

  /** In the page's own history first. */
  stepBack(): void {
    const page = this.page.current;
    // During the fetch no page is mounted, so back goes straight to the opener's handler.
    if (page?.canGoBack) {
      page.goBack();
    } else {
      this.props.current.goBackHandler?.();
    }
  }

  close(): void {
    const { goBackHandler, showExitPrompt } = this.props.current;
    if (!goBackHandler) {
      return;
    }
    const leave = () => {
      // The cache is cleared before the handler runs, while the page is still mounted to take the
      // order.
      this.page.current?.clearCache(true);
      goBackHandler();
    };
    if (!showExitPrompt) {
      leave();
      return;
    }
    const { HEADER, TEXT, OK, CANCEL } = AppConstants.CLOSE_BUTTON;
    askAgent({
      heading: HEADER,
      primaryMsg: TEXT,
      primaryBtnTxt: OK,
      onPrimaryBtnClick: leave,
      secondaryBtnTxt: CANCEL,
    });
  }

  finish(): void {
    dismissKeyboard();
  }

  /** The step back takes the screen on top, so it waits until that is this one. */
  private showErrorToast(reason?: unknown): void {
    // Only a non-empty string is shown as it is. An Error or no reason at all gives the configured
    // message.
    const text = typeof reason === 'string' && reason ? reason : undefined;
    this.life.whenOnTop(() => {
      showShortToast(text ?? getConfigErrorCodeMessage(ErrorCodeKeys.INTERNAL_ERROR) ?? '');
      this.stepBack();
    });
  }
}
