namespace Game.Assets.Downloads;

/// <summary>Covers the screen while art is fetched that the game can't go on without: at start-up, or before a reply is shown.</summary>
[StartupMediator(50, ApplicationFacade.MODULE_DOWNLOAD_OTA_RESOURCE)]
public sealed class OTADownloadingMediator(OTADownloadingView otaView) : GameModuleMediator(NAME, otaView)
{
    public const string NAME = "OTADownloadingMediator";

    private static OTADownloadingView? downloading;

    /// <summary>
    /// From the arrival of a list until its last bundle; replies that need art wait for it. A restart ends it with the view.
    /// </summary>
    public static bool IsDownloading => downloading.IsAlive();

    public override string GetModuleName() => ApplicationFacade.MODULE_DOWNLOAD_OTA_RESOURCE;

    public override void OnRegister()
    {
        base.OnRegister();
        otaView.actionHandler = this;
        DServerConnection.artBundles = new ArtBundles();
    }

    public override void OnModuleSwitchedIn()
    {
        if (!IsDownloading)
        {
            Pop();
            return;
        }

        MainContainer.HideSideBar();
        MainContainer.SetBackground("Bg/bg_ota");
        SoundHelper.PlayBG(SoundName.BG_LOADING);
    }

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        switch (actionName)
        {
            case OTADownloadingView.AC_LAUNCH_OTA_CLOSE:
                downloading = null;
                // Below another screen it waits until it comes to the top again.
                if (isPeek)
                    Pop();
                SendNotification(ApplicationFacade.PRE_CHECK_OTA_RESOURCE_OK);
                break;

            case OTADownloadingView.AC_INGAME_OTA_COMPLETE:
                downloading = null;
                SendNotification(ApplicationFacade.INGAME_OTA_COMPLETE_OK);
                break;

            // By now whoever waited for the art has opened its screen, if it has one.
            case OTADownloadingView.AC_INGAME_OTA_LEFT when isPeek && !IsDownloading:
                Pop();
                break;
        }
    }

    [Hears(ApplicationFacade.GAME_DOWNLOAD_LAUNCH_OTA_RESOURCE)]
    private void BeginAtStart(List<OTABundleVO> missing) => Begin(missing, OTADownloadingView.AtStart);

    [Hears(ApplicationFacade.GAME_DOWNLOAD_INGAME_OTA_RESOURCE)]
    private void BeginInPlay(List<OTABundleVO> missing) => Begin(missing, OTADownloadingView.InPlay);

    private void Begin(List<OTABundleVO> missing, int mode)
    {
        downloading = otaView;
        Push();
        otaView.SetContent(missing, mode);
    }
}
