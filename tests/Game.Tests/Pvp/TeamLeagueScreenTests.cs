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

    [Fact]
    public void OnlyTheTeamsPageClosesWhenTheBattlesBegin()
    {
        AnOpenPageHearsOfTheEndOfItsPeriod("league.teams.deploy", "teamLeague.party.hint", "teamLeague.party.set");
        Server.Trouble.BeSlow(TimeSpan.FromSeconds(3));

        Game.Time.Pass(Model<TournamentProxy>()!.TeamPeriodLeft);
        Game.Step(15);
        Assert.Equal(
            [ApplicationFacade.GET_TOURNAMENT_LIST, ApplicationFacade.MODULE_HOME],
            Model<ModuleStackProxy>()!.moduleStack.Select(module => module.GetModuleName()));
    }
}
