namespace Game.App.Boot;

// What may have to be asked of the player between the game data and the home screen.
public partial class ApplicationProxy
{
    private const float RealmSelectionDepth = -400;

    /// <summary>Fetches the art that the first screens need and that isn't here yet; then the boot goes on.</summary>
    public void CheckOTAResource()
    {
        var missing = ArtBundles.FindMissingAtStart();
        SendNotification(ApplicationFacade.PRE_CHECK_OTA_RESOURCE_START, missing.Count);
        if (missing.Count > 0)
            SendNotification(ApplicationFacade.GAME_DOWNLOAD_LAUNCH_OTA_RESOURCE, missing);
        else
            SendNotification(ApplicationFacade.PRE_CHECK_OTA_RESOURCE_OK);
    }

    private void GoOnAfterGameData()
    {
        if (!NeedShowTOS() && !NeedShowForceServerMigration() && !NeedShowServerMigration())
            SendNotification(ApplicationFacade.PRE_GDS_STRING_OK);
    }

    private bool NeedShowTOS()
    {
        if (signUserVO is not { showTOS: true } || !LoadingScene.IsInLoadingScreen)
            return false;
        MainContainer.instance?.ShowToSView();
        return true;
    }

    /// <summary>Realms merge, and the player's data has to move.</summary>
    private bool NeedShowForceServerMigration()
    {
        if (signUserVO?.track is not { tarWorldId: > 0, selectPlayers: { Count: > 0 } candidates } track || !LoadingScene.IsInLoadingScreen)
            return false;
        MainContainer.instance?.ShowForceServerMigration(track.tarWorldId, _ =>
        {
            ForgetMail(track);
            if (candidates.Count == 1)
            {
                ForceTransToNewWorld(candidates[0].world);
                return;
            }

            MainContainer.ignoreConnecting = false;
            LoadingScene.SetActive(false);
            SendNotification(ApplicationFacade.MODULE_SERVER_MIGRATION, track);
        });
        return true;
    }

    private bool NeedShowServerMigration()
    {
        if (signUserVO?.track is not { } track || !LoadingScene.IsInLoadingScreen)
            return false;
        if (track.tarWorldId > 0)
        {
            MainContainer.instance?.ShowServerMigration(track.tarWorldId, yes =>
            {
                if (!yes)
                {
                    SendNotification(ApplicationFacade.PRE_GDS_STRING_OK);
                    return;
                }

                ForgetMail(track);
                TransToNewWorld();
            });
            return true;
        }

        if (track.toSelectWorld <= 0)
            return false;
        getOnlineServers(LetPlayerChooseRealm, StartAnew);
        return true;
    }

    /// <summary>Letters of an earlier stay in that realm are gone on the server.</summary>
    private static void ForgetMail(TrackVO track) => InboxProxy.ClearCache(Utils.IntToString(track.tarWorldId), ApplicationVO.uid ?? "");

    private void LetPlayerChooseRealm(RealmsInfosVO realms)
    {
        if (MainContainer.instance?.AddView("Views/RealmSelection") is { } selection)
        {
            selection.LocalPosition = selection.LocalPosition with { Z = RealmSelectionDepth };
            selection.Get<RealmSelectionManager>()!.SetContent(realms);
        }
        else
        {
            SendNotification(ApplicationFacade.PRE_GDS_STRING_OK);
        }
    }
}
