namespace Game.Cards.Gallery;

/// <summary>A thousand cards. A tap locks one, and one can be dragged to the place beside them.</summary>
public sealed class CardGridSample : Component
{
    private const int Cards = 1000;
    private const int Families = 150;

    public UICardPage grid = null!;

    /// <summary>Where cards are dropped.</summary>
    public Card chosen = null!;

    public ViewObject place = null!;

    public void Sort() => grid.sortSelector!.Toggle();

    protected override void FirstShown()
    {
        grid.SetHandler(Take, Lock, null);
        grid.SetPageContents(MakeCards(), 0, UICardPage.ResetRareType.Reset);
    }

    private static List<DeckItemVO> MakeCards()
    {
        List<DeckItemVO> families = [.. Enumerable.Range(1, Families).Select(id => GDSProxy.Instance.GetMaxLevelCard(id)).OfType<DeckItemVO>()];
        return families.Count == 0 ? [] : [.. Enumerable.Range(0, Cards).Select(i => Vary(families[i * 7 % families.Count].Clone(), i))];
    }

    private static DeckItemVO Vary(DeckItemVO card, int i)
    {
        card.gid = i + 1;
        card.get = i;
        card.level = 1 + i * 13 % Math.Max(card.maxLevel, 1);
        GDSProxy.Instance._Update_HP_ATK(card);
        card.isFoil = i % 17 == 0;
        card.borderType = i % 23 == 0 ? 1 : 0;
        card.lock_state = i % 31 == 0 ? 1 : 0;
        card.parted = i % 41 == 0 ? 1 : 0;
        return card;
    }

    private static PageEventHandlerResult Lock(UICardPageItem tile)
    {
        var card = tile.GetInnerData()!;
        card.lock_state = card.IsLocked ? 0 : 1;
        tile.RefreshSymbols();
        return default;
    }

    private PageEventHandlerResult Take(UICardPageItem tile)
    {
        if (Pointer.LastHit is not { } under || !under.IsUnder(place))
            return default;
        var card = tile.GetInnerData()!;
        if (card.IsLocked)
            return new PageEventHandlerResult(PageEventHandlerResultId.ERROR, new SimpleEventArgs(ECardPageErrorType.CARD_LOCKED));
        var before = chosen.mData;
        chosen.SetActive(true);
        chosen.SetDecorator(card);
        return before == null
            ? new PageEventHandlerResult(PageEventHandlerResultId.DELETE)
            : new PageEventHandlerResult(PageEventHandlerResultId.REPLACE, new SimpleEventArgs(before));
    }
}
