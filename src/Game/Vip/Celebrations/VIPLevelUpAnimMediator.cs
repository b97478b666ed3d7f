namespace Game.Vip.Celebrations;

/// <summary>Celebrates a new VIP level, at home or on the VIP screen. Anywhere else the news waits.</summary>
[StartupMediator(98, ApplicationFacade.MODULE_VIP_LEVEL_UP_ANIM)]
public class VIPLevelUpAnimMediator(VIPLevelUpAnimView view) : ModuleMediator("VIPLevelUpAnimMediator", view)
{
    private bool canShow;

    public override string GetModuleName() => ApplicationFacade.MODULE_VIP_LEVEL_UP_ANIM;

    public override void OnRegister() => view.onClickHandler += () =>
    {
        Pop();
        MainContainer.DisableTouchForAWhile();
    };

    public override IList<string> ListNotificationInterests() =>
        [.. base.ListNotificationInterests(), ApplicationFacade.NOTIFICATION_VIP_LEVEL_UP_STAT, ApplicationFacade.MODULE_VIP_LEVEL_UP_ANIM];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        if (notification is { Name: ApplicationFacade.NOTIFICATION_VIP_LEVEL_UP_STAT, Body: bool isAllowed })
            canShow = isAllowed;
        else if (notification.Name == ApplicationFacade.MODULE_VIP_LEVEL_UP_ANIM && canShow && TutorialState.IsFirstStageOver && !TutorialState.IsRunning)
            Open();
    }

    public override void OnModuleSwitchedIn() => view.SetContent(PlayerInfoProxy.GetPlayerInfo()?.VIPLV ?? 0);

    private void Open()
    {
        VIPMediator.needRefresh |= ProxyManager.GetProxy<ModuleStackProxy>()?.PeekModule() == ApplicationFacade.MODULE_VIP;
        Push(needBottom: true);
        SoundHelper.PlaySFX("sfx_levelup");
        PlayerInfoProxy.Instance?.VIPLevelUpOK();
        SendNotification(ApplicationFacade.REFRESH_GACHA_PANEL, false);
    }
}
