namespace Game.Upgrades.Foil;

/// <summary>The foil materials that a player owns for the cards of one clan.</summary>
public sealed class FoilMarksVO
{
    public int clan;
    public int commonItemId;
    public int commonItemCount;
    public int rareItemId;
    public int rareItemCount;
    public int recastItemId;
    public int recastItemCount;
    public int doubleItemId;
    public int doubleItemCount;
}
