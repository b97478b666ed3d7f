namespace Game.Upgrades.Results;

[StartupMediator(45, ApplicationFacade.MODULE_EMBED_RESULT)]
public sealed class EmbedResultMediator(EmbedResultView view) : GameModuleMediator("EmbedResultMediator", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_EMBED_RESULT;

    public override void OnRegister() => view.clickHandler = () => Pop();

    public override IList<string> ListNotificationInterests() => [.. base.ListNotificationInterests(), ApplicationFacade.MODULE_EMBED_RESULT];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        if (notification is not { Name: ApplicationFacade.MODULE_EMBED_RESULT, Body: DeckItemVO card })
            return;
        view.SetContent(card);
        Push();
    }

    public override void OnModuleSwitchedIn() => MainContainer.SetBackground("Bg/bg_deck");
}
