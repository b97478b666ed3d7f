namespace Game.Upgrades.Results;

[StartupMediator(45, ApplicationFacade.MODULE_EMBED_RESULT)]
public sealed class EmbedResultMediator(EmbedResultView view) : GameModuleMediator("EmbedResultMediator", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_EMBED_RESULT;

    public override void OnRegister() => view.clickHandler = () => Pop();

    public override void OnModuleSwitchedIn() => MainContainer.SetBackground("Bg/bg_deck");

    [Hears(ApplicationFacade.MODULE_EMBED_RESULT)]
    private void Open(DeckItemVO card)
    {
        view.SetContent(card);
        Push();
    }
}
