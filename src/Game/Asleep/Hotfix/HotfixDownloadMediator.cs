namespace Game.Asleep.Hotfix;

/// <summary>Asks the player before hot fixes are downloaded, and lets the boot go on in any case.</summary>
public sealed class HotfixDownloadMediator : DynamicModuleMediator<HotfixDownloadView>
{
    protected override string ViewPrefabPath => "Views/HotfixDownloadView";

    protected override ViewObject? ViewParent => LoadingScene._instance.OrNone()?.go_loading.Parent;

    public override string GetModuleName() => "hotfixdownloadmediator";

    protected override void HandlerViewEvent(string msgName, object? args) => throw new NotImplementedException();

    [Hears(ApplicationFacade.SERVER_TIME_LOADED)]
    private void Leave() => ReleaseView();

    [Hears(ApplicationConstants.HOTFIX_CONFIG_DOWNLOAD_FINISHED)]
    private void Offer(List<ConfigCell> cells)
    {
        if (cells.Count == 0)
        {
            GoOn();
            return;
        }

        string question = FormattableString.Invariant($"test_down load files {HotfixHelper.CalculateAllConfigSizeMB(cells):f2} MB ");
        new ConfirmationVO(question, null, ConfirmationVO.BUTTON_OK_CANCEL, yes =>
        {
            if (yes && View is { } view)
                view.HotfixConfigHandler(cells);
            else
                GoOn();
        }).ShowConfirmView();
    }

    private void GoOn() => SendNotification(ApplicationFacade.SERVER_TIME_LOADED);
}
