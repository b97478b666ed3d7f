namespace Game.Guild.Crests;

/// <summary>Opens the crest editor once its art is there, and saves what the leader has designed.</summary>
[StartupMediator(75, ApplicationFacade.MODULE_GUILD_EDIT_CREST)]
public sealed class GuildEditCrestMediator(GuildEditCrestView view) : GuildModuleMediator("GuildEditCrestMediator", view)
{
    private GuildVO? vo;

    /// <summary>The editor waits for the download that is running.</summary>
    public static bool bBeginDownloadOTA { get; set; }

    /// <summary>The guild has just been founded and has no crest of its own yet.</summary>
    public static bool bFirstTimeEditCrest { get; set; }

    public override string GetModuleName() => ApplicationFacade.MODULE_GUILD_EDIT_CREST;

    public override void OnRegister()
    {
        view.actionHandler = this;
        bBeginDownloadOTA = bFirstTimeEditCrest = false;
    }

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        switch (actionName)
        {
            case GuildEditCrestView.AC_SAVE_BTN_CLICKED:
                Save();
                break;
            case GuildEditCrestView.AC_CHEER_BG_CLICKED:
                view.cheer.SetActive(false);
                guildProxy?.editCrest(view.cheer.mCrest.Setting, failed: view.FillLists);
                AssetPool.Instance.Release(AssetPoolId.SMALL_CREST);
                break;
            case GuildEditCrestView.AC_CLOSE_BTN_CLICKED:
                Close();
                break;
        }
    }

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("Bg/bg_deck");
        MainContainer.HideSideBar();
        view.ResetCrest();
    }

    [Hears(ApplicationFacade.NOTIFICATION_GET_GUILD_VALUE)]
    private void TakeGuild(GuildVO? guild) => vo = guild;

    [Hears(ApplicationFacade.NOTIFICATION_OPEN_EDIT_CREST)]
    private void Open(GuildVO? guild)
    {
        vo = guild;
        Open();
    }

    [Hears(ApplicationFacade.INGAME_OTA_COMPLETE_OK)]
    private void OpenWithArt()
    {
        if (bBeginDownloadOTA)
            Open();
    }

    [Hears(ApplicationFacade.NOTIFICAITON_LEAVE_GUILD_SUCCESS)]
    private void LeaveGuild()
    {
        if (isActive)
            Pop();
    }

    [Hears(ApplicationFacade.JUMP_GUILD)]
    private void GoToGuild() => SendNotification(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.JUMP_GUILD);

    private void Open()
    {
        Push();
        bBeginDownloadOTA = false;
        view.SetContent(vo, bFirstTimeEditCrest);
    }

    private void Save()
    {
        bFirstTimeEditCrest = false;
        if (!view.crestItem.IsPremium() || GuildEditCrestView.HasCrestItem)
        {
            view.ShowCheer();
            return;
        }

        new UseItemConfirmationVO("", UseItemConfirmationVO.crestItemID, 1, bItemCanUse: false, Answered, UseItemType.NormalType)
        {
            // It is bought with the crest, so the prompt has to check its price.
            ignoreHave = true,
        }.Ask();

        void Answered(bool agreed)
        {
            if (agreed)
                view.ShowCheer();
        }
    }

    private void Close()
    {
        // A new guild keeps the crest that it was shown.
        if (bFirstTimeEditCrest && !view.crestItem.IsPremium())
            guildProxy?.editCrest(view.crestItem.Setting);
        view.ClearAllList();
        Pop();
        bFirstTimeEditCrest = false;
        guildProxy?.getGuild(clearModule: false);
        AssetPool.Instance.Release(AssetPoolId.SMALL_CREST);
    }
}
