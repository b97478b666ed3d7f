namespace Game.Upgrades.Prayer;

public sealed class PrayerMembers : GuildMemberVO
{
    /// <summary>Above 0 while this member can be asked.</summary>
    public int canInvite;

    public int relationship;
}
