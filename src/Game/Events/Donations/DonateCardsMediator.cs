namespace Game.Events.Donations;

[StartupMediator(158, NAME)]
public sealed class DonateCardsMediator(DonateCardsModule view) : ModuleMediator(NAME, view)
{
    public const string NAME = "module_donate_card";
    public const string GET_CARDS = "donate_cards_get_cards";
    public const string GET_CARDS_INFOR = "donate_cards_get_cards_infor";
    public const string REFRESH_SINGLE_CARD = "donate_cards_refresh_single_card";
    public const string SHOW_REFUND_REPAIR = "donate_cards_show_refund_repair";
    public const string REFRESH_REPAIR_SINGLE_CARD = "donate_refresh_repair_single_card";
    public const string GET_HELP = "donate_get_help";
    public const string CLAIM_CARD = "donate_claim_card";

    /// <summary>The tag of the side bar's button.</summary>
    public const string REFUND_CARD = "donate_refund_card";

    private static DonateCardsProxy Donations => DonateCardsProxy.Instance;

    public override string GetModuleName() => NAME;

    public override void OnRegister()
    {
        view.OnBeginDonateCard += (cardId, position) => Donations.BeginDonateCard(cardId, position);
        view.OnDonateCard += cardId => Donations.DonateCard(cardId);
        view.DonationsEnded += UpdateRefundButton;
    }

    public override void OnModuleSwitchedIn()
    {
        SendNotification(ApplicationFacade.SHOW_SIDE_TOOL_BAR, NAME);
        MainContainer.SetDefaultBackGround();
        UpdateRefundButton();
    }

    public override void OnModulePopup() => Donations.Release();

    protected override void LoadAgain() => Donations.GetCards();

    /// <summary>Anything but the cards themselves is a player who wants to see them.</summary>
    [Hears(GET_CARDS)]
    private void Open(object? answer)
    {
        if (answer is not DonateCardsVO cards)
        {
            Donations.GetCards();
            return;
        }

        if (!isActive)
            Push();
        view.SetContent(cards);
        UpdateRefundButton();
    }

    [Hears(GET_CARDS_INFOR)]
    private void OfferCards(DonateCardsInfo? selection)
    {
        if (selection == null)
            Donations.GetCardsInfo();
        else
            view.ShowCardsInfo(selection);
    }

    [Hears(REFRESH_SINGLE_CARD)]
    private void RefreshCards()
    {
        view.RefreshCards();
        UpdateRefundButton();
    }

    [Hears(SHOW_REFUND_REPAIR)]
    private void OfferRepairs(DonateRepairVO? repairs)
    {
        if (repairs == null)
            Donations.GetRepairInfo();
        else
            view.ShowRepairView(repairs);
    }

    [Hears(REFRESH_REPAIR_SINGLE_CARD)]
    private void ShowRepaired(DonateSingleRepairItemVO answer)
    {
        if (answer.repairCard is { } repair)
            view.RefreshRepairCard(repair);
    }

    [Hears(CLAIM_CARD)]
    private void ShowClaimed(DonateSingleCardVO answer)
    {
        if (answer.donateCard is { } card)
            view.RefreshRepairCard(new DonateRepairItemVO { cardId = card.cardId });
        UpdateRefundButton();
    }

    [Hears(GET_HELP)]
    private void ShowHelp() => SendNotification(ApplicationFacade.MODULE_FEATURE_HELP, HelpPages.HELP_TYPE.DONATE_CARD);

    private void UpdateRefundButton() => SendNotification(
        Donations.Data is { AllClaimedOrRefund: false, endCountDown: <= 0 }
            ? ApplicationFacade.SHOW_SIDE_TOOL_BAR_BY_TAG
            : ApplicationFacade.HIDE_SIDE_TOOL_BAR_BY_TAG,
        REFUND_CARD);
}
