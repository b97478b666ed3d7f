namespace Game.Siege.Story;

/// <summary>The story as a screen of its own, which leads on to the map.</summary>
[StartupMediator(86, ApplicationFacade.MODULE_CASTLE_STORY)]
public sealed class CastleStoryMediator(CastleStory view) : GameModuleMediator("CastleStoryMediator", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_CASTLE_STORY;

    public override void OnRegister() => view.Closed += GoOn;

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetBackground();
        MainContainer.HideSideBar();
        view.Show();
    }

    [Hears(ApplicationFacade.MODULE_CASTLE_STORY)]
    private void Open()
    {
        if (!isActive)
            Push();
    }

    private void GoOn()
    {
        if (!isActive)
            return;
        playerProxy?.CastleStoryRead = true;
        Pop();
        CastleSiegeProxy.Instance?.getCastles();
    }
}
