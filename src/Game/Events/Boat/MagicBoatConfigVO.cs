namespace Game.Events.Boat;

/// <summary>What a fusion takes to make a card of this many stars, and which cards it may make.</summary>
public sealed class MagicBoatConfigVO
{
    public int star;
    public int mat;
    public int time;
    public int gold;
    public CardVO[]? cards;
}
