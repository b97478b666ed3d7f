namespace Game.Home.Flags;

/// <summary>Opens the choice of flags over the screen that asks for it.</summary>
[StartupMediator(139, ApplicationFacade.MODULE_FLAG)]
public sealed class FlagMediator(FlagView view) : GameModuleMediator("FlagMediator", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_FLAG;

    [Hears(ApplicationFacade.MODULE_FLAG)]
    private void Open(FlagVO flag)
    {
        Push(needBottom: true);
        view.SetContent(flag);
    }

    [Hears(ApplicationFacade.MODULE_FLAG_CLICK)]
    private void Select(int id) => view.Select(id);

    [Hears(ApplicationFacade.MODULE_SAVE_PLAYER_FLAG_OK, ApplicationFacade.MODULE_SAVE_GUILD_FLAG_OK)]
    private void Close()
    {
        if (isActive)
            Pop();
    }
}
