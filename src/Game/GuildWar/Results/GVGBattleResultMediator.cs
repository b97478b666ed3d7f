namespace Game.GuildWar.Results;

/// <summary>The standing or the result of a battle on the battleground, over its map.</summary>
[StartupMediator(106, ApplicationFacade.MODULE_GVG_BATTLE_RESULT)]
public class GVGBattleResultMediator(GVGBattleResultView view) : GameModuleMediator("GVGBattleResultMediator", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_GVG_BATTLE_RESULT;

    public override void OnRegister() => view.Closed += () => Pop();

    public override IList<string> ListNotificationInterests() =>
        [.. base.ListNotificationInterests(), ApplicationFacade.MODULE_GVG_BATTLE_RESULT, ApplicationFacade.MODULE_GVG_MID_BATTLE_RESULT];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        if (notification.Name is not (ApplicationFacade.MODULE_GVG_BATTLE_RESULT or ApplicationFacade.MODULE_GVG_MID_BATTLE_RESULT)
            || notification.Body is not GVGBattleResultData result)
            return;

        // The battle may end while its standing is open.
        if (!isPeek)
            Push(needBottom: true);
        view.SetContent(result, isRunning: notification.Name == ApplicationFacade.MODULE_GVG_MID_BATTLE_RESULT);
    }

    public override void OnModuleSwitchedOut() => MainContainer.SetFixedBackground(false);
}
