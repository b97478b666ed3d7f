namespace Game.Upgrades.Prayer;

/// <summary>Pages of cards with their prices, of which the player chooses one: for a prayer, or for a donation.</summary>
public sealed class PrayerCardsView : Component, IShowView
{
    private const int PageViews = 3;

    public UIDraggablePages draggablePages = null!;
    public PrayerCardCollector pagePrefab = null!;
    public PictureButton imgBtn_pary = null!;
    public Label lab_button = null!;

    /// <summary>Stands in the button's place while a prayer runs.</summary>
    public Label lab_prayer = null!;

    /// <summary>Gets the card that was confirmed; true closes the chooser.</summary>
    public Func<PrayCardItemVo, bool>? OnPrayerClick;

    private readonly List<PrayerCardCollector> cardCollectors = [];
    private PrayCardItemVo[] cards = [];
    private PrayCardItemVo? curChooseCard;
    private bool isCandle = true;

    [SetByCode, NotCopied]
    public Action<bool>? OnShow { get; set; }

    public void ShowView(bool show)
    {
        SetActive(show);
        OnShow?.Invoke(show);
    }

    public void SetContent(PrayCardsVo? cardsVo, bool hasPrayer)
    {
        cards = cardsVo?.prayCards ?? [];
        int perPage = pagePrefab.m_cards.Length;
        int pages = Math.Max(1, (cards.Length + perPage - 1) / perPage);
        if (cardCollectors.Count == 0)
            draggablePages.InitPage(pages, draggablePages.GetInParents<Panel>()!.ClipSize, PageViews, MakePage, FillPage, null);
        else
            draggablePages.SetMaxPageNum(pages);
        draggablePages.SetCurrentPage(0);
        UpdatePrayerStatus(hasPrayer);
        SetChooseBox(null);
    }

    public void UpdatePrayerStatus(bool hasPrayer)
    {
        lab_prayer.SetActive(hasPrayer);
        imgBtn_pary.SetActive(!hasPrayer);
    }

    /// <summary>Whether prices are candles, or gems.</summary>
    public void SetItemCostId(bool candles)
    {
        isCandle = candles;
        cardCollectors.ForEach(Fill);
    }

    public void SetButtonLabel(string text) => lab_button.Text = text;

    private void SetChooseBox(PrayerCard? cell)
    {
        curChooseCard = cell?.prayCardVo;
        imgBtn_pary.isEnabled = curChooseCard != null;
        cardCollectors.ForEach(Fill);
    }

    private bool MakePage(int pageIdx, out ViewObject? view)
    {
        var page = pagePrefab.Copy(draggablePages.Object);
        Array.ForEach(page.m_cards, cell => cell.OnCardClick = SetChooseBox);
        cardCollectors.Add(page);
        view = page.Object;
        return true;
    }

    private void FillPage(int pageIdx, ref ViewObject view, bool isCurrentPage)
    {
        var page = view.Get<PrayerCardCollector>()!;
        page.Number = pageIdx;
        Fill(page);
    }

    private void Fill(PrayerCardCollector page)
    {
        for (int i = 0; i < page.m_cards.Length; i++)
        {
            var offer = cards.ElementAtOrDefault(page.Number * page.m_cards.Length + i);
            page.m_cards[i].SetContent(offer, isCandle, offer == curChooseCard);
        }
    }

    private void OnConfirm()
    {
        if (curChooseCard != null && OnPrayerClick?.Invoke(curChooseCard) != false)
            OnClose();
    }

    private void OnClose() => ShowView(false);
}
