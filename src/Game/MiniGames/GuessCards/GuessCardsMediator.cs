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

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetDefaultBackGround();
        MainContainer.MoveUpSideBar("module_guess_cards");
    }

    protected override void LoadAgain() => proxy.Enter();

    [Hears(ENTER)]
    private void Open(GuessCardsProxy.EnterVO game)
    {
        if (!isActive)
            Push();
        view.SetContent(game);
    }

    [Hears(GUESS_CARD)]
    private void ShowGuess(GuessCardsProxy.ClaimVO guess) => view.ShowGuess(guess);
}
