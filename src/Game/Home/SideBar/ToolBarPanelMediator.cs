namespace Game.Home.SideBar;

/// <summary>Lets all other parts of the game speak to the side tool bar by notifications, and turns clicks into ways to go.</summary>
[StartupMediator(11, "toolBarPanel")]
public sealed class ToolBarPanelMediator(ToolBarPanelView view) : Mediator(NAME, view)
{
    public const string NAME = "ToolBarPanelMediator";

    private const string HomeTag = "home";

    /// <summary>A prize wheel is still turning, and what it has won isn't to be seen before it stops.</summary>
    private bool areGemsHeld;

    public override void OnRegister()
    {
        view.clickHandler += ButtonClickHandler;
        view.Follow(
            static () => PlayerInfoProxy.GetPlayerInfo() is { } player ? (player.gems, player.worldgems) : default,
            owned => view.UpdateGems(owned.gems, owned.worldgems),
            () => areGemsHeld);
    }

    public override void OnRemove() => view.clickHandler -= ButtonClickHandler;

    [Hears(ApplicationFacade.SHOW_SIDE_TOOL_BAR)]
    private void ShowMenu(string name)
    {
        if (ProxyManager.GetProxy<MenuProxy>() is { } menus)
            SetInnerView(menus.GetMenu(name));
    }

    [Hears(ApplicationConstants.SHOW_SIDE_TOOL_BAR_BY_MENU_VO)]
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

    [Hears(ApplicationFacade.HIDE_SIDE_TOOL_BAR)]
    private void Hide(HideSideBarParam? how)
    {
        how ??= new HideSideBarParam { bHideBuyMore = true };
        view.MoveDown(how.bNow, how.cb);
        view.SetBuyMore(!how.bHideBuyMore);
        view.SetTopBar(null);
    }

    [Hears(ApplicationFacade.SHOW_SIDE_TOOL_BAR_BY_TAG)]
    private void ShowButton(string tag) => view.ShowMenuByTag(tag, true);

    [Hears(ApplicationFacade.HIDE_SIDE_TOOL_BAR_BY_TAG)]
    private void HideButton(string tag) => view.ShowMenuByTag(tag, false);

    [Hears(ApplicationConstants.SHOW_SIDE_TOOL_BAR_BY_MULIT_TAG)]
    private void ShowButtons(string[] tags) => view.ShowMenuByTag(tags, true);

    [Hears(ApplicationConstants.HIDE_SIDE_TOOL_BAR_BY_MULIT_TAG)]
    private void HideButtons(string[] tags) => view.ShowMenuByTag(tags, false);

    [Hears(ApplicationFacade.ENABLE_SIDE_TOOL_BAR)]
    private void Enable(SideButtonActionVO action) => view.EnableMenuByTag(action);

    [Hears(ApplicationFacade.UPDATE_SIDE_TOOL_BAR)]
    private void ChangeFace(SideButtonDataVO data) => view.UpdateMenu(data);

    [Hears(ApplicationFacade.SET_SIDE_BAR_GRAY)]
    private void MakeGrey(SideButtonGrayVO gray) => view.SetIconGrayByTag(gray);

    [Hears(ApplicationFacade.SET_SIDE_BAR_TIP)]
    private void ShowBadge(SideButtonTipVO tip) => view.SetTipByTag(tip);

    [Hears(ApplicationFacade.HIDE_SIDE_TOOL_BAR_TIP)]
    private void HideBadges() => view.ShowTip(false);

    [Hears(ApplicationFacade.SET_SIDE_BAR_COUNTDOWN)]
    private void ShowCountdown(SideButtonCountdownVO countdown) => view.SetCountdownByTag(countdown);

    [Hears(ApplicationFacade.SET_SIDE_BAR_RING)]
    private void ShowRing(SideButtonCountdownVO ring) => view.SetShowRingEffectByTag(ring);

    [Hears(ApplicationConstants.REGIST_SIDE_TOOL_BAR_CLICK_BY_TAG)]
    private void HandOverClicks(SideButtonClickHandlerVO handler) => view.RegisterItemClick(handler);

    [Hears(ApplicationFacade.FTE_PING_HINT_OBJECT)]
    private void AnswerTutorial(string module)
    {
        if (view.PingMenuByName(module) is { } found)
            SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT, found);
    }

    [Hears(ApplicationConstants.TOOL_BAR_PANEL_STOP_UPDATE_GEMS)]
    private void HoldGems() => areGemsHeld = true;

    [Hears(ApplicationConstants.TOOL_BAR_PANEL_RESTORE_GEMS)]
    private void ReleaseGems() => areGemsHeld = false;

    private void ButtonClickHandler(object? sender, EventArgs arguments)
    {
        if (arguments is SimpleEventArgs click)
            Open(click);
    }

    /// <summary>Goes where a button leads, even one that isn't in the tool bar.</summary>
    [Hears(ApplicationConstants.TOOL_BAR_PANEL_CUSTOME_CLICK)]
    private void Open(SimpleEventArgs click)
    {
        if (click.data is not ToolBarItemVO item)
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
