using LocalServer.Guild;
using LocalServer.Guild.Raids;
using LocalServer.Players;

namespace Game.Tests.Guild;

public sealed class RaidScreenTests : ClientTest
{
    [Theory]
    [InlineData("oolll", "2 3")]
    [InlineData("ollll", "1 2")]
    [InlineData("oooo", "3 4")]
    [InlineData("o", "")]
    public void TheHighestOpenLevelAndTheNextAreOffered(string levels, string offered)
    {
        List<ChildBossVO> all = [.. levels.Select((level, index) => new ChildBossVO { childId = index + 1, locked = level == 'l' })];
        Assert.Equal(offered, string.Join(' ', GuildBossView.Offered(all).Select(level => level.childId)));
    }

    [Fact]
    public void AResultWithoutTimeLeftDoesNotAskForItself()
    {
        GoHome(StartingState.Rich);
        GuildBossProxy.Instance!.GetResult(Unleash());
        Game.WaitFor("The raid is on");
        Game.Step(10);
        Assert.Single(Sent("GuildService.viewResult"));
    }

    [Fact]
    public void TheStandingsTellOfABossThatGetsAway()
    {
        GoHome(StartingState.Rich);
        int battleId = Unleash();
        ChangePlayer(player =>
        {
            var raid = LatestOf(player);
            raid.Boss.Ends = player.Now + 5;
            player.Turn.Agenda.Plan(raid.Boss.Ends, "raid.escape", Guilds.Require(player).Id);
        });
        GuildBossProxy.Instance!.GetResult(battleId);
        Game.WaitFor("The raid is on");
        Game.WaitFor("The boss got away", 20);
    }

    [Fact]
    public void WhoHasRolledInAnotherWindowIsNotAskedAgain()
    {
        GoHome(StartingState.Rich);
        int battleId = Unleash();
        ChangePlayer(player =>
        {
            var raid = LatestOf(player);
            raid.Book(LocalServer.People.Face.Of(player), level: 1, damage: 5, hasWon: true);
            raid.Boss.Health = 0;
            GuildRaids.End(player.Turn, Guilds.Require(player), raid);
        });
        GuildBossProxy.Instance!.GetResult(battleId);
        Game.WaitFor("Roll");
        ChangePlayer(player => GuildRaids.Roll(player, Guilds.Require(player), LatestOf(player)));
        Game.Step(1);
        Game.Tap("Roll");
        Game.WaitFor("You have no roll in this raid now.");
        Game.Step(1);
        Game.Tap("OK");
        Game.WaitFor(() => !World.Root.GetAll<GuildBossResultView>().Single().rollPanel.Active);
    }

    [Fact]
    public void ARefusedContinueLeadsBackToTheChoice()
    {
        GoHome(StartingState.Rich);
        Server.Trouble.Change("GuildService.battle", reply => reply["battle"]?["winner"] = "rival");
        Charge();
        Game.WaitFor("Fight on", 600);
        var exits = World.Root.GetAll<GuildBossView>().Single().exits;
        Assert.DoesNotContain(exits, static exit => exit.isEnabled);
        Game.Step(1);
        Game.Tap("Fight on");
        Game.WaitFor("It is too late to fight on.");
        Game.Step(1);
        Game.Tap("OK");
        Game.WaitFor("Assault");
        Game.WaitFor(() => Touch);
        Assert.All(exits, static exit => Assert.True(exit.isEnabled));
    }

    [Fact]
    public void AfterAWonFightTheBossShowsItsWholeHealthAgain()
    {
        GoHome(StartingState.Rich);
        Charge();
        Game.WaitFor("Onward", 600);
        var raid = World.Root.GetAll<GuildBossView>().Single();
        Assert.InRange(raid.battleData!.HP, 1, raid.battleData.maxHP - 1);
        Assert.Equal(raid.battleData.HP, ((BossForce)raid.guest).lastHp);
    }

    [Fact]
    public void WhoeverClosesTheWindowOnAFightHearsItsOutcomeAtHome()
    {
        GoHome(StartingState.Rich);
        Charge();
        Game.WaitFor(() => Sent("GuildService.battle").Count == 1 && Touch);
        Game.Step(3);
        Restart();
        WaitForHome();
        Game.Step(1);
        Assert.Contains(DataStr.getString("battle.left.won"), Game.Texts);
    }

    [Fact]
    public void TheLairsBarFollowsALimitThatRoseOverIt()
    {
        GoHome(StartingState.Rich);
        EnterLair();
        ReceiveOnTheWay(Goods.Of(PlayerValue.MaxMana, 30));
        Game.WaitFor("170/200");
    }

    [Fact]
    public void TheLandscapeIsKeptUntilTheRaidIsLeft()
    {
        GoHome(StartingState.Rich);
        EnterLair();
        Game.Tap("Charge!");
        var land = World.Root.GetAll<GuildBossView>().Single().landscape.backGround;
        Game.WaitFor(land.IsLoaded);
        Game.Step(1);
        Game.Tap("Status");
        Game.WaitFor("The raid is on");
        Game.Step(1);
        Game.Key(Key.Escape);
        Game.WaitFor("Assault");
        Assert.True(land.IsLoaded());
        Game.Step(1);
        Game.Key(Key.Escape);
        Game.Step(1);
        Assert.False(land.IsLoaded());
    }

    /// <summary>The bosses change their places at the end of a rest.</summary>
    [Theory]
    [InlineData(0.4f, 0)]
    [InlineData(0.8f, 1)]
    public void WhoUnleashesABossHasSeenItInThatPlace(float pause, int unleashed)
    {
        GoHomeAt("guild.leader");
        ChangePlayer(player =>
        {
            var raid = GuildRaids.Unleash(player, RaidBoss.All[2]);
            GuildRaids.End(player.Turn, Guilds.Require(player), raid);
            raid.EndedAt -= GuildRaids.RestSeconds - 10;
        });
        Open(ApplicationFacade.MODULE_QUEST);
        QuestProxy.Instance!.GetMaps(MapKinds.Guild);
        Game.Step(2);
        Game.Tap(World.Root.GetAll<MapListItemView>().First(static item => item.questMapVO?.mapType == MapKinds.Guild));
        Game.Step(1);
        var first = World.Root.GetAll<GuildBossListItem>()[0];
        Assert.Equal(GuildBossVO.Over, first.bossVO!.status);

        using var window = new PlayersWindow(Game);
        Game.WaitFor(() => first.bossVO!.status == GuildBossVO.Idle);
        Game.Step(pause);
        Game.Tap(first.actionButton);
        Game.Step(1);
        Assert.Equal(unleashed, Sent("GuildService.unleashBoss").Count);
    }

    private static Raid LatestOf(LocalServer.Players.Player player) => GuildRaids.Of(player.Turn, Guilds.Require(player)).Latest!;

    /// <summary>Starts a fight at the first level of a new raid.</summary>
    private void Charge()
    {
        EnterLair();
        Game.Tap("Charge!");
        Game.Step(1);
        Game.Tap("Level1");
    }

    private void EnterLair()
    {
        GuildBossProxy.Instance!.ViewBoss(Unleash());
        Game.WaitFor("Charge!");
        Game.Step(1);
    }

    private int Unleash()
    {
        int battleId = 0;
        ChangePlayer(player =>
            battleId = GuildRaids.Unleash(player.Turn.Other(Guilds.Require(player).Leader.Uid), RaidBoss.All[0]).Boss.Id);
        return battleId;
    }
}
