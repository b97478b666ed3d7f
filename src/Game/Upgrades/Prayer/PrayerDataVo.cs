namespace Game.Upgrades.Prayer;

/// <summary>The player's prayer, and what guild mates ask of them.</summary>
public sealed class PrayerDataVo
{
    /// <summary>Above 0 while a prayer runs.</summary>
    public int prayCardId;

    public int candleMax;
    public int candleCur;
    public int prayDays;

    /// <summary>Invitations that the player may still send.</summary>
    public int inviteTimes;

    /// <summary>Candles that the player may still light for others.</summary>
    public int prayTimes;

    public InviteInfoVo[] inviteInfo = [];
}
