namespace Game.Vip;

/// <summary>An offer to summon cards.</summary>
public class GachaItemVO
{
    public string? name;
    public string? gachaId;

    /// <summary>The ways to pay one summon, tried in this order.</summary>
    public List<GachaCostVO>? cost;

    /// <summary>How many summons one press pays for: "1," and the most, for as many as the player can pay, or "0," and the number.</summary>
    public string? keepTimes;

    public string? desc;
    public int stars;
    public string? pic;
}
