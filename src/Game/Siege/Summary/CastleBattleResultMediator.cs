namespace Game.Siege.Summary;

/// <summary>Opens the summary of a castle's combat. No mode sends one yet.</summary>
[InitView]
public sealed class CastleBattleResultMediator : BaseMediator
{
    public override string ViewPrefabPath => "Views/CastleBattleResultView";

    protected override void ViewEventHandler(string name, object? body) => SafePop();

    [Hears(ApplicationFacade.MODULE_CASTLE_BATTLE_RESULT)]
    private void Open(CastleBattleResultVO result)
    {
        SafePush();
        MainContainer.HideSideBar();
        (View as CastleBattleResultView)?.SetContent(result);
    }
}
