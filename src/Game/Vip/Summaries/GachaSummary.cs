namespace Game.Vip.Summaries;

/// <summary>Cards and equipment side by side, with the values of the one in the middle.</summary>
[StartupView(21, ApplicationFacade.MODULE_GACHA_SUMMARY)]
public sealed class GachaSummary : Component
{
    public SummaryItem itemPrefab = null!;
    public HScrollListFocus cardList = null!;
    public Label topMsg = null!;
    public Label cardName = null!;
    public Label cardRarity = null!;
    public Label cardHP = null!;
    public Label cardATK = null!;
    public Label cardCost = null!;

    /// <summary>What only cards have.</summary>
    public ViewObject cardValues = null!;

    public ViewObject vipRetryPanel = null!;
    public PictureButton vipRetryButton = null!;
    public Label vipRetryCount = null!;

    private SummaryItem? focus;
    private bool loadInfo;

    /// <summary>Cards from elsewhere come here too, and a summon may still be open that the player has left by another way.</summary>
    private bool isSummon;

    /// <summary>The card or piece in the middle.</summary>
    public object? focusData => focus?.Data;

    private static GachaProxy? Summons => ProxyManager.GetProxy<GachaProxy>();

    /// <summary>Sorts the result's cards, the best first.</summary>
    public void SetViewContent(GachaResultVO result)
    {
        if (result.drop is { cardList: { } cards } drop)
            drop.cardList = [.. cards.OrderByDescending(card => card.star)];
        isSummon = !string.IsNullOrEmpty(result.curGachaId);
        Fill(result.drop?.cardList ?? [], result.drop?.equipList ?? [], result.gachaTopMessage);
        loadInfo = result.loadInfo;
    }

    /// <summary>Shows cards in the order given.</summary>
    public void SetCards(List<DeckItemVO> cards)
    {
        isSummon = false;
        Fill(cards, [], caption: null);
        loadInfo = false;
    }

    /// <summary>Puts the card of a retry in the place of the one in the middle.</summary>
    public void replaceCard(GachaResultVO result)
    {
        if (focus is not { Data: DeckItemVO } item || result.drop?.cardList is not [var card, ..])
            return;
        item.SetContent(card);
        Focus(item.Object);
    }

    protected override void Created()
    {
        cardList.focusCallback = Focus;
        Follow(static () => PlayerInfoProxy.GetPlayerInfo() is { VIPLeftSecs: >= 1 }, isVip => vipRetryButton.isEnabled = isVip);
    }

    private void Fill(List<DeckItemVO> cards, List<EquipmentData> pieces, string? caption)
    {
        cardList.RemoveAll();
        focus = null;
        foreach (object thing in (object[])[.. cards, .. pieces])
        {
            var item = itemPrefab.Copy(cardList.dragPanel.Object);
            item.SetContent(thing);
            cardList.AddItem(item.Object);
        }

        cardList.ResetFocus();
        Focus(cardList.itemsList.FirstOrDefault());
        topMsg.Text = caption ?? DataStr.getString("gacha.eqresultTitle", cards.Count, pieces.Count);
    }

    private void Focus(ViewObject? item)
    {
        focus?.focusSprite.SetActive(false);
        focus = item?.Get<SummaryItem>();
        focus?.focusSprite.SetActive(true);

        cardValues.Active = focusData is DeckItemVO;
        cardName.Text = focusData is EquipmentData piece ? Names.OfItem(piece.subtype) : "";
        if (focusData is DeckItemVO card)
        {
            cardName.Text = Names.OfCard(card.id);
            (cardHP.Text, cardATK.Text, cardCost.Text) = (Utils.IntToString(card.HP), Utils.IntToString(card.ATK), Utils.IntToString(card.cost));
            cardRarity.Text = $"[FFD190]{DataStr.getString("common.card.rarity.label")}[-]{StringCommon.GetRarityName(card.star)}";
        }

        UpdateRetryPanel();
    }

    /// <summary>Only cards can be summoned again.</summary>
    private void UpdateRetryPanel()
    {
        vipRetryPanel.Active =
            isSummon && focusData is DeckItemVO && Summons is { gachaCanRetry: true, isMultiSummary: true } && TutorialState.IsFirstStageOver;
        vipRetryCount.Text = DataStr.getString("vip.gacha.text.times", Summons?.gachaRetryCount ?? 0);
    }

    private void OnDetails() => focus?.OnClick();

    private void OnRetry() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.GACHA_VIP_RETRY, focusData);

    private void GoHome()
    {
        Summons?.Leave(SummonStage.Batch);
        if (loadInfo)
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_HOME);
        else
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.MENU_OPTION_GO_HOME);
    }
}
