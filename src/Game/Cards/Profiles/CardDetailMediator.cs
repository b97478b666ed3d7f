namespace Game.Cards.Profiles;

/// <summary>Shows one card's art as large as the screen allows.</summary>
[StartupMediator(31, ApplicationFacade.MODULE_CARD_DETAIL)]
public sealed class CardDetailMediator : ModuleMediator
{
    private readonly CardDetailView view;

    public CardDetailMediator(CardDetailView view) : base("CardDetailMediator", view)
    {
        this.view = view;
        view.closeHandler += () => Pop();
    }

    public override string GetModuleName() => ApplicationFacade.MODULE_CARD_DETAIL;

    public override void OnModuleSwitchedIn()
    {
        MainContainer.HideSideBar();
        MainContainer.SetBackground();
    }

    [Hears(ApplicationFacade.MODULE_CARD_DETAIL)]
    private void Open(DeckItemVO card)
    {
        Push();
        view.SetContent(card);
    }
}
