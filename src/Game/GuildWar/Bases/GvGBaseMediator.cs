namespace Game.GuildWar.Bases;

/// <summary>Brings the replies about the base, the side buttons and the lesson's questions to its map.</summary>
[OnDemandMediator("Views/GvGBaseView")]
public class GvGBaseMediator(GvGBaseView view) : ModuleMediator("GvGBaseMediator", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_GVG_BASE;

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.MODULE_GVG_BASE, ApplicationFacade.MODULE_GVG_BASE_UPGRADE, ApplicationFacade.MODULE_GVG_DONATE,
        ApplicationFacade.MODULE_GVG_BUILDINFO, ApplicationFacade.GVG_DONATE_REPLY, ApplicationFacade.MODULE_GVG_EDITMEMBERS,
        ApplicationFacade.MODULE_GVG_BUILDADJUST, ApplicationFacade.GAME_TICK, ApplicationFacade.GVG_BASE_HELP,
        ApplicationFacade.MODULE_GVG_BASE_MOVE, ApplicationFacade.MODULE_GVG_BASE_MOVE_SAVE, ApplicationFacade.MODULE_GVG_BASE_MOVE_CANCEL,
        ApplicationFacade.MODULE_GVG_BASE_SHOW_INDICATOR, ApplicationFacade.MODULE_GVG_BASE_HIDE_INDICATOR, ApplicationFacade.FTE_PING_HINT_OBJECT,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.MODULE_GVG_BASE, GvGEnterBaseVO data):
                Open(data);
                break;
            case (ApplicationFacade.GAME_TICK, _):
                view.TopBarPanel.handleLeftTimeTick();
                break;
            case (ApplicationFacade.GVG_BASE_HELP, _):
                SendNotification(ApplicationFacade.MODULE_FEATURE_HELP, HelpPages.HELP_TYPE.GVG_BASE);
                break;
            case (ApplicationFacade.MODULE_GVG_BASE_MOVE, _):
                SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_gvg_base_move");
                view.StartMove();
                break;
            case (ApplicationFacade.MODULE_GVG_BASE_MOVE_SAVE, _):
                view.SaveMove();
                break;
            case (ApplicationFacade.MODULE_GVG_BASE_MOVE_CANCEL, _):
                view.CancelMove();
                break;
            case (ApplicationFacade.MODULE_GVG_BASE_SHOW_INDICATOR or ApplicationFacade.MODULE_GVG_BASE_HIDE_INDICATOR, _) when isActive:
                view.SetShowBuildingIndicator(notification.Name == ApplicationFacade.MODULE_GVG_BASE_SHOW_INDICATOR);
                break;
            case (ApplicationFacade.FTE_PING_HINT_OBJECT, string hint):
                Point(hint);
                break;
            default:
                FillDialogs(notification.Name, notification.Body);
                break;
        }
    }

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

    private void Open(GvGEnterBaseVO data)
    {
        if (!isActive)
            Push();
        view.SetContent(data);
        if (TutorialState.IsFirstStageOver)
            SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_gvgBase");
    }

    private void FillDialogs(string name, object? body)
    {
        DropDownHost dialogs = view.DropPanel;
        switch (name, body)
        {
            case (ApplicationFacade.MODULE_GVG_BASE_UPGRADE, GvGEnterBuildingUpgradeVO):
                view.ShowDropDownView(view.mGvGBaseUpgradePrefab, body);
                break;
            case (ApplicationFacade.MODULE_GVG_DONATE, GvGEnterDonate):
                view.ShowDropDownView(view.mGvGDonatePrefab, body);
                break;
            case (ApplicationFacade.MODULE_GVG_BUILDINFO, GvGBuildingDetail):
                view.ShowDropDownView(view.mGvGBuildingInfoPrefab, body);
                break;
            case (ApplicationFacade.GVG_DONATE_REPLY, GvGEnterDonate donation):
                dialogs.Find<GvGDonateView>()?.SetContent(donation);
                dialogs.Find<GvGBaseUpgrade>()?.updateOneSkill(donation);
                break;
            case (ApplicationFacade.MODULE_GVG_EDITMEMBERS, GvGEditMembersVO):
                dialogs.Find<GvGEditMembers>()?.SetContent(body);
                view.ShowDropDownView(view.mGvGEditMembersPrefab, body);
                break;
            case (ApplicationFacade.MODULE_GVG_BUILDADJUST, _):
                dialogs.Find<GvGBuildingInfo>()?.SetContent(body);
                if (dialogs.Find<GvGEditMembers>()?.members?.buildStatus is { } edited)
                    GvGProxy.Instance?.GvGGetGuildMembers(edited.index, edited.slotType);
                break;
        }
    }

    private void Point(string hint)
    {
        if (hint == "guildBase_building")
            SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT, view.getFTEBuilding());

        ViewObject? target = hint switch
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
