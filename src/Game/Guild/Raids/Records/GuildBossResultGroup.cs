namespace Game.Guild.Raids.Records;

/// <summary>Members who roll for the same prize.</summary>
public sealed class GuildBossResultGroup
{
    /// <summary>From 0.</summary>
    public int groupId;

    public List<GuildBossResultMember>? members;

    public static string TitleOf(int group) => DataStr.getString("guild.boss.rewardGroup_" + Utils.IntToString(group + 1));
}
