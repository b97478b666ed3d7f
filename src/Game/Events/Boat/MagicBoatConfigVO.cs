namespace Game.Events.Boat;

/// <summary>What one fusion takes that makes a card of so many stars, and which cards it may make.</summary>
public sealed class MagicBoatConfigVO
{
    public int star;
    public int mat;
    public int time;
    public int gold;
    public CardVO[]? cards;
}
