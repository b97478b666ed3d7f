namespace Game.Tests.Pvp;

public class TeamLeagueScreenTests : ClientTest
{
    [Fact]
    public void TheTeamsPageTurnsToTheNextPeriod()
    {
        GoHomeAt("league.teams.enrol");
        Model<TournamentProxy>()!.GetTournamentArena();
        Game.Step(1);
        Model<TournamentProxy>()!.Enter3v3();
        Game.Step(1);
        Model<TournamentProxy>()!.Enroll3v3("Tea Party");
        Game.WaitFor(() => World.Root.GetAll<Tournament3v3Enroll>().Count > 0);

        Game.Time.PassTo(Game.Time.UtcNow.AddSeconds(Model<TournamentProxy>()!.TeamPeriodLeft + 1));
        Game.WaitFor(() => World.Root.GetAll<Tournament3v3Party>().Count > 0);
        Assert.Empty(World.Root.GetAll<Tournament3v3Enroll>());
    }
}
