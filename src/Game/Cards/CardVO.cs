namespace Game.Cards;

/// <summary>A card and how likely it is to be drawn.</summary>
public class CardVO
{
    public int id;
    public int weight;
}
