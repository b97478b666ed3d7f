using LocalServer.Decks;
using LocalServer.Deeds;
using LocalServer.Pace;
using LocalServer.People;
using LocalServer.Pvp.Duels;
using LocalServer.Rankings;
using LocalServer.Social.Post;

namespace LocalServer.Tests.Pvp;

public sealed class DuelTests : IAsyncDisposable
{
    private readonly TestServer server = new();

    private readonly Dictionary<int, Stake> atStart = [];

    public async ValueTask DisposeAsync() => await server.DisposeAsync();

    [Fact]
    public async Task TheWinnerTakesBothStakesAndTheRightBetsShareTheWrongOnes()
    {
        var (ann, bob, cid, dot) = (await Join("a"), await Join("b"), await Join("c"), await Join("d"));
        string match = await Match(ann, bob);
        server.Game.Do(turn =>
        {
            var duel = turn.Records<Duel>().Single();
            Assert.Equal(duel.PotOn(ann.Uid), duel.PotOn(bob.Uid));
            duel.Bets.Clear();
        });
        await Bet(cid, match, on: ann, coins: 7, gold: 0);
        await Bet(dot, match, on: bob, coins: 3, gold: 500);
        Assert.Equal(new Stake(-5, -2000), Balance(bob));

        server.Game.Skip(10 * Calendar.Day);
        bool hasAnnWon = Knight.Look(ann.Now.Turn, ann.Uid).Wins == 1;
        var (winner, loser) = hasAnnWon ? (ann, bob) : (bob, ann);
        Assert.Equal((new Stake(5, 2000), new Stake(-5, -2000)), (Balance(winner), Balance(loser)));
        Assert.Equal((84, 76), (Knight.Look(ann.Now.Turn, winner.Uid).Honour, Knight.Look(ann.Now.Turn, loser.Uid).Honour));

        // Nobody has bet gold against Dot's, so it comes back either way.
        int coins = hasAnnWon ? 3 : -7;
        Assert.Equal((new Stake(coins, 0), new Stake(-coins, 0)), (Balance(cid), Balance(dot)));
        Assert.NotNull((await cid.Client.Post("DuelService.warReport", ("matchId", match)))["battle"]);
        Assert.Empty(server.Faults);
    }

    [Fact]
    public async Task TheSmallestBetCanWinToo()
    {
        var (ann, bob, cid) = (await Join("a"), await Join("b"), await Join("c"));
        string match = await Match(ann, bob);
        server.Game.Do(turn =>
        {
            var duel = turn.Records<Duel>().Single();
            duel.Bets = duel.Bets.ConvertAll(bet => bet with { Stake = new Stake(999, 0) });
            var sides = turn.Find<DuelSides>(duel.Id)!;
            turn.Keep(duel.Id, sides with { Rival = sides.Rival! with { HealthLeft = [1, 1, 1] } });
        });
        await Bet(cid, match, on: ann);

        server.Game.Skip(Calendar.Day);
        Assert.Equal(new Stake(1, 0), Balance(cid));
    }

    [Fact]
    public async Task BothPlayersWatchTheirDuelFromTheirOwnSide()
    {
        var (ann, bob) = (await Join("a"), await Join("b"));
        string match = await Match(ann, bob);
        server.Game.Skip(Calendar.Day);
        bool hasAnnWon = Knight.Look(ann.Now.Turn, ann.Uid).Wins == 1;
        var (hers, his) = (await Battle(ann), await Battle(bob));

        Assert.Equal(hasAnnWon ? ("self", "rival") : ("rival", "self"), ((string)hers["winner"]!, (string)his["winner"]!));
        Assert.True(JsonNode.DeepEquals(hers["selfSquads"], his["rivalSquads"]));
        Assert.NotEqual((string)hers["rounds"]![0]!["attackTeam"]!, (string)his["rounds"]![0]!["attackTeam"]!);

        async Task<JsonNode> Battle(TestPlayer player) => (await player.Client.Post("DuelService.warReport", ("matchId", match)))["battle"]!;
    }

    [Fact]
    public async Task AnybodyWhoHasFoughtHasReportsToWatch()
    {
        var ann = await Join("a");
        int knight = 0;
        ann.Change(player => knight = Faces.All(player.Turn).Last(face => face.IsInhabitant && face.HasUnlocked(Feature.Duels)).Uid);
        var before = Standing();

        var games = (await ann.Client.Post("DuelService.myWarReport", ("playerId", knight)))["games"]!.AsArray();

        Assert.True(games.Count >= 3);
        Assert.NotNull((await ann.Client.Post("DuelService.warReport", ("matchId", games[0]!["matchId"]!)))["battle"]);
        Assert.Equal(games.Count, (await ann.Client.Post("DuelService.myWarReport", ("playerId", knight)))["games"]!.AsArray().Count);
        Assert.Equal(before, Standing());

        // Whoever is looked up gains and loses nothing by it.
        (int, int, int) Standing() => server.Game.Do(turn =>
            (Board.Of(turn, DuelOutcome.Honour).ScoreOf(knight), Knight.Look(turn, knight).Wins, Knight.Look(turn, knight).Losses));
    }

    [Theory]
    [InlineData(KnightLevel.Gold)]
    [InlineData(KnightLevel.Silver)]
    [InlineData(KnightLevel.Bronze)]
    public void InhabitantsKeepTheirLevelSoThatNoneRunsDry(KnightLevel level) => server.Game.Do(turn =>
    {
        int uid = Faces.All(turn).First(face => face.IsInhabitant && Knight.Look(turn, face.Uid).Level == level).Uid;
        var knight = Knight.Of(turn, uid);
        foreach (bool hasWon in new[] { true, false })
        {
            for (int duel = 0; duel < 60; duel++)
                knight.CountDuel(uid, hasWon);
            Assert.Equal(level, knight.Level);
        }

        // Earlier versions have let them go.
        knight.Honour = level == KnightLevel.Gold ? 40 : 180;
        Knight.CallBack(turn);
        Assert.Equal(level, knight.Level);
    });

    [Fact]
    public async Task OnlyTheTenStrongestOfALevelAcceptAnyParty()
    {
        var ann = await Join("a");
        int[] strongest = [.. Bronze(ann).OrderByDescending(face => face.Strength).Select(face => face.Uid)];
        await Challenge(ann, strongest[9]);
        await Challenge(ann, strongest[10]);
        server.Game.Do(turn =>
        {
            foreach (var duel in DuelHall.Open(turn))
            {
                var sides = turn.Find<DuelSides>(duel.Id)!;
                turn.Keep(duel.Id, sides with { Challenger = sides.Challenger with { HealthBonus = 10_000, AttackBonus = 10_000 } });
            }
        });

        server.Game.Skip(Calendar.Minute);
        Assert.Equal(strongest[9], DuelHall.Open(ann.Now.Turn).Single().Rival.Uid);
    }

    [Theory]
    [InlineData("lapses")]
    [InlineData("declined")]
    [InlineData("rival leaves")]
    public async Task ADuelThatIsNotFoughtReturnsEverything(string how)
    {
        var (ann, bob, cid) = (await Join("a"), await Join("b"), await Join("c"));
        if (how == "rival leaves")
        {
            await Bet(cid, await Match(ann, bob), on: ann, coins: 7, gold: 100);
            bob.Change(p => p.LeaveRealm());
        }
        else
        {
            await Challenge(ann, how == "lapses" ? bob.Uid : Bronze(ann).MinBy(face => face.Strength)!.Uid);
            Assert.Equal(-5, Balance(ann).Coins);
        }

        server.Game.Skip(2 * Calendar.Day);
        Assert.All(new[] { ann, bob, cid }, player =>
        {
            Assert.Equal(default, Balance(player));
            Assert.Equal((0, 0), (player.Now.Tally(Deed.ItemSpent, subject: Stake.Coin), player.Now.Tally(Deed.GoldSpent)));
        });
        Assert.Equal(DuelError.NoSuchChallenge, await bob.Client.Code("DuelService.toFight", ("rival", ann.Uid), Deck(bob)));
    }

    [Theory]
    [InlineData(0, 999, DuelError.WrongStake)]
    [InlineData(11, 1000, DuelError.WrongStake)]
    [InlineData(1, 10_001, DuelError.WrongStake)]
    [InlineData(-1, 1000, ErrorCode.Malformed)]
    public async Task AStakeHasToBeWithinItsLimits(int coins, int gold, int code)
    {
        var (ann, bob) = (await Join("a"), await Join("b"));
        Assert.Equal(code, (int)(await Challenge(ann, bob.Uid, coins, gold))["code"]!);
    }

    [Fact]
    public async Task OnlyFreeKnightsOfTheOwnLevelAreChallengedAndTenADay()
    {
        var ann = await Join("a");
        int[] knights = [.. Bronze(ann).Select(face => face.Uid)];
        int golden = Faces.All(ann.Now.Turn).Last(face => Knight.Look(ann.Now.Turn, face.Uid).Level == KnightLevel.Gold && face.Level > 5).Uid;
        Assert.Equal(DuelError.OtherLevel, (int)(await Challenge(ann, golden))["code"]!);
        Assert.Equal(DuelError.Busy, (int)(await Challenge(ann, ann.Uid))["code"]!);

        Assert.Equal(9, (int)(await Challenge(ann, knights[0]))["challengeCount"]!);
        Assert.Equal(DuelError.Busy, (int)(await Challenge(ann, knights[0]))["code"]!);
        foreach (int knight in knights[1..10])
            await Challenge(ann, knight);
        Assert.Equal(DuelError.NoChallengesLeft, (int)(await Challenge(ann, knights[10]))["code"]!);
    }

    [Fact]
    public async Task APlayerWinsOnlySoMuchFromInhabitantsInADay()
    {
        var ann = await Join("a");
        int[] knights = [.. Bronze(ann).Select(face => face.Uid)];
        foreach (int knight in knights[..6])
            Assert.Equal(0, (int)((await Challenge(ann, knight, coins: 10, gold: 0))["code"] ?? 0));
        Assert.Equal(DuelError.EnoughForToday, (int)(await Challenge(ann, knights[6], coins: 1, gold: 0))["code"]!);
        Assert.Equal(0, (int)((await Challenge(ann, knights[6], coins: 0, gold: 1000))["code"] ?? 0));

        server.Game.Skip(Calendar.Day);
        Assert.Equal(0, (int)((await Challenge(ann, knights[7], coins: 10, gold: 0))["code"] ?? 0));
    }

    [Theory]
    [InlineData(49, 100_000, DuelError.TooMuchGold)]
    [InlineData(50, 100_000, DuelError.EnoughForToday)]
    [InlineData(50, 100_001, DuelError.TooMuchForLevel)]
    public async Task AGoldKnightHearsWhetherTomorrowWouldHelp(int level, int gold, int code)
    {
        var ann = await Join("a");
        int[] rivals = [];
        ann.Change(player =>
        {
            Knight.Of(player.Turn, player.Uid).Honour = 150;
            player.Section<Progress>().Level = level;
            rivals = [.. Faces.All(player.Turn).Where(face => face is { IsInhabitant: true, Level: >= 5 }
                && Knight.Look(player.Turn, face.Uid).Level == KnightLevel.Gold).Select(face => face.Uid)];
        });
        await Challenge(ann, rivals[0], coins: 0, gold: 100_000);
        Assert.Equal(code, (int)(await Challenge(ann, rivals[1], coins: 0, gold))["code"]!);
    }

    [Fact]
    public async Task ABetIsTakenOnceInTimeAndNeverAgainstOneself()
    {
        var (ann, bob) = (await Join("a"), await Join("b"));
        string match = await Match(ann, bob);
        Assert.Equal(DuelError.AgainstOneself, (int)(await Bet(ann, match, on: bob))["code"]!);
        Assert.NotNull((await Bet(ann, match, on: ann))["games"]![0]!["mineBatInfo"]);
        Assert.Equal(DuelError.BetAlready, (int)(await Bet(ann, match, on: ann))["code"]!);

        server.Game.Skip(DuelHall.UntilFought - Duel.BetsClose + 1);
        Assert.Equal(DuelError.TooLate, (int)(await Bet(bob, match, on: bob))["code"]!);
    }

    [Fact]
    public async Task AnInhabitantAnswersWithinAMinuteAndTheNewsLastsUntilItIsRead()
    {
        var ann = await Join("a");
        await Challenge(ann, Bronze(ann).MaxBy(face => face.Strength)!.Uid);
        server.Game.Skip(Calendar.Minute);

        Assert.True((bool)(await ann.Client.Post("DuelService.getUserNew"))["duelNew"]!);
        Assert.Contains((await ann.Client.Post("DuelService.myGame"))["challs"]!.AsArray(), challenge => (bool)challenge!["matchState"]!);
        Assert.False((bool)(await ann.Client.Post("DuelService.getUserNew"))["duelNew"]!);
    }

    private static IEnumerable<Face> Bronze(TestPlayer player)
    {
        var turn = player.Now.Turn;
        return Faces.All(turn).Where(face => face is { IsInhabitant: true, Level: >= 5 } && Knight.Look(turn, face.Uid).Level == KnightLevel.Bronze);
    }

    /// <summary>What duels have sent the player, less what they have paid.</summary>
    private static Stake Held(Player player) => new(player.Section<Backpack>().Count(player, Stake.Coin), player.Section<Purse>()[PlayerValue.Gold]);

    /// <summary>What the player has gained or lost by duels, with what waits in the mail.</summary>
    private Stake Balance(TestPlayer player)
    {
        var now = player.Now;
        var sent = now.Section<Mailbox>().Attachments.Where(gift => gift.Source.StartsWith("duel_", StringComparison.Ordinal))
            .SelectMany(gift => Goods.List(gift.Goods)).ToLookup(goods => goods.Type, goods => goods.Count);
        var (held, start) = (Held(now), atStart[player.Uid]);
        return new Stake(sent[GoodsType.Item].Sum() + held.Coins - start.Coins, sent[GoodsType.Value].Sum() + held.Gold - start.Gold);
    }

    private static async Task<string> Match(TestPlayer challenger, TestPlayer rival)
    {
        await Challenge(challenger, rival.Uid);
        await rival.Client.Post("DuelService.toFight", ("rival", challenger.Uid), Deck(rival));
        return $"{DuelHall.Open(rival.Now.Turn).Single().Id}";
    }

    private static Task<JsonObject> Challenge(TestPlayer player, int rival, int coins = 5, int gold = 2000) =>
        player.Client.Post("DuelService.challenge", ("rival", rival), ("gems", coins), ("gold", gold), Deck(player));

    private static Task<JsonObject> Bet(TestPlayer player, string match, TestPlayer on, int coins = 1, int gold = 0) =>
        player.Client.Post("DuelService.betting", ("matchId", match), ("rivalId", on.Uid), ("batGemCount", coins), ("batGoldCount", gold));

    private static (string, object) Deck(TestPlayer player) =>
        ("deckInfoStr", $"[{string.Join(',', Parties.Current(player.Now).Gids.Select(gid => Math.Max(0, gid)))}]");

    private async Task<TestPlayer> Join(string device)
    {
        var player = await TestPlayer.JoinRich(server, device);
        atStart[player.Uid] = Held(player.Now);
        return player;
    }
}
