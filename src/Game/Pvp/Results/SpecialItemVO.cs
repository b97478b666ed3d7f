namespace Game.Pvp.Results;

/// <summary>The items of an event that a battle has brought.</summary>
public sealed class SpecialItemVO
{
    public int itemId;
    public int points;
}
