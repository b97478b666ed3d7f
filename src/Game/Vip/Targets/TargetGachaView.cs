namespace Game.Vip.Targets;

/// <summary>The cards of an offer, and beside them the one that is marked.</summary>
[StartupView(91, ApplicationFacade.MODULE_TARGET_GACHA)]
public sealed class TargetGachaView : Component
{
    public const string TG_CONFIRM = "tg_confirm";
    public const string TG_CLEAR = "tg_clear";
    public const string TG_CLOSE = "tg_close";

    public UICardPage cardPage = null!;
    public Card showCard = null!;
    public Label m_effectLabel = null!;
    public Label m_noSelectedLabel = null!;
    public OfferStars stars = null!;

    [SetByCode] public IActionHandler? actionHandler;

    private UICardPageItemVO? showCardVO;
    private TargetGachaVO? dvo;

    /// <summary>Marks the card that was marked before, or else the first.</summary>
    public void setContent(TargetGachaVO pool)
    {
        dvo = pool;
        stars.SetContent(pool.stars);
        cardPage.SetPageContents(pool.cards, 0, UICardPage.ResetRareType.Reset);
        if (cardPage.curItemsVo?.Find(item => Utils.IntToString(item.data!.id) == pool.targetCardID) is { } remembered)
        {
            Select(remembered);
            cardPage.FindSlotObject(remembered.data!.id);
            return;
        }

        if (!string.IsNullOrEmpty(pool.targetCardID))
            actionHandler?.handleAction(TG_CLEAR);
        PingFirstItem();
    }

    public void ShowSelectedCard()
    {
        showCard.SetActive(showCardVO != null);
        showCard.SetDecorator(showCardVO?.data);
        m_effectLabel.SetActive(showCardVO != null);
        m_effectLabel.Text = DataStr.getString("vip.summonSelect.text.intro", dvo?.targetAddRate ?? 0);
        m_noSelectedLabel.SetActive(showCardVO == null);
    }

    public void Reset()
    {
        Select(null);
        cardPage.ClearPageContent(clearData: true);
    }

    protected override void Created()
    {
        cardPage.clickHandler = _ => WorkshopView.Marked;
        cardPage.markCardNatification = (tile, isMarked) => Select(isMarked ? tile.GetData() : null);
        cardPage.OnSortSelectorCreate = () => cardPage.sortSelector!.rareOptionSelectedHandler += (_, _) => PingFirstItem();
    }

    private void PingFirstItem() => Select(cardPage.curItemsVo?.FirstOrDefault());

    private void Select(UICardPageItemVO? item)
    {
        SetMark(showCardVO, false);
        showCardVO = item;
        SetMark(item, true);
        ShowSelectedCard();
    }

    private void SetMark(UICardPageItemVO? item, bool isMarked)
    {
        if (item == null)
            return;
        item.isMarked = isMarked;
        cardPage.FindItemById(item.data!.id)?.Get<UICardPageItem>()?.IsMarked = isMarked;
    }

    private void confirmSelected() => actionHandler?.handleAction(TG_CONFIRM, showCardVO?.data);

    private void OnHomeClick()
    {
        actionHandler?.handleAction(TG_CLOSE);
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.MENU_OPTION_GO_HOME);
    }
}
