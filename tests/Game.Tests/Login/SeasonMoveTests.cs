namespace Game.Tests.Login;

public sealed class SeasonMoveTests : ClientTest
{
    [Fact]
    public void APartysCardCanBeKeptAndAnApplicationBarsTheOtherUntilItIsWithdrawn()
    {
        GoHome();
        Show("Afresh");
        Press(MigrationMediator.APPLY);
        var leader = World.Root.GetAll<UICardPageItem>().First(tile => tile.GetInnerData()?.gid == PlayerInfoProxy.GetPlayerInfo()!.leaderCard!.gid);
        int gid = leader.GetInnerData()!.gid;
        Game.Tap(leader);
        Game.WaitFor("1 / 12");
        Game.Tap("Keep");
        Confirm("teamLeague.button.enrolled");
        WaitForHome();
        Assert.Equal($"[{gid}]", Sent("MigrationService.apply")[0]["saveList"]);

        Show("Whole");
        Press(MigrationMediator.APPLY);
        Confirm("error.10944");
        Game.Tap("CloseDetail");
        Game.Tap("Afresh");
        Game.Step(1);
        Game.Tap("Withdraw");
        Game.WaitFor("Move");
        Game.Step(1);
        Game.Tap("CloseDetail");
        Game.Tap("Whole");
        Press(MigrationMediator.APPLY);
        Confirm("teamLeague.button.enrolled");
        Assert.Null(Sent("MigrationService.apply")[1]["saveList"]);
    }

    private void Show(string offer)
    {
        Press(MigrationMediator.ENTER);
        Game.Tap(offer);
    }

    private void Press(string button)
    {
        Send(ApplicationFacade.SIDE_BAR_CLICK, button);
        Game.Step(1.5f);
    }

    private void Confirm(string notice)
    {
        Game.WaitFor(DataStr.getString(notice));
        Game.Step(0.5f);
        Game.Tap("OK");
        Game.Step(0.5f);
    }
}
