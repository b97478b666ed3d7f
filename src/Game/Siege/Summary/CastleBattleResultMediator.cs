namespace Game.Siege.Summary;

/// <summary>Opens the summary of a castle's combat. No mode sends one yet.</summary>
[InitView]
public class CastleBattleResultMediator : BaseMediator
{
    public override string ViewPrefabPath => "Views/CastleBattleResultView";

    public override IList<string> ListNotificationInterests() => [.. base.ListNotificationInterests(), ApplicationFacade.MODULE_CASTLE_BATTLE_RESULT];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        if (notification is not { Name: ApplicationFacade.MODULE_CASTLE_BATTLE_RESULT, Body: CastleBattleResultVO result })
            return;
        SafePush();
        MainContainer.HideSideBar();
        (View as CastleBattleResultView)?.SetContent(result);
    }

    protected override void ViewEventHandler(string name, object? body) => SafePop();
}
