using System.Globalization;
using LocalServer.Decks;
using LocalServer.Players;
using LocalServer.Pvp.Duels;
using LocalServer.Social.Post;
using KnightLevel = Game.Pvp.Duels.KnightLevel;

namespace Game.Tests.Pvp;

public sealed class DuelScreenTests : ClientTest
{
    private static PlayerBattleView Hall => World.Root.GetAll<PlayerBattleView>()[0];

    [Theory]
    [InlineData(99, KnightLevel.Bronze)]
    [InlineData(100, KnightLevel.Silver)]
    [InlineData(109, KnightLevel.Silver)]
    [InlineData(110, KnightLevel.Gold)]
    [InlineData(299, KnightLevel.Gold)]
    public void ClientAndServerAgreeOnLevelsAndLimits(int honour, KnightLevel level)
    {
        Assert.Equal(level, PlayerBattleUtil.GetKnightLevel(new PlayerBattleSinglePlayerInfoVo { honor = honour }));
        Assert.Equal(StakeLimits.OfChallenge(level), Of(Stake.ChallengeLimits(Knight.LevelOf(honour))));
        Assert.Equal(StakeLimits.OfBet(level), Of(Stake.BetLimits(Knight.LevelOf(honour))));

        static StakeLimits Of((Stake Least, Stake Most) limits) =>
            new((limits.Least.Coins, limits.Most.Coins), (limits.Least.Gold, limits.Most.Gold));
    }

    /// <summary>After one that isn't known, the player goes on choosing parties for a duel that can't be.</summary>
    [Fact]
    public void TheClientKnowsAllRefusalsOfDuels()
    {
        var codes = typeof(DuelError).GetFields().Select(field => (int)field.GetRawConstantValue()!);
        Assert.All(codes.Where(code => code >= DuelError.OtherLevel), code =>
            Assert.True(PlayerBattleProxy.IsDuelRefused(new BaseVO { action = "DuelService.challenge", code = code })));
    }

    [Fact]
    public void ACountDownLosesNoTimeInAPauseAndItsMatchLeavesTheList()
    {
        Server.Trouble.Change("DuelService.notStartGame", reply => reply["games"]![0]!["time"] = 200);
        OpenHall();
        var first = World.Root.GetAll<SingleMatchInfo>()[0];
        int id = first.mVO!.matchId;

        Game.Time.Pass(150);
        Game.Step(2);
        Assert.InRange(first.mVO.time, 45, 49);
        Assert.Equal((false, true), (first.go_BatButton.Active, first.go_MyBatButton.Active));

        Game.Time.Pass(60);
        Game.Step(2);
        Assert.NotEqual(id, first.mVO.matchId);
        Assert.Equal(5, Hall.pages.Records.Count);
    }

    [Fact]
    public void WhenAllMatchesHaveBegunNewOnesCome()
    {
        OpenHall();
        Game.Time.Pass(30 * 60);
        Game.WaitFor(() => Sent("DuelService.notStartGame").Count == 2);
        Game.WaitFor("Bet");
    }

    [Fact]
    public void WhoIsRefusedAtTheDoorStaysAtHome()
    {
        GoHome();
        ChangePlayer(player => player.Section<Progress>().Level = 4);
        Send(ApplicationFacade.MODULE_PLAYER_BATTLE);
        Game.WaitFor("OK");
        Game.Tap("OK");
        Game.Step(1);
        Assert.Equal(ApplicationFacade.MODULE_HOME, Model<ModuleStackProxy>()!.PeekModule());
    }

    [Fact]
    public void ASwipeOverAKnightTurnsThePage()
    {
        OpenKnights();
        Game.Drag(Hall.pages.Object.GetAll<SinglePlayerInfo>()[2], new(0, 300));
        Game.Step(1);
        SinglePlayerInfo[] seen = [.. Hall.pages.Object.GetAll<SinglePlayerInfo>().Where(row => Game.CanTouch(row.Object))];
        Assert.Equal(Hall.pages.Records.Cast<PlayerBattleSinglePlayerInfoVo>().Skip(5), seen.Select(row => row.playerInfo));
        Assert.Empty(Sent("DuelService.myWarReport"));
    }

    [Fact]
    public void ARisenPlayerIsOfferedTheKnightsOfTheNewLevel()
    {
        OpenKnights();
        ChangePlayer(player => Knight.Of(player.Turn, player.Uid).Honour = 104);
        Game.Tap("Challenge");
        Game.WaitFor("Honour : 104");
        Assert.DoesNotContain("Challenge", Game.Texts);
        Game.Tap("Silver knights");
        Game.WaitFor("Challenge");
    }

    [Fact]
    public void AnotherPlayersChallengeIsAcceptedAndBothHearWhoHasWon()
    {
        GoHome(StartingState.Rich);
        var other = new OtherPlayer(Server);
        int own = int.Parse(ApplicationVO.uid!, CultureInfo.InvariantCulture);
        string party = Server.Do(turn => string.Join(',', Parties.Current(turn.Other(other.Uid)).Gids.Select(gid => Math.Max(gid, 0))));
        other.Post("DuelService.challenge", $"rival={own}&gems=2&gold=0&deckInfoStr=[{party}]");
        Send(ApplicationFacade.MODULE_PLAYER_BATTLE);
        foreach (string target in new[] { "My duels", "Accept", "Accept" })
        {
            Game.WaitFor(target);
            Game.Step(1);
            Game.Tap(target);
        }

        Game.WaitFor("The duel is set");
        Assert.True((bool)other.Post("DuelService.myGame")["challs"]![0]!["matchState"]!);
        Game.Time.Pass(DuelHall.UntilFought);
        Game.Step(1);

        bool hasWon = (int)other.Post("DuelService.myWarReport", $"playerId={own}")["games"]![0]!["winner"]! == 2;
        Assert.Equal(hasWon ? ["duel_won", "duel_lost"] : ["duel_lost", "duel_won"], new[] { own, other.Uid }.Select(uid =>
            Server.Players.Look(uid)!.Section<Mailbox>().Notices[^1].Key));
    }

    [Fact]
    public void GoingHomeFromThePartyStakesNothing()
    {
        OpenKnights();
        Game.Tap("Challenge");
        Game.WaitFor("Choose a party");
        Game.Step(0.5f);
        Assert.False(Hall.challengeView.confirmButton.isEnabled);
        Game.Tap("MostCoins");
        Game.Tap("Choose a party");
        Game.WaitFor(() => World.Root.GetAll<DeckManagerPanelView>().Count > 0);

        Send(ApplicationFacade.MENU_OPTION_SAVE_DECK, ApplicationFacade.MENU_OPTION_GO_HOME);
        WaitForHome();
        Assert.Empty(Sent("DuelService.challenge"));
    }

    [Fact]
    public void WhoOwnsLittleGoldCanBetIt()
    {
        GoHome(StartingState.Rich);
        ChangePlayer(player => player.Pay(Goods.Gold(player.Section<Purse>()[PlayerValue.Gold] - 250)));
        Send(ApplicationFacade.MODULE_PLAYER_BATTLE);
        Game.WaitFor("Bet");
        Game.Tap("Bet");
        Game.Step(0.5f);
        Game.Tap(Hall.playerBattleBatView.goldPicker.PlusButton!);
        Game.Tap(Hall.playerBattleBatView.goldPicker.PlusButton!);
        Game.Tap("Confirm");
        Game.WaitFor("My bets");
        Assert.Equal(50, Model<PlayerInfoProxy>()!.data!.gold);
    }

    [Fact]
    public void AtMidnightTheKnightsOfTheChosenLevelStay()
    {
        Game.Time.PassTo(new DateTimeOffset(2030, 5, 1, 23, 59, 0, TimeSpan.Zero));
        OpenKnights();
        Hall.pages.dragPage.SetCurrentPage(1);
        Game.WaitFor(() => Sent("DuelService.duelList").Count == 2, seconds: 70);
        Game.Step(1);
        Assert.All(Hall.pages.Records.Cast<PlayerBattleSinglePlayerInfoVo>(), knight =>
            Assert.Equal(KnightLevel.Bronze, PlayerBattleUtil.GetKnightLevel(knight)));
        Assert.Equal(1, Hall.pages.dragPage.CurrentPage);
    }

    /// <summary>Whoever doesn't answer a challenge loses honour.</summary>
    [Fact]
    public void ALapsedChallengeBringsThePresentHonour()
    {
        Server.Trouble.Change("DuelService.myGame", reply => reply["challs"]![0]!["time"] = 5, times: 1);
        OpenHall();
        ChangePlayer(DuelHabits.ChallengePlayer);
        Send(ApplicationFacade.MODULE_PLAYER_BATTLE_GET_MINE_INFO);
        Game.WaitFor(() => Sent("DuelService.myGame").Count == 1);
        Server.Trouble.Change("DuelService.myGame", reply => reply["userinfo"]!["honor"] = 77);

        Game.WaitFor(() => Hall.mineInfoView.Exists(own => own.playerInfo?.honor == 77));
        Assert.Equal(2, Sent("DuelService.myGame").Count);
    }

    private void OpenHall()
    {
        GoHome(StartingState.Rich);
        Send(ApplicationFacade.MODULE_PLAYER_BATTLE);
        Game.WaitFor("Bet");
    }

    private void OpenKnights()
    {
        OpenHall();
        Send(ApplicationFacade.MODULE_PLAYER_BATTLE_GET_KNIGHT_LEVEL_INFO);
        Game.WaitFor("Gold knights");
        Game.Step(0.5f);
        Game.Tap("Bronze knights");
        Game.WaitFor("Challenge");
    }
}
