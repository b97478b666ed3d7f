namespace Game.Cards;

/// <summary>A card and how likely it is to be drawn.</summary>
public sealed class CardVO
{
    public int id;
    public int weight;
}
