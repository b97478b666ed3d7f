namespace Game.Tests.Pvp;

public class TeamLeagueScreenTests : ClientTest
{
    [Theory]
    [InlineData("league.teams.deploy", "teamLeague.party.hint", "teamLeague.party.set")]
    [InlineData("league.teams.enrol", "teamLeague.description.enroll", "error.20209")]
    public void AnOpenPageHearsOfTheEndOfItsPeriod(string moment, string before, string after)
    {
        GoHomeAt(moment);
        Model<TournamentProxy>()!.GetTournamentArena();
        Game.Step(1);
        Model<TournamentProxy>()!.LoadTeamAgain(() => { });
        Game.WaitFor(DataStr.getString(before));

        Game.Time.Pass(Model<TournamentProxy>()!.TeamPeriodLeft);
        Game.WaitFor(DataStr.getString(after));
    }
}
