namespace Game.Home.HomeScreen;

// What the buttons of the view file call.
public partial class HomePanelView
{
    public void OnGiftBoxClicked()
    {
        SoundHelper.PlaySFX(SoundName.TAP_SIDEBAR_LEFT);
        Go(ApplicationFacade.MODULE_GIFT_BOX);
    }

    public void OnMonthlyCardClicked() => Go(ApplicationFacade.MODULE_MONTHLY_CARD);

    public void OnDailyRewardClicked() => Go(ApplicationFacade.MODULE_DAILY_REWARD);

    public void OnFestivalActivityClicked() => Go(ApplicationFacade.OPEN_FESTIVAL_GAME);

    public void OnSlotMachineClick() => Go(ApplicationFacade.MODULE_SLOTMACHINE);

    public void OnAuctionClick() => Go(ApplicationFacade.MODULE_AUCTION);

    public void OnInviteClick() => Go(ApplicationFacade.MODULE_FRIEND_REWARDS);

    public void OnBossTowerMapClick() => Go(ApplicationFacade.MODULE_BOSS_TOWER_MAP);

    public void OnMiniGameActivityClicked()
    {
        if (ProxyManager.GetProxy<HomeProxy>()?.loadInfoVO?.miniGame is { } game)
            Open(ApplicationFacade.OPEN_MINIGAME, $"MiniGame_{Utils.IntToString(game.id)}");
    }

    public void OnOpenUrlClick()
    {
        if (PlayerInfoProxy.GetPlayerInfo() is { } player && ProxyManager.GetProxy<PlayerSettingsProxy>() is { } settings)
            WebShop.Open(player, settings.AccessToken);
    }

    public void OnBossClick()
    {
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        bossClickHandler?.Invoke();
    }

    public void onVIPClick() => Go(TutorialState.IsOver(Lesson.Vip) ? ApplicationFacade.MODULE_VIP : ApplicationFacade.VIP_OPEN_INTROS);

    public void onSecretaryClick()
    {
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        Open(ApplicationFacade.MSG_SYSMSG_GET, null);
    }

    public void OnLeadAvatarClick()
    {
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        playerInfoHandler?.Invoke();
        ButtonsChainMenu.Switch();
    }

    public void OnFlagClick()
    {
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        if (PlayerInfoProxy.GetPlayerInfo() is { } player)
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.MODULE_FLAG, new FlagVO { type = FlagType.PLAYER, id = player.flagId });
    }

    public void OnEventCenterClick() => ProxyManager.GetProxy<EventCenterProxy>()?.GetEventCenter();

    private static void Go(string module) => ApplicationFacade.Instance.SendNotification(ApplicationFacade.SIDE_BAR_CLICK, module);

    private static void Open(string module, string? parameter) => ApplicationFacade.Instance.SendNotification(
        ApplicationFacade.OPEN_MODULE_WITH_PARAMETER, new OpenModuleWithParameterVO(module, parameter));
}
