namespace Game.Cards.Catalog;

/// <summary>What a tile of the card group pages shows.</summary>
public sealed class UICardGroupPageItemVO
{
    public UICardGroupPageItemVO()
    {
    }

    public UICardGroupPageItemVO(IReadOnlyList<DeckItemVO>? vo, bool marked = false)
    {
        Datas = vo;
        isMarked = marked;
    }

    /// <summary>The group's cards, in the order shown.</summary>
    public IReadOnlyList<DeckItemVO>? Datas { get; set; }

    public string? GroupName { get; set; }
    public int GroupId { get; set; }

    /// <summary>Above 0 once the group is complete.</summary>
    public int IsCollect { get; set; }

    public bool isMarked { get; set; }
}
