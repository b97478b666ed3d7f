namespace Game.Battle.Replays;

/// <summary>Opens the list of replays over the screen that asks for it: to watch one, or to save the battle just played.</summary>
[StartupMediator(151, ApplicationFacade.MODULE_BATTLE_REPLAY)]
public sealed class BattleReplayMediator(BattleReplayView view) : GameModuleMediator(nameof(BattleReplayMediator), view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_BATTLE_REPLAY;

    public override void OnModuleSwitchedIn() => view.UpdateOTA();

    public override void OnModuleSwitchedOut() => view.ShowMode(BattleReplayEditMode.Normal);

    [Hears(ApplicationFacade.MODULE_BATTLE_REPLAY)]
    private void AskForReplays() => ProxyManager.GetProxy<BattleReplayProxy>()?.GetAll(BattleReplayEditMode.Normal);

    [Hears(ApplicationFacade.MODULE_BATTLE_REPLAY_PUSH)]
    private void Open(GetBattleReplayListVO list)
    {
        if (!isActive)
            Push(needBottom: true);
        view.SetContent(list);
    }

    [Hears(ApplicationFacade.KEEP_WORK)]
    private void KeepWork()
    {
        if (IsOpen)
            view.KeepNames();
    }

    [Hears(ApplicationFacade.MODULE_BATTLE_REPLAY_SELECT)]
    private void Select(BattleReplayItem row) => view.UpdateSelect(row);

    [Hears(ApplicationFacade.MODULE_BATTLE_REPLAY_REMOVE)]
    private void Empty(int index) => view.UpdateItem(new BattleReplayItemVO { index = index });

    [Hears(ApplicationFacade.MODULE_BATTLE_REPLAY_SAVE)]
    private void ShowSaved(BattleReplayItemVO saved) => view.ShowSaved(saved);
}
