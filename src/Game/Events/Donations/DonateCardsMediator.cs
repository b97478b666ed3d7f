namespace Game.Events.Donations;

[StartupMediator(158, NAME)]
public class DonateCardsMediator(DonateCardsModule view) : ModuleMediator(NAME, view)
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

    public override IList<string> ListNotificationInterests() =>
        [.. base.ListNotificationInterests(), GET_CARDS, GET_CARDS_INFOR, REFRESH_SINGLE_CARD, SHOW_REFUND_REPAIR, REFRESH_REPAIR_SINGLE_CARD, GET_HELP, CLAIM_CARD];

    public override void HandleNotification(INotification notification)
    {
        base.HandleNotification(notification);
        switch (notification.Name, notification.Body)
        {
            case (GET_CARDS, DonateCardsVO cards):
                if (!isActive)
                    Push();
                view.SetContent(cards);
                break;
            case (GET_CARDS, _):
                Donations.GetCards();
                break;
            case (GET_CARDS_INFOR, DonateCardsInfo selection):
                view.ShowCardsInfo(selection);
                break;
            case (GET_CARDS_INFOR, _):
                Donations.GetCardsInfo();
                break;
            case (REFRESH_SINGLE_CARD, _):
                view.RefreshCards();
                break;
            case (SHOW_REFUND_REPAIR, DonateRepairVO repairs):
                view.ShowRepairView(repairs);
                break;
            case (SHOW_REFUND_REPAIR, _):
                Donations.GetRepairInfo();
                break;
            case (REFRESH_REPAIR_SINGLE_CARD, DonateSingleRepairItemVO { repairCard: { } repair }):
                view.RefreshRepairCard(repair);
                break;
            case (CLAIM_CARD, DonateSingleCardVO { donateCard: { } card }):
                view.RefreshRepairCard(new DonateRepairItemVO { cardId = card.cardId });
                break;
            case (GET_HELP, _):
                SendNotification(ApplicationFacade.MODULE_FEATURE_HELP, HelpPages.HELP_TYPE.DONATE_CARD);
                break;
        }
    }

    public override void OnModuleSwitchedIn()
    {
        SendNotification("showSideToolBar", NAME);
        MainContainer.SetBackground("Bg/bg_donation");
        UpdateRefundButton();
    }

    public override void OnModulePopup() => Donations.Release();

    protected override void OnNewDay() => Donations.GetCards();

    private void UpdateRefundButton() => SendNotification(
        Donations.Data is { AllClaimedOrRefund: false, endCountDown: <= 0 } ? "showSideToolBarByTag" : "hideSideToolBarByTag", REFUND_CARD);
}
