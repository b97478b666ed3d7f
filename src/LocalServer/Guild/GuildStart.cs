using LocalServer.Guild.Gifts;
using LocalServer.Guild.Members;

namespace LocalServer.Guild;

/// <summary>Players who begin in a guild.</summary>
public static class GuildStart
{
    private const int RichGiftPoints = 620;

    [StartsWith(StartingState.Rich, Order = 50)]
    public static void Enrich(Player player)
    {
        JoinLikeMinds(player);
        GuildGifts.AddPoints(player, RichGiftPoints);
    }

    /// <summary>As a member of the open guild whose people are most like the player.</summary>
    [Moment("guild.member")]
    public static void JoinOne(Journey journey)
    {
        journey.RiseTo(Unlocks.LevelOf(Feature.Guild));
        journey.Do(JoinLikeMinds);
    }

    /// <summary>As the leader of such a guild, whose former leader has handed it over.</summary>
    [Moment("guild.leader")]
    public static void LeadOne(Journey journey)
    {
        JoinOne(journey);
        journey.Do(player =>
        {
            var guild = Guilds.Require(player);
            var leader = player.Turn.Other(guild.Leader.Uid);
            if (guild.Member(player.Uid)!.Rank == GuildRank.Member && guild.Officers >= guild.MostOfficers)
                MemberActions.Demote(leader, player.Turn.Other(guild.Members.Last(member => member.Rank == GuildRank.Officer).Uid));
            while (guild.Leader.Uid != player.Uid)
                MemberActions.Promote(leader, player);
        });
    }

    private static void JoinLikeMinds(Player player)
    {
        if (Guilds.Of(player) != null)
            return;
        int strength = Face.Of(player).Strength;
        var open = Guilds.All(player.Turn).Where(guild => guild is { JoinRule: JoinRule.Anyone, HasRoom: true, IsDisbanding: false });
        Guilds.Join(player, open.MinBy(guild => Rivals.Distance(Guilds.StrengthOf(player.Turn, guild) / guild.Members.Count, strength))!);
    }
}
