/*
 * Holds the data and the actions of the card-machine setup page: it loads the terminals of the
 * current task's store, checks a demo transaction for one terminal, and leaves the flow with an
 * analytics event. Answers are read into typed lists and put into one ViewState that the page
 * observes. Requests go through the inherited `ask`; when it yields no answer, the state stays as
 * it was. The list has to be loaded before a verification can show an outcome, since outcomes are
 * written into it.
 */
import { postBulkEvent } from '../../../analytics/postEvent';
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import { TasksDataStore } from '../../../features/tasks/shared/TasksDataStore';
import { showErrorModal } from '../../../routing/showErrorModal';
import { wayOut } from '../../../routing/wayOut';
import type { UnknownRecord } from '../../../utils/object';
import { readList, readText } from '../../../utils/read';
import { ViewState } from '../../../utils/ViewState';
import { beginFlowSession } from '../../shared/flowSession';
import { SmartDeviceBaseDataProvider } from '../../shared/SmartDeviceBaseDataProvider';
import { PosSetUpDataSource } from './PosSetUpNetworkHepler';
import { PosSetupTexts } from './PosSetupTexts';

const POS_DONE_TASK = 'POS_DONE_TASK';

export interface PosContact {
  phone: string;
  email: string;
}

export interface PosTerminal {
  zqTerminalId: string;
  providerId: string;
  /** What its field holds at first. */
  transactId: string;
  /**
   * Not read from the answer: it starts as false with each loaded list and turns true only through
   * verifyTransaction.
   */
  transactionVerified: boolean;
  transactionErr?: string;
}

export interface PosListData {
  merchantId: string;
  storeId: string;
  zqContact: PosContact;
  providerContact: PosContact;
  terminals: PosTerminal[];
}

const readContact = (contact: unknown): PosContact => ({
  phone: readText(contact, 'phone'),
  email: readText(contact, 'email'),
});

const readListData = (data: UnknownRecord): PosListData => ({
  merchantId: readText(data, 'merchantId'),
  storeId: readText(data, 'storeId'),
  zqContact: readContact(data.zqContact),
  providerContact: readContact(data.providerContact),
  terminals: readList(data, 'terminals').map((terminal) => ({
    zqTerminalId: readText(terminal, 'zqTerminalId'),
    providerId: readText(terminal, 'providerId'),
    transactId: readText(terminal, 'transactId'),
    transactionVerified: false,
  })),
});

export class POSSetupProviderImpl extends SmartDeviceBaseDataProvider {
  /** The store whose task this is; none for a task that a push has opened. */
  readonly entity = TasksDataStore.getInstance().getTasksEntity()?.entityMeta;
  readonly state = new ViewState<{ isLoading: boolean; list?: PosListData }>({ isLoading: true });

  readonly fecthPosList = async (): Promise<void> => {
    beginFlowSession(this.life);
    if (!this.entity) return;
    const { merchantId = '', storeId = '' } = this.entity;
    const answer = await this.ask(PosSetUpDataSource.getDemoableTerminalList(merchantId, storeId));
    if (!answer) return;
    // A refusal also ends the loading, but leaves no list, so the page shows just its bar beneath
    // the error modal.
    this.state.update({ isLoading: false, list: answer.success ? readListData(answer.data) : undefined });
    if (!answer.success) showErrorModal(this.life, { body: answer.errorMsg });
  };

  /**
   * Tests the digits locally first, so input that the pattern refuses costs no request and puts
   * the hint on that terminal as its error. The caller gets no result: the outcome reaches the
   * page through `change`.
   */
  readonly verifyTransaction = async (terminalId: string, last4Digit: string): Promise<void> => {
    if (!AppConstants.LAST_4_DIGIT_TRANS_REGEX.test(last4Digit))
      return this.change(terminalId, { transactionErr: PosSetupTexts.Enter_TXNID_RRN_UTR });
    const answer = await this.ask(
      PosSetUpDataSource.verifyDemoTransaction(this.entity?.merchantId ?? '', terminalId, { last4Digit }),
    );
    if (answer)
      this.change(
        terminalId,
        answer.success ? { transactionVerified: true } : { transactionErr: answer.errorMsg },
      );
  };

  /**
   * The event is posted only when wayOut reports success, so a press that doesn't lead out isn't
   * counted. `||` replaces empty ids as well as missing ones with the literal words.
   */
  readonly doneTask = (): void => {
    if (!wayOut(this.life, ROUTERS.TaskSteps)) return;
    postBulkEvent(POS_DONE_TASK, {
      MID: this.entity?.merchantId || 'merchantId',
      SID: this.entity?.storeId || 'storeId',
    });
  };

  /**
   * Replaces the list, its array and the matching terminal by copies; the other terminals keep
   * their objects. The list is read at the time of the call, after the request has been awaited,
   * so two overlapping verifications don't undo each other's result. An unknown id changes no
   * terminal.
   */
  private change(terminalId: string, change: Partial<PosTerminal>): void {
    const { list } = this.state.value;
    if (!list) return;
    const terminals = list.terminals.map((terminal) =>
      terminal.zqTerminalId === terminalId ? { ...terminal, ...change } : terminal,
    );
    this.state.update({ list: { ...list, terminals } });
  }
}
