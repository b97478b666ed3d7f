namespace Game.Home.SideBar;

/// <summary>Lets all other parts of the game speak to the side tool bar by notifications, and turns clicks into ways to go.</summary>
[StartupMediator(11, "toolBarPanel")]
public class ToolBarPanelMediator(ToolBarPanelView view) : Mediator(NAME, view)
{
    public const string NAME = "ToolBarPanelMediator";

    private const string HomeTag = "home";

    private readonly List<Action> RestoreGems = [];
    private bool m_updateGems = true;

    public override void OnRegister() => view.clickHandler += ButtonClickHandler;

    public override void OnRemove() => view.clickHandler -= ButtonClickHandler;

    public override IList<string> ListNotificationInterests() =>
    [
        ApplicationFacade.USER_INFO_UPDATE,
        ApplicationFacade.SHOW_SIDE_TOOL_BAR,
        ApplicationFacade.HIDE_SIDE_TOOL_BAR,
        ApplicationFacade.SHOW_SIDE_TOOL_BAR_BY_TAG,
        ApplicationFacade.HIDE_SIDE_TOOL_BAR_BY_TAG,
        ApplicationFacade.FTE_PING_HINT_OBJECT,
        ApplicationFacade.ENABLE_SIDE_TOOL_BAR,
        ApplicationFacade.UPDATE_SIDE_TOOL_BAR,
        ApplicationFacade.SET_SIDE_BAR_GRAY,
        ApplicationFacade.SET_SIDE_BAR_TIP,
        ApplicationFacade.SET_SIDE_BAR_COUNTDOWN,
        ApplicationFacade.SET_SIDE_BAR_RING,
        ApplicationFacade.HIDE_SIDE_TOOL_BAR_TIP,
        ApplicationConstants.HIDE_SIDE_TOOL_BAR_BY_MULIT_TAG,
        ApplicationConstants.SHOW_SIDE_TOOL_BAR_BY_MULIT_TAG,
        ApplicationConstants.REGIST_SIDE_TOOL_BAR_CLICK_BY_TAG,
        ApplicationConstants.SHOW_SIDE_TOOL_BAR_BY_MENU_VO,
        ApplicationConstants.TOOL_BAR_PANEL_STOP_UPDATE_GEMS,
        ApplicationConstants.TOOL_BAR_PANEL_RESTORE_GEMS,
        ApplicationConstants.TOOL_BAR_PANEL_CUSTOME_CLICK,
    ];

    public override void HandleNotification(INotification notification)
    {
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.USER_INFO_UPDATE, PlayerInfo player):
                UpdateGems(player);
                break;
            case (ApplicationFacade.SHOW_SIDE_TOOL_BAR, string menu):
                if (ProxyManager.GetProxy<MenuProxy>() is { } menus)
                    SetInnerView(menus.GetMenu(menu));
                break;
            case (ApplicationConstants.SHOW_SIDE_TOOL_BAR_BY_MENU_VO, MenuVO menu):
                SetInnerView(menu);
                break;
            case (ApplicationFacade.HIDE_SIDE_TOOL_BAR, var how):
                Hide(how as HideSideBarParam ?? new HideSideBarParam { bHideBuyMore = true });
                break;
            case (ApplicationFacade.SHOW_SIDE_TOOL_BAR_BY_TAG, string tag):
                view.ShowMenuByTag(tag, true);
                break;
            case (ApplicationFacade.HIDE_SIDE_TOOL_BAR_BY_TAG, string tag):
                view.ShowMenuByTag(tag, false);
                break;
            case (ApplicationConstants.SHOW_SIDE_TOOL_BAR_BY_MULIT_TAG, string[] tags):
                view.ShowMenuByTag(tags, true);
                break;
            case (ApplicationConstants.HIDE_SIDE_TOOL_BAR_BY_MULIT_TAG, string[] tags):
                view.ShowMenuByTag(tags, false);
                break;
            case (ApplicationFacade.FTE_PING_HINT_OBJECT, string module):
                if (view.PingMenuByName(module) is { } found)
                    SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT, found);
                break;
            case (ApplicationFacade.HIDE_SIDE_TOOL_BAR_TIP, _):
                view.ShowTip(false);
                break;
            case (ApplicationConstants.TOOL_BAR_PANEL_STOP_UPDATE_GEMS, _):
                m_updateGems = false;
                break;
            case (ApplicationConstants.TOOL_BAR_PANEL_RESTORE_GEMS, _):
                RaiseRestoreGems();
                break;
            case (ApplicationConstants.TOOL_BAR_PANEL_CUSTOME_CLICK, SimpleEventArgs click):
                ButtonClickHandler(this, click);
                break;
            case (_, { } change):
                ChangeButtons(notification.Name, change);
                break;
        }
    }

    private void ChangeButtons(string notification, object change)
    {
        switch (notification, change)
        {
            case (ApplicationFacade.ENABLE_SIDE_TOOL_BAR, SideButtonActionVO action):
                view.EnableMenuByTag(action);
                break;
            case (ApplicationFacade.UPDATE_SIDE_TOOL_BAR, SideButtonDataVO data):
                view.UpdateMenu(data);
                break;
            case (ApplicationFacade.SET_SIDE_BAR_GRAY, SideButtonGrayVO gray):
                view.SetIconGrayByTag(gray);
                break;
            case (ApplicationFacade.SET_SIDE_BAR_TIP, SideButtonTipVO tip):
                view.SetTipByTag(tip);
                break;
            case (ApplicationFacade.SET_SIDE_BAR_COUNTDOWN, SideButtonCountdownVO countdown):
                view.SetCountdownByTag(countdown);
                break;
            case (ApplicationFacade.SET_SIDE_BAR_RING, SideButtonCountdownVO ring):
                view.SetShowRingEffectByTag(ring);
                break;
            case (ApplicationConstants.REGIST_SIDE_TOOL_BAR_CLICK_BY_TAG, SideButtonClickHandlerVO handler):
                view.RegisterItemClick(handler);
                break;
        }
    }

    private void SetInnerView(MenuVO menu)
    {
        view.MoveUp(menu.menu);
        view.SetBuyMore(menu.hasBuyMore);
        view.SetTopBar(menu.topBar);
        if (PlayerInfoProxy.GetPlayerInfo() is { } player)
            view.UpdateIconByTag(HomeTag, player.clan == ClanType.VALMOOR ? "common_sprite_home_valmoor" : "common_sprite_home_zidar");

        int foil = TutorialState.IsOver(Lesson.Foil) ? 0 : NumberTip.New;
        SendNotification(ApplicationFacade.SET_SIDE_BAR_TIP, new SideButtonTipVO("foil", foil));
        SendNotification(ApplicationFacade.SET_SIDE_BAR_TIP, new SideButtonTipVO("upgrade", 0));
        SendNotification(ApplicationFacade.SET_SIDE_BAR_TIP, new SideButtonTipVO("shop", 0));
    }

    private void Hide(HideSideBarParam how)
    {
        view.MoveDown(how.bNow, how.cb);
        view.SetBuyMore(!how.bHideBuyMore);
        view.SetTopBar(null);
    }

    private void UpdateGems(PlayerInfo player)
    {
        if (m_updateGems)
            view.UpdateGems(player.gems, player.worldgems);
        else
            RestoreGems.Add(() => view.UpdateGems(player.gems, player.worldgems));
    }

    private void RaiseRestoreGems()
    {
        m_updateGems = true;
        RestoreGems.ForEach(update => update());
        RestoreGems.Clear();
    }

    private void ButtonClickHandler(object? sender, EventArgs arguments)
    {
        if (arguments is not SimpleEventArgs { data: ToolBarItemVO item })
            return;
        string module = string.IsNullOrEmpty(item.moduleName) ? ApplicationFacade.MODULE_HOME : item.moduleName;
        if (module != ApplicationFacade.MENU_OPTION_ENTER_BATTLE)
            SoundHelper.PlaySFX(SoundName.TAP_SIDEBAR);
        if (string.IsNullOrEmpty(item.moduleParam))
            SendNotification(ApplicationFacade.SIDE_BAR_CLICK, module);
        else
            SendNotification(ApplicationFacade.OPEN_MODULE_WITH_PARAMETER, new OpenModuleWithParameterVO(module, item.moduleParam));
    }
}
