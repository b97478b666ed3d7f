namespace Game.MiniGames.GuessCards;

/// <summary>Enters the guess-the-card game, whose module is made on first use and brings its own model.</summary>
[CommandFor(26, GuessCardsMediator.ENTER)]
public sealed class InitModuleCommand : SimpleCommand
{
    private const string View = "Views/GuessCardsModule";

    public override void Execute(INotification notification)
    {
        // The answer comes under the same name; the module itself hears it.
        if (NotificationType.IsServerResponse(notification))
            return;
        MainContainer.instance?.MakeModule(View);
        ApplicationFacade.Instance.RetrieveProxy<GuessCardsProxy>()?.Enter();
    }
}
