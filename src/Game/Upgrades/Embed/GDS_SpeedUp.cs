namespace Game.Upgrades.Embed;

/// <summary>The price of one speed level of a card.</summary>
public sealed class GDS_SpeedUp
{
    public int speed;
    public int stone_id;
    public int stone_cost;
    public int gold_cost;
}
