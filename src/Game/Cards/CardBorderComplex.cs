namespace Game.Cards;

/// <summary>A card's frame made of several sprites.</summary>
public partial class CardBorderComplex : CardBorder
{
    public Sprite? sp_frame;
    public Sprite? sp_top;
    public Sprite? sp_clan;
    public Sprite? sp_cost;
    public Sprite? sp_bottom;
    public Sprite? sp_level;
}
