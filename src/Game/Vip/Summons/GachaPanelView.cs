using System.Globalization;

namespace Game.Vip.Summons;

/// <summary>The offers below each other, under an advertised card.</summary>
[StartupView(2, ApplicationFacade.MODULE_GACHA)]
public sealed class GachaPanelView : Component
{
    private const float BannerHeight = 164;
    private const float RowHeight = 440;

    public GachaItemView itemPrefab = null!;
    public GachaItemView boxItemPrefab = null!;
    public GachaAdCard gachaAd = null!;
    public Table itemTable = null!;
    public ScrollPanel dragPanel = null!;
    public Label fpCount = null!;
    public Label ticketsCount = null!;
    public DeckStatus deckStatus = null!;
    public GachaRecentView gachaRecentView = null!;
    public TierGachaRewardDialog tierRewardDialog = null!;

    /// <summary>A summon button was pressed, and the player can pay.</summary>
    public Action<GachaItemVO>? listItemClickHandler;

    /// <summary>The player has used a row.</summary>
    public Action? extraBonusCardClickCallBack;

    /// <summary>An offer's time was up, and its row has gone. Another edition may follow at once.</summary>
    public Action? OfferEnded;

    private readonly List<GachaItemView> gachaItemList = [];
    private List<GachaItemVO> offers = [];

    public IReadOnlyList<GachaItemView> Rows => gachaItemList;

    /// <param name="resetPosition">Scrolls back to the start, or to the offer that the list has in focus.</param>
    public void SetContent(GachaListVO list, bool resetPosition)
    {
        offers = [.. (list.gacha ?? []).OrderBy(offer => offer.isBoxGacha).ThenBy(offer => offer.Number)];
        var advert = list.banner?.FirstOrDefault();
        gachaAd.SetActive(advert != null);
        gachaAd.SetAdContent(advert);
        FillRows();
        if (!resetPosition)
            return;

        dragPanel.ResetPosition();
        int focus = offers.FindIndex(offer => offer.TierKey == list.focusGachaId || "Gacha_" + offer.gachaId == list.focusGachaId);
        if (focus < 0)
            return;
        dragPanel.MoveRelative(new Vector3(0, (advert == null ? 0 : BannerHeight) + focus * RowHeight, 0));
        dragPanel.RestrictWithinBounds(instant: true);
    }

    public void showExtraRewards(List<QuestRewardNewVO> rewards, Action closed)
    {
        tierRewardDialog.setRewards([.. rewards], -1, -1);
        tierRewardDialog.closeCallback = closed;
        tierRewardDialog.show(true);
    }

    public void pingFTEObjext(string name)
    {
        if (name == "fte_hint_gacha_button" && gachaItemList is [var first, ..])
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.FTE_PONG_HINT_OBJECT_NO_CHANGE_POS, first.button.button);
    }

    protected override void Created()
    {
        fpCount.Counts("friendpoint");
        ticketsCount.Counts(SummonCost.SummonStone);
        deckStatus.lb_cardNum.CountsCards();
    }

    protected override void Enabled() => gachaRecentView.SetActive(false);

    protected override void Frame()
    {
        if (offers.RemoveAll(offer => offer.HasEnded) == 0)
            return;
        FillRows();
        OfferEnded?.Invoke();
    }

    private void FillRows()
    {
        for (int i = 0; i < offers.Count; i++)
        {
            var row = RowFor(i, offers[i]);
            row.SetActive(true);
            row.SetContent(offers[i]);
        }

        foreach (var spare in gachaItemList.Skip(offers.Count))
            spare.SetActive(false);
        itemTable.Reposition();
    }

    /// <summary>The row at this place, made anew unless it is of the offer's kind.</summary>
    private GachaItemView RowFor(int index, GachaItemVO offer)
    {
        var old = gachaItemList.ElementAtOrDefault(index);
        if (old?.data?.isBoxGacha == offer.isBoxGacha)
            return old;

        var row = (offer.isBoxGacha ? boxItemPrefab : itemPrefab).Copy(itemTable.Object);
        row.Object.Name = (index + 1).ToString("0000", CultureInfo.InvariantCulture);
        row.button.clickHandler = ItemClickHandler;
        row.setDoNotResetPositionAction(extraBonusCardClickCallBack);
        if (old != null)
        {
            old.Object.DestroyNow();
            gachaItemList.RemoveAt(index);
        }

        gachaItemList.Insert(index, row);
        return row;
    }

    private void ItemClickHandler(GachaItemVO offer) => listItemClickHandler?.Invoke(offer);

    private void Explain(string key) => ConfirmationExtension.Tell(key);

    private void ExplainCards() => WorkshopView.ExplainCardCount();

    private void GoHome() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.MENU_OPTION_GO_HOME);
}
