using LocalServer.Guild;

namespace LocalServer.Pvp.Teams;

public static class TeamMoments
{
    public const string
        Enrolment = "league.teams.enrol", Deployment = "league.teams.deploy", Battles = "league.teams.battle", LateComer = "league.teams.late";

    [Moment(Enrolment)]
    public static void Enrol(Journey journey)
    {
        journey.RiseTo(Unlocks.LevelOf(Feature.Leagues));
        if (journey.Ask(player => Guilds.Of(player) == null))
            journey.Reach("guild.member");
        journey.WaitUntil(Calendar.Next(TeamLeague.Key, journey.Now, TeamLeague.Enrol).Start);
    }

    /// <summary>The player has a team with two of the guild.</summary>
    [Moment(Deployment)]
    public static void Deploy(Journey journey)
    {
        Enrol(journey);
        var members = journey.Post("PvpFightingService.enroll", ("name", "Tea Party"))["members"]!.AsArray();
        foreach (var member in members.Where(member => (int)member!["invite"]! == 1).Take(2))
            journey.Post("PvpFightingService.invite", ("inviteUid", (int)member!["uid"]!));
        journey.WaitFor(TeamLeague.Key, TeamLeague.Deploy);
    }

    /// <summary>The battles are under way, and the player has no team.</summary>
    [Moment(LateComer)]
    public static void ComeLate(Journey journey)
    {
        Enrol(journey);
        journey.WaitFor(TeamLeague.Key, TeamLeague.Battle);
        journey.Wait(Calendar.Hour);
    }

    [Moment(Battles)]
    public static void Battle(Journey journey)
    {
        Deploy(journey);
        journey.WaitFor(TeamLeague.Key, TeamLeague.Battle);
        journey.Wait(2 * Calendar.Hour);
    }
}
