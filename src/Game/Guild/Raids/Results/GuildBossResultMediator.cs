namespace Game.Guild.Raids.Results;

/// <summary>The page with a raid's standings, on which the player rolls for the loot.</summary>
[StartupMediator(77, ApplicationFacade.MODULE_GUILD_BOSS_RESULT)]
public sealed class GuildBossResultMediator(GuildBossResultView view) : GameModuleMediator(NAME, view)
{
    public const string NAME = "GuildBossResultMediator";

    private GuildBossResult resultData = new();

    public override string GetModuleName() => ApplicationFacade.MODULE_GUILD_BOSS_RESULT;

    public override void OnRegister() => view.actionHandler = this;

    public override void handleAction(string actionName, object? data = null, object? sender = null)
    {
        switch (actionName)
        {
            case GuildBossResultView.Close:
                Pop();
                break;
            case GuildBossResultView.Roll:
                GuildBossProxy.Instance?.RollDice(resultData.battleId);
                break;
            case GuildBossResultView.ReEnter:
                GuildBossProxy.Instance?.GetResult(resultData.battleId);
                break;
        }
    }

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground("Bg/bg_deck");
        MainContainer.HideSideBar();
    }

    protected override Change LoadsAgainAfter => Change.Offer;

    protected override void LoadAgain() => GuildBossProxy.Instance?.GetResult(resultData.battleId);

    [Hears(ApplicationFacade.MODULE_GUILD_BOSS_RESULT)]
    private void Open(GuildBossResult result)
    {
        resultData = result;
        if (!isActive)
        {
            GuildBossMediator.bKeepAmbientMusic = moduleStackProxy?.PeekModule() == ApplicationFacade.MODULE_GUILD_BOSS;
            Push();
        }

        view.SetContent(result);
    }
}
