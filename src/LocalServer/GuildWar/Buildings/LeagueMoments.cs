namespace LocalServer.GuildWar.Buildings;

/// <summary>The ways into the league war's phases, for a guild's leader.</summary>
public static class LeagueMoments
{
    [Moment("leaguewar.enrol")]
    public static void Enrol(Journey journey)
    {
        journey.RiseTo(Unlocks.LevelOf(Feature.Wars));
        journey.Reach("guild.leader");
        journey.WaitFor(LeagueWar.Line, "enrol");
    }

    [Moment("leaguewar.prepare")]
    public static void Prepare(Journey journey)
    {
        Enrol(journey);
        journey.Post("GVGService.attendGVG", ("timeID", Calendar.At(LeagueWar.Line, journey.Now).Edition));
        journey.WaitFor(LeagueWar.Line, "prepare");
    }

    [Moment("leaguewar.battle")]
    public static void Battle(Journey journey)
    {
        Prepare(journey);
        journey.WaitFor(LeagueWar.Line, "battle");
    }

    /// <summary>The inhabitants have fought, and ten minutes are left.</summary>
    [Moment("leaguewar.late")]
    public static void Late(Journey journey)
    {
        Battle(journey);
        journey.WaitUntil(Calendar.At(LeagueWar.Line, journey.Now).End - 10 * Calendar.Minute);
    }
}
