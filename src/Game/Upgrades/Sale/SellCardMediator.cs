namespace Game.Upgrades.Sale;

[StartupMediator(38, ApplicationFacade.MODULE_EVOLVE_SELL_CARD)]
public sealed class SellCardMediator(SellCardView view) : WorkshopMediator(NAME, view)
{
    public const string NAME = "evolve_sell_card_mediator";

    /// <summary>Chooses the older screen with the strip of cards. Read at start-up.</summary>
    public static bool useOldSellCard;

    public override string GetModuleName() => ApplicationFacade.MODULE_EVOLVE_SELL_CARD;

    public override void OnModuleSwitchedIn()
    {
        base.OnModuleSwitchedIn();
        GreyOut("sell");
    }

    [Hears(ApplicationFacade.EVOLVE_SELL_GET_DECK_OK)]
    private void LoadCards() => Fill(ShowCards);

    [Hears(ApplicationFacade.EVOLVE_AC_SELL)]
    private void Sell() => ProxyManager.GetProxy<EvolveProxy>()?.SellCard(view.storage.GetDeckItemGidList());

    [Hears(ApplicationFacade.EVOLVE_SELL_REPLY)]
    private void TellOfSale() => AnnounceSale(() =>
    {
        view.DeleteSoldCards();
        view.ResetData();
    });

    private void ShowCards()
    {
        var deck = CommonProxyProvider.DeckProxy!;
        view.ResetData();
        Open();
        view.setCardList(CardBrowserMediator.canToogleLockCard ? deck.getCardAll() : deck.GetCardInList());
    }

    /// <summary>Tells of the sale; the coins ring when the player has read it.</summary>
    internal static void AnnounceSale(Action clearTable)
    {
        ConfirmationExtension.GetConfirmationVOWithOneButton("upgrade.Sell.succeed").SetGoneHandler(Finish).ShowConfirmView();

        void Finish()
        {
            SoundHelper.PlaySFX(SoundName.ON_SELLCARD);
            clearTable();
        }
    }
}
