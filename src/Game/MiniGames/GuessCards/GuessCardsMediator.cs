namespace Game.MiniGames.GuessCards;

[OnDemandMediator("Views/GuessCardsModule")]
public class GuessCardsMediator : ModuleMediator
{
    public const string NAME = "GuessCardsMediator";
    public const string ENTER = "guesscardsmediatorenter";
    public const string GUESS_CARD = "guess_cards_guess_card";

    private readonly GuessCardsModule view;
    private readonly GuessCardsProxy proxy = new();

    public GuessCardsMediator(GuessCardsModule view) : base(NAME, view)
    {
        this.view = view;
        ApplicationFacade.Instance.RegisterProxy(proxy);
        view.Guessed += proxy.Claim;
    }

    public override string GetModuleName() => NAME;

    public override IList<string> ListNotificationInterests() => [.. base.ListNotificationInterests(), ENTER, GUESS_CARD];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (ENTER, GuessCardsProxy.EnterVO game):
                if (!isActive)
                    Push();
                view.SetContent(game);
                break;
            case (GUESS_CARD, GuessCardsProxy.ClaimVO guess):
                view.ShowGuess(guess);
                break;
        }
    }

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetDefaultBackGround();
        MainContainer.MoveUpSideBar("module_guess_cards");
    }

    protected override void LoadAgain() => proxy.Enter();
}
