namespace Game.Upgrades.Prayer;

/// <summary>The guild mates who can be asked for a candle.</summary>
public class InviteMembersVo : BaseVO
{
    public PrayerMembers[] allMembers = [];
    public int inviteTimes;
}
