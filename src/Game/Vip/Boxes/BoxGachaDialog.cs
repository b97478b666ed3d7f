namespace Game.Vip.Boxes;

/// <summary>The cards of a box, with a mark on those that are drawn.</summary>
[StartupView(3, ApplicationFacade.MODULE_BOX_GACHA)]
public sealed class BoxGachaDialog : Component
{
    public UICardPage cardPage = null!;
    public GachaSummonButton btnSummon = null!;
    public Label allCollectLabel = null!;
    public Label leftCardLabel = null!;
    public TopStatusBar topBar = null!;
    public BoxGachaFinalRewardDialog finalRewardDialog = null!;

    public GachaItemVO? Offer { get; private set; }

    public void SetContent(BoxGachaRewardVO box)
    {
        Offer = box.gachaItem;
        cardPage.SetPageContents(
            box.finalDeck.ConvertAll(card => new UICardPageItemVO(card, card.collected == 1)), 0, UICardPage.ResetRareType.Reset);
        ShowOffer();
    }

    /// <summary>What a draw costs and how many are left. An empty box puts a ring on the button that fills it.</summary>
    public void ShowOffer()
    {
        if (Offer is not { } offer)
            return;

        topBar.ShowTitle(true, offer.name);
        btnSummon.SetContent(offer);
        btnSummon.SetActive(offer.canDoGacha);
        allCollectLabel.SetActive(!offer.canDoGacha);
        leftCardLabel.Text = DataStr.getString("boxGacha.gacha.remaining", offer.leftCardCount);
        ApplicationFacade.Instance.SendNotification(
            ApplicationFacade.SET_SIDE_BAR_RING, new SideButtonCountdownVO("resetBoxGacha", 0, !offer.canDoGacha, false, null, null, false));
    }

    protected override void Created()
    {
        cardPage.clickHandler = _ => new PageEventHandlerResult(PageEventHandlerResultId.SHOWINFO);
        topBar.SetClickResponse(
            EStatusComponentID.ESC_CardNum, _ => ConfirmationExtension.Tell("chrome.card.confirmation"));
    }

    protected override void Enabled()
    {
        topBar.HideAll();
        topBar.SetStatusValue(EStatusComponentID.ESC_CardNum);
    }

    private void OnFinalReward()
    {
        finalRewardDialog.SetActive(true);
        finalRewardDialog.SetContent(Offer?.finalReward);
    }
}
