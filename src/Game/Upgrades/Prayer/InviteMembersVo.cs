namespace Game.Upgrades.Prayer;

/// <summary>The guild mates who can be asked for a candle.</summary>
public sealed class InviteMembersVo : BaseVO
{
    public PrayerMembers[] allMembers = [];
    public int inviteTimes;
}
