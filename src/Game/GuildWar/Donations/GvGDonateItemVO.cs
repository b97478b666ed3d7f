namespace Game.GuildWar.Donations;

/// <summary>One thing that an upgrade needs.</summary>
public sealed class GvGDonateItemVO
{
    public int count;
    public int donated;

    /// <summary>What one is worth.</summary>
    public int gems;

    public RewardItemVO? extra;
    public float donatedPer;

    public bool IsGold => extra is { type: GDS_TYPE.T_PLAYERINFO, subtype: PLAYER_SUBTYPE.ST_GOLD };

    public bool IsSameThing(GvGDonateItemVO other) => (extra?.type, extra?.subtype) == (other.extra?.type, other.extra?.subtype);

    public static GvGDonateItemVO initByGold(int goldCount, int goldDonated) => new()
    {
        count = goldCount,
        donated = goldDonated,
        extra = new RewardItemVO { type = GDS_TYPE.T_PLAYERINFO, subtype = PLAYER_SUBTYPE.ST_GOLD },
    };
}
