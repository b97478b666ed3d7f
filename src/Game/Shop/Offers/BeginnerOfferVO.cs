namespace Game.Shop.Offers;

/// <summary>The offer that new players get for a while.</summary>
public sealed class BeginnerOfferVO : PVPBaseVO
{
    /// <summary>In seconds of the game clock.</summary>
    public long endTime;

    public BeginnerReward? reward_new;
    public int countryFlag;

    /// <summary>The name of the offer's picture.</summary>
    public string otaFlag = "1";

    /// <summary>Parts joined by commas; the first is the gem rate.</summary>
    public string? gemsFactor;
}
