namespace Game.Cards.Grids;

/// <summary>What a tile of the card grid shows.</summary>
public sealed class UICardPageItemVO
{
    public DeckItemVO? data;

    public UICardPageItemVO()
    {
    }

    public UICardPageItemVO(DeckItemVO? vo, bool marked = false)
    {
        data = vo;
        isMarked = marked;
    }

    public bool isMarked { get; set; }
    public bool IsGray { get; set; }
    public bool ShowRedPoint { get; set; }
}
