using LocalServer.Guild;
using LocalServer.Guild.Lists;

namespace LocalServer.GuildWar.Buildings;

/// <summary>A guild's place in the league, stored under its id.</summary>
public sealed class LeagueStanding
{
    public const int HighestStage = 5;
    public const int WinsToRise = 3;
    public const int LossesToSink = 3;

    private const int GuildLevelsPerStage = 3;

    public int Stage { get; set; } = 1;

    /// <summary>Wins since the stage last changed; <see cref="Sink"/> has the losses.</summary>
    public int Rise { get; set; }

    public int Sink { get; set; }

    public int Wins { get; set; }

    public int LastFeats { get; set; }

    /// <summary>It takes part in this edition and all that follow; null before its first enrolment.</summary>
    public long? EnrolledFrom { get; set; }

    /// <summary>Its latest war.</summary>
    public int WarId { get; set; }

    public long WarEdition { get; set; } = -1;

    /// <summary>The real players who have fought for it in this season.</summary>
    public HashSet<int> Veterans { get; set; } = [];

    public static LeagueStanding Of(Turn turn, GuildRecord guild) => turn.Record(guild.Id, () => OfFirstDays(turn, guild));

    [AddsToGuild]
    public static void AddTo(Turn turn, GuildRecord guild, JsonObject item)
    {
        var standing = Of(turn, guild);
        (item["stage"], item["winTimes"], item["lastFeat"]) = (standing.Stage, standing.Wins, standing.LastFeats);
    }

    public void Count(bool hasWon, int feats)
    {
        LastFeats = feats;
        if (hasWon)
            (Wins, Rise) = (Wins + 1, Rise + 1);
        else
            Sink++;

        // Nobody falls out of the lowest league, so defeats cost no wins there.
        if (Stage == 1)
            Sink %= LossesToSink;
        if (Rise >= WinsToRise || Sink >= LossesToSink)
            (Stage, Rise, Sink) = (Math.Clamp(Stage + (hasWon ? 1 : -1), 1, HighestStage), 0, 0);
    }

    /// <summary>The inhabitants' guilds have been at war since before the realm was founded.</summary>
    private static LeagueStanding OfFirstDays(Turn turn, GuildRecord guild)
    {
        if (!Roster.Of(turn).GuildIds.Contains(guild.Id))
            return new LeagueStanding();

        var luck = turn.Server.Luck("leaguewar.standing", guild.Id);
        int stage = Math.Min(1 + guild.Level / GuildLevelsPerStage, HighestStage);
        return new LeagueStanding { Stage = stage, Wins = (stage - 1) * WinsToRise + luck.Next(2 * WinsToRise), LastFeats = luck.Next(700, 1500) };
    }
}
