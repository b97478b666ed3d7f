namespace Game.GuildWar.Bases;

/// <summary>Brings the replies about the base, the side buttons and the lesson's questions to its map.</summary>
[OnDemandMediator("Views/GvGBaseView")]
public sealed class GvGBaseMediator(GvGBaseView view) : ModuleMediator("GvGBaseMediator", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_GVG_BASE;

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground();
        SoundHelper.PlayBG(SoundName.BG_GVG_MAINBASE);
        SendNotification(ApplicationFacade.SHOW_SIDE_TOOL_BAR, "gvgBase");
        view.UpdateMovingBuildings();
        view.MakeUpForFailedSave();
    }

    public override void OnModuleSwitchedOut()
    {
        if (!isPeek)
            view.DropPanel.Clear();
        SoundHelper.PlayDefaultBG();
    }

    /// <summary>Others donate and take posts too.</summary>
    protected override Change LoadsAgainAfter => Change.Time | Change.Offer;

    /// <summary>A war may have ended. Each day has a limit of its own for the player's gold.</summary>
    protected override void LoadAgain()
    {
        GvGProxy.Instance?.LookAtBase(view.TopBarPanel.SetContent);
        view.DropPanel.Find<GvGDonateView>()?.LoadAgain();
        view.DropPanel.Find<GvGBuildingInfo>()?.LoadAgain();
        view.DropPanel.Find<GvGEditMembers>()?.LoadAgain();
    }

    [Hears(ApplicationFacade.MODULE_GVG_BASE)]
    private void Open(GvGEnterBaseVO data)
    {
        if (!isActive)
            Push();
        view.SetContent(data);
        if (TutorialState.IsFirstStageOver)
            SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_gvgBase");
    }

    [Hears(ApplicationFacade.GAME_TICK)]
    private void CountDown() => view.TopBarPanel.handleLeftTimeTick();

    [Hears(ApplicationFacade.GVG_BASE_HELP)]
    private void ShowHelp() => SendNotification(ApplicationFacade.MODULE_FEATURE_HELP, HelpPages.HELP_TYPE.GVG_BASE);

    [Hears(ApplicationFacade.MODULE_GVG_BASE_MOVE)]
    private void StartMove()
    {
        SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_gvg_base_move");
        view.StartMove();
    }

    [Hears(ApplicationFacade.MODULE_GVG_BASE_MOVE_SAVE)]
    private void SaveMove() => view.SaveMove();

    [Hears(ApplicationFacade.MODULE_GVG_BASE_MOVE_CANCEL)]
    private void CancelMove() => view.CancelMove();

    [Hears(ApplicationFacade.MODULE_GVG_BASE_BACK)]
    private void Leave()
    {
        if (view.HasUnsavedMoves)
            ConfirmationExtension.GetConfirmationVO("gvg2.move.leave").SetOkClickHandler(() => Pop()).ShowConfirmView();
        else
            Pop();
    }

    [Hears(ApplicationFacade.MODULE_GVG_BASE_SHOW_INDICATOR)]
    private void ShowIndicator()
    {
        if (isActive)
            view.SetShowBuildingIndicator(true);
    }

    [Hears(ApplicationFacade.MODULE_GVG_BASE_HIDE_INDICATOR)]
    private void HideIndicator()
    {
        if (isActive)
            view.SetShowBuildingIndicator(false);
    }

    [Hears(ApplicationFacade.MODULE_GVG_BASE_UPGRADE)]
    private void ShowUpgrade(GvGEnterBuildingUpgradeVO upgrade) => view.ShowDropDownView(view.mGvGBaseUpgradePrefab, upgrade);

    [Hears(ApplicationFacade.MODULE_GVG_DONATE)]
    private void ShowDonation(GvGEnterDonate donation)
    {
        if (view.DropPanel.Find<GvGDonateView>() != null)
            TakeDonation(donation);
        else
            view.ShowDropDownView(view.mGvGDonatePrefab, donation);
    }

    [Hears(ApplicationFacade.MODULE_GVG_BUILDINFO)]
    private void ShowBuilding(GvGBuildingDetail building)
    {
        view.DropPanel.Find<GvGBuildingInfo>()?.SetContent(building);
        view.ShowDropDownView(view.mGvGBuildingInfoPrefab, building);
    }

    [Hears(ApplicationFacade.GVG_DONATE_REPLY)]
    private void TakeDonation(GvGEnterDonate donation)
    {
        view.DropPanel.Find<GvGDonateView>()?.SetContent(donation);
        view.DropPanel.Find<GvGBaseUpgrade>()?.updateOneSkill(donation);
    }

    [Hears(ApplicationFacade.MODULE_GVG_EDITMEMBERS)]
    private void ShowMembers(GvGEditMembersVO members)
    {
        view.DropPanel.Find<GvGEditMembers>()?.SetContent(members);
        view.ShowDropDownView(view.mGvGEditMembersPrefab, members);
    }

    [Hears(ApplicationFacade.MODULE_GVG_BUILDADJUST)]
    private void TakeNewGarrison(object? building)
    {
        view.DropPanel.Find<GvGBuildingInfo>()?.SetContent(building);
        view.DropPanel.Find<GvGEditMembers>()?.LoadAgain();
    }

    [Hears(ApplicationFacade.FTE_PING_HINT_OBJECT)]
    private void Point(string hint)
    {
        if (hint == "guildBase_building")
            SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT, view.getFTEBuilding());

        var target = hint switch
        {
            "guildBase_menu_upgrade" => view.UpgradeBtn,
            "guildBase_menu_infor" => view.InfoBtn,
            "guildBase_menu_donate" => view.DropPanel.Find<GvGBaseUpgrade>()?.getFteDonateBtn(),
            "guildBase_donate_close" => view.DropPanel.Find<GvGDonateView>()?.btnClose,
            "guildBase_upgrade_close" => view.DropPanel.Find<GvGBaseUpgrade>()?.btnClose,
            _ => null,
        };
        if (target != null)
            SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT_NO_CHANGE_POS, target);
    }
}
