namespace Game.Upgrades.Results;

/// <summary>Plays over a result, in place of the music and the side bar, until the player taps.</summary>
[StartupMediator(47, ApplicationFacade.MODULE_UPGRADE_CARD_ANIM)]
public class UpgradeCardAnimMediator(string name, UpgradeCardAnimView view, string sound) : ModuleMediator(name, view)
{
    public const string NAME = "UpgradeCardAnimMediator";

    public UpgradeCardAnimMediator(UpgradeCardAnimView view) : this(NAME, view, SoundName.ON_EVOLVEANIM)
    {
    }

    public override string GetModuleName() => ApplicationFacade.MODULE_UPGRADE_CARD_ANIM;

    public override void OnRegister() => view.clickHandler = Close;

    public override IList<string> ListNotificationInterests() => [.. base.ListNotificationInterests(), GetModuleName()];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        if (notification.Name != GetModuleName() || notification.Body is not DeckItemVO?[] cards)
            return;
        view.SetContent(cards);
        Push();
    }

    public override void OnModuleSwitchedIn()
    {
        MainContainer.HideSideBar();
        MainContainer.SetBackground();
        SoundHelper.PauseBG();
        SoundHelper.PlaySFX(sound);
    }

    public override void OnModuleSwitchedOut() => SoundHelper.ContinueBG();

    private void Close()
    {
        Pop();
        SoundHelper.StopSFX(sound);
        SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_upgrade_anim_close");
    }
}
