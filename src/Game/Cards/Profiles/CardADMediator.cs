namespace Game.Cards.Profiles;

/// <summary>Presents cards that the player could get, one after another.</summary>
[OnDemandMediator("Views/CardADPage")]
public sealed class CardADMediator : ModuleMediator
{
    public const string NAME = "CardADMediator";

    private readonly CardADPage view;

    /// <summary>What is still to be shown; the first of them is on screen.</summary>
    private List<DeckItemVO> cardList = [];

    public CardADMediator(CardADPage view) : base(NAME, view)
    {
        this.view = view;
        view.onClick += OnClick;
        view.onChestOpen += () => SoundHelper.PlaySFX(SoundName.ON_SUMMON_CHESTOPEN);
        view.onCardOut += () => SoundHelper.PlaySFX(SoundName.ON_SUMMON_REVEAL);
    }

    public override string GetModuleName() => ApplicationFacade.MODULE_CARD_AD;

    public override void OnModuleSwitchedIn()
    {
        MainContainer.HideSideBar();
        MainContainer.SetBackground();
    }

    /// <summary>False when the last card is on screen.</summary>
    public bool ShowNextAnimation()
    {
        if (cardList.Count < 2)
            return false;
        cardList.RemoveAt(0);
        view.SetContent(cardList[0], firstIn: false);
        SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_get_new_card");
        return true;
    }

    [Hears(ApplicationFacade.MODULE_CARD_AD)]
    private void Open(object? cards)
    {
        cardList = [.. CardUtils.CardsOf(cards)];
        if (cardList.Count == 0)
            return;
        Push();
        view.SetContent(cardList[0], firstIn: true);
    }

    private void OnClick()
    {
        if (ShowNextAnimation())
            return;
        Pop();
        SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_show_card_detail");
        SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_get_card_close");
        MainContainer.DisableTouchForAWhile();
    }
}
