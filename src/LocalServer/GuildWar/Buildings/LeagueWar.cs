using LocalServer.Guild;

namespace LocalServer.GuildWar.Buildings;

/// <summary>A war between two guilds. It is stored under the id of the one that sought it, until that one seeks the next.</summary>
public sealed class LeagueWar
{
    /// <summary>The calendar's line of the wars.</summary>
    public const string Line = "leaguewar";

    public long Edition { get; set; }

    /// <summary>Always two.</summary>
    public List<WarCamp> Camps { get; set; } = [];

    public static WarPhase PhaseAt(long now) => Enum.Parse<WarPhase>(Calendar.At(Line, now).Phase, ignoreCase: true);

    public static Period PeriodOf(long edition, WarPhase phase) => Calendar.Line(Line).Of(edition, phase.ToString().ToLowerInvariant());

    /// <summary>The war that the guild is in now, if any.</summary>
    public static LeagueWar? Of(Turn turn, int guildId) =>
        turn.Find<LeagueStanding>(guildId) is { } standing && standing.WarEdition == Calendar.At(Line, turn.Now).Edition
            ? turn.Find<LeagueWar>(standing.WarId)
            : null;

    /// <summary>The two camps as the player sees them, or a refusal unless their guild is at war and this phase runs.</summary>
    public static (WarCamp Own, WarCamp Rival) Require(Player player, WarPhase phase, GuildRank least = GuildRank.Member)
    {
        player.Require(Feature.Wars);
        var guild = Guilds.Require(player, least);
        Refusal.Unless(PhaseAt(player.Now) == phase, phase == WarPhase.Prepare ? LeagueWarError.PostsClosed : LeagueWarError.BattleOver);
        var war = Of(player.Turn, guild.Id) ?? throw new Refusal(LeagueWarError.NoWar);
        return (war.CampOf(guild.Id), war.RivalOf(guild.Id));
    }

    /// <summary>Takes out the player and the party that they have posted. Their feats stay with the guild.</summary>
    [OnLeaving]
    public static void Forget(Player player)
    {
        foreach (var war in player.Turn.Records<LeagueWar>())
        {
            foreach (var camp in war.Camps)
            {
                if (camp.PostOf(player.Uid) is { } post)
                    post.Relieve(player.Uid, war.RivalOf(camp.GuildId));
                if (camp.Warriors.Remove(player.Uid, out var warrior))
                    camp.FormerFeats += warrior.Feats;
            }
        }

        foreach (var standing in player.Turn.Records<LeagueStanding>())
            standing.Veterans.Remove(player.Uid);
    }

    public WarCamp CampOf(int guildId) => Camps.Single(camp => camp.GuildId == guildId);

    public WarCamp RivalOf(int guildId) => Camps.Single(camp => camp.GuildId != guildId);
}
