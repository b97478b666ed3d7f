using LocalServer.Guild;

namespace LocalServer.GuildWar.Buildings;

/// <summary>
/// What the inhabitants' guilds achieve among themselves. Each week brings them about half as much as one in which a real player fights, so
/// that a lead has to be won, and kept.
/// </summary>
public static class UnseenWars
{
    private const string WeekEnds = "leaguewar.week";
    private const int LeastMight = 3000, MostMight = 5400;
    private const int LeastWins = 5, MostWins = 11;
    private const int LeastFeats = 300, MostFeats = 700;

    [Hears(Deed.SignedIn)]
    public static void Wake(Player player, Done done)
    {
        if (player.Turn.Agenda.When(WeekEnds) == null)
            PlanNext(player.Turn);
    }

    [OnAgenda(WeekEnds)]
    public static void Count(Turn turn, AgendaEntry entry)
    {
        foreach (var guild in Guilds.All(turn).Where(guild => !guild.HasRealMember))
        {
            var luck = turn.Server.Luck(WeekEnds, guild.Id, turn.Today);
            UnseenMight.Add(turn, guild, luck.Next(LeastMight, MostMight));
            var standing = LeagueStanding.Of(turn, guild);
            (standing.Wins, standing.LastFeats) = (standing.Wins + luck.Next(LeastWins, MostWins + 1), luck.Next(LeastFeats, MostFeats));
        }

        if (turn.Records<Face>().Any(face => !face.IsInhabitant))
            PlanNext(turn);
    }

    private static void PlanNext(Turn turn) => turn.Agenda.Plan(Calendar.At(WeeklyCount.Line, turn.Now).End, WeekEnds);
}
