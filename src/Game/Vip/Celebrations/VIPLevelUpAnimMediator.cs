namespace Game.Vip.Celebrations;

/// <summary>Celebrates a new VIP level.</summary>
[StartupMediator(98, ApplicationFacade.MODULE_VIP_LEVEL_UP_ANIM)]
public sealed class VIPLevelUpAnimMediator(VIPLevelUpAnimView view) : ModuleMediator("VIPLevelUpAnimMediator", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_VIP_LEVEL_UP_ANIM;

    public override void OnRegister() => view.onClickHandler += () =>
    {
        Pop();
        MainContainer.DisableTouchForAWhile();
    };

    public override void OnModuleSwitchedIn() => view.SetContent(PlayerInfoProxy.GetPlayerInfo()?.VIPLV ?? 0);

    [Hears(ApplicationFacade.MODULE_VIP_LEVEL_UP_ANIM)]
    private void Open()
    {
        Push(needBottom: true);
        SoundHelper.PlaySFX(SoundName.ON_LEVEL_UP);
        SendNotification(ApplicationFacade.REFRESH_GACHA_PANEL, false);
    }
}
