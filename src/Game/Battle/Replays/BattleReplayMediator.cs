namespace Game.Battle.Replays;

/// <summary>Opens the list of replays over the screen that asks for it: to watch one, or to save the battle just played.</summary>
[StartupMediator(151, ApplicationFacade.MODULE_BATTLE_REPLAY)]
public class BattleReplayMediator(BattleReplayView view) : GameModuleMediator(nameof(BattleReplayMediator), view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_BATTLE_REPLAY;

    public override IList<string> ListNotificationInterests() =>
    [
        .. base.ListNotificationInterests(),
        ApplicationFacade.MODULE_BATTLE_REPLAY, ApplicationFacade.MODULE_BATTLE_REPLAY_PUSH, ApplicationFacade.MODULE_BATTLE_REPLAY_SELECT,
        ApplicationFacade.MODULE_BATTLE_REPLAY_REMOVE, ApplicationFacade.MODULE_BATTLE_REPLAY_SAVE,
    ];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ApplicationFacade.MODULE_BATTLE_REPLAY, _):
                ProxyManager.GetProxy<BattleReplayProxy>()?.GetAll(BattleReplayEditMode.Normal);
                break;
            case (ApplicationFacade.MODULE_BATTLE_REPLAY_PUSH, GetBattleReplayListVO list):
                if (!isActive)
                    Push(needBottom: true);
                view.SetContent(list);
                break;
            case (ApplicationFacade.MODULE_BATTLE_REPLAY_SELECT, BattleReplayItem row):
                view.UpdateSelect(row);
                break;
            case (ApplicationFacade.MODULE_BATTLE_REPLAY_REMOVE, int index):
                view.UpdateItem(new BattleReplayItemVO { index = index });
                break;
            case (ApplicationFacade.MODULE_BATTLE_REPLAY_SAVE, BattleReplayItemVO saved):
                view.UpdateItem(saved);
                view.ExitAfterSave();
                break;
        }
    }

    public override void OnModuleSwitchedIn() => view.UpdateOTA();

    public override void OnModuleSwitchedOut() => view.ShowMode(BattleReplayEditMode.Normal);
}
