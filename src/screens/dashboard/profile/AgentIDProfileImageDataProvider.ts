import { postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import { askAgent } from '../../../device/askAgent';
import { CameraAndMediaDataStore } from '../../../device/media/CameraAndMediaDataStore';
import { showLongToast } from '../../../host/toast';
import { watchSession } from '../../../net/NetworkMiddleware';
import { checkUserPermission } from '../../../routing/checkUserPermission';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { Newest } from '../../../utils/Newest';
import { AgentIDDataProvider } from '../shared/agentId/AgentIDDataProvider';
import { AgentIDDataSource, type AgentImageStatus } from '../shared/agentId/AgentIDDataSource';
import { AgentIDUploadStatus } from '../shared/agentId/AgentIDUploadStatus';
import { AgentIdTexts } from '../shared/agentId/AgentIdTexts';

export interface ProfileImageView {
  updateStatus: (status: AgentImageStatus) => void;
  updateLoading: (isLoading: boolean) => void;
}

/** The signed-in agent's own photo: its state, and the way of a new one to the manager. */
export class AgentIDProfileImageDataProvider extends AgentIDDataProvider {
  private readonly requests = new Newest();

  constructor(private readonly view: ProfileImageView) {
    super();
  }

  async getAgentImageStatus(agentId: string): Promise<void> {
    // It may still be that of an agent who was signed in before.
    this.setAgentIDImageURL('');
    const isSameSession = watchSession();
    const isNewest = this.requests.begin();
    const result = await AgentIDDataSource.getAgentImageStatus(agentId);
    if (!isSameSession() || !isNewest()) return;
    this.view.updateStatus(result);
    this.setAgentIDImageURL(result.ImageUrl);
  }

  /** Only an agent without a photo may send one. */
  uploadImageAction(): void {
    if (
      this.getAgentIDForTaskStatus().agentIdStatus === AgentIDUploadStatus.NOT_UPLOAD &&
      checkUserPermission(AppConstants.USER_PERMISSIONS.AGENT_ID_PHOTO_UPLOAD_ACCESS)
    ) {
      this.openPicker();
    }
  }

  async uploadImage(path: string): Promise<void> {
    // The record is shared: later readers find the cropped picture too.
    const picked = CameraAndMediaDataStore.getInstance().getUploadedImageDetails();
    picked.path = path;
    const { type, fileName } = picked;
    try {
      await AgentIDDataSource.uploadDocuments({ uri: path, path, fileType: type, name: fileName, fileName });
      this.view.updateStatus({ status: AgentIDUploadStatus.PENDING_APPROVAL, ImageUrl: '' });
      this.tellSuccess();
    } catch {
      // The data source has shown the server's message.
    }
    this.view.updateLoading(false);
  }

  /** The success page leads to a new home screen: it must not take along what the agent has opened meanwhile. */
  private tellSuccess(): void {
    if (NavigationHelper.getTopRoute() === ROUTERS.ZubDashboard) {
      NavigationHelper.navigate(ROUTERS.AgentIDUploadYourPhotoSuccess);
    } else {
      showLongToast(AgentIdTexts.your_image_has_been_uploaded);
    }
  }

  private openPicker(): void {
    this.postPhotoEvent(AnalyticsEvents.AGENTID_CAMERA_ICON_CLICKED);
    NavigationHelper.navigate(ROUTERS.AgentIDPhotoPickerModal, {
      confirmUpload: (path: string) => this.confirmUpload(path),
    });
  }

  private confirmUpload(path: string): void {
    askAgent({
      heading: AgentIdTexts.are_you_sure,
      primaryMsg: AgentIdTexts.you_have_uploaded,
      primaryBtnTxt: AppConstants.BUTTON_CONFIRM,
      onPrimaryBtnClick: () => {
        this.postPhotoEvent(AnalyticsEvents.AGENTID_UPLOAD_CONFIRM);
        this.view.updateLoading(true);
        void this.uploadImage(path);
      },
      secondaryBtnTxt: AppConstants.RESELECT,
      onSecondaryBtnClick: () => {
        this.postPhotoEvent(AnalyticsEvents.AGENTID_RE_UPLOAD_CLICKED);
        this.openPicker();
      },
    });
  }

  private postPhotoEvent(eventType: string): void {
    const { agentId } = this.getAgentIDForTaskStatus();
    postBulkEvent(eventType, { agentId });
  }
}
