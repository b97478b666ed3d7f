namespace Game.MiniGames.GuessCards;

[OnDemandMediator("Views/GuessCardsModule")]
public sealed class GuessCardsMediator : ModuleMediator
{
    public const string NAME = "GuessCardsMediator";
    public const string ENTER = "guesscardsmediatorenter";
    public const string GUESS_CARD = "guess_cards_guess_card";

    private readonly GuessCardsModule view;
    private readonly GuessCardsProxy proxy = new();

    /// <summary>The day has brought new cards, but the player is still guessing among the old ones.</summary>
    private bool isBehind;

    public GuessCardsMediator(GuessCardsModule view) : base(NAME, view)
    {
        this.view = view;
        ApplicationFacade.Instance.RegisterProxy(proxy);
        view.Guessed += proxy.Claim;
        view.Finished += DealNewCards;
    }

    public override string GetModuleName() => NAME;

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetDefaultBackGround();
        MainContainer.MoveUpSideBar("module_guess_cards");
    }

    protected override void LoadAgain()
    {
        isBehind = view.IsHalfPlayed;
        if (!isBehind)
            proxy.Enter();
    }

    private void DealNewCards()
    {
        if (isBehind)
            Miss(Change.Time);
    }

    [Hears(ENTER)]
    private void Open(object? answer)
    {
        // A mere request to enter is heard by the command.
        if (answer is not GuessCardsProxy.EnterVO game)
            return;
        if (!isActive)
            Push();
        isBehind = false;
        view.SetContent(game);
    }

    [Hears(GUESS_CARD)]
    private void ShowGuess(GuessCardsProxy.ClaimVO guess) => view.ShowGuess(guess);
}
