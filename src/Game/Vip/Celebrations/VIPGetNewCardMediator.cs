namespace Game.Vip.Celebrations;

/// <summary>Shows the cards of a monthly gift or an exchange, one after another.</summary>
[StartupMediator(100, ApplicationFacade.MODULE_VIP_GET_NEW_CARD)]
public sealed class VIPGetNewCardMediator(VIPGetNewCardView view) : ModuleMediator("VIPGetNewCardMediator", view)
{
    /// <summary>Those that wait behind the one on show.</summary>
    private Queue<DeckItemVO> cardList = [];

    public override string GetModuleName() => ApplicationFacade.MODULE_VIP_GET_NEW_CARD;

    public override void OnRegister() => view.onClick += GoOn;

    public override void OnModuleSwitchedIn()
    {
        MainContainer.HideSideBar();
        MainContainer.SetBackground();
        SoundHelper.PauseBG();
    }

    public override void OnModuleSwitchedOut() => SoundHelper.ContinueBG();

    [Hears(ApplicationFacade.MODULE_VIP_GET_NEW_CARD)]
    private void Open(object? cards)
    {
        cardList = new(CardUtils.CardsOf(cards));
        if (cardList.Count == 0)
            return;
        Push();
        view.SetContent(cardList.Dequeue());
    }

    private void GoOn()
    {
        if (cardList.TryDequeue(out var next))
        {
            view.SetContent(next);
            view.SpinOutCard();
            return;
        }

        Pop();
        MainContainer.DisableTouchForAWhile();
    }
}
