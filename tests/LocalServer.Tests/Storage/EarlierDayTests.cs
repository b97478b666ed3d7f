using LocalServer.Cards;
using LocalServer.Decks;
using LocalServer.Deeds;
using LocalServer.Events.Alchemy;
using LocalServer.Guild;
using LocalServer.GuildWar.Bases;
using LocalServer.GuildWar.Buildings;
using LocalServer.Home;
using LocalServer.Inventory;
using LocalServer.MiniGames.Slots;
using LocalServer.Pvp.Duels;
using LocalServer.Rankings;
using LocalServer.Shop.Auctions;
using LocalServer.Social.Post;
using LocalServer.Storage;
using LocalServer.Upgrades;

namespace LocalServer.Tests.Storage;

/// <summary>The first start with a database of an earlier version.</summary>
public sealed class EarlierDayTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("valmoor-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public async Task WhatWasHadThatDayIsNotHadTwice(int daysAgo)
    {
        await using (var earlier = new TestServer(folder))
        {
            var player = await TestPlayer.Join(earlier);
            string sections = """
                {
                  "FestivalBoard": {"GiftDay": DAY}, "HunterLog": {"Day": DAY}, "ForestCamp": {"Day": DAY, "RaidsBoughtToday": 2},
                  "DragonNest": {"Lairs": {"7037": {"Runs": {"Day": DAY, "Count": 1}}}}, "Maze": {"Entries": {"2": {"Day": DAY, "Count": 3}}},
                  "SecretArea": {"Runs": {"Day": DAY, "Count": 1}}, "TowerClimb": {"Day": DAY, "Entries": [5, 10, 5]},
                  "CardPrayer": {"InvitationDay": DAY, "Invited": [7]}, "PumpkinVisits": {"Day": DAY, "Taken": {"2": 1, "3": 2}},
                  "MagicHut": {"Edition": 1, "Day": DAY, "UsesToday": {"4": 1}},
                  "SlotPlay": {"Day": DAY, "FreeChips": 70, "GemsBought": 4, "ChipsWon": 9},
                  "Decomposing": {"NextExtraction": 1900000000}, "BingoBoard": {"LastFreeDay": DAY}, "HarvestBasket": {"LastFreeDay": DAY},
                  "ScratchSeries": {"TicketDay": DAY}, "SnowFight": {"LastFreeDay": DAY}, "LeagueCareer": {"SealDay": DAY},
                  "Shopper": {"PromotedOn": DAY}, "Knight": {"Day": DAY, "ChallengesOfDay": 4}
                }
                """.Replace("DAY", $"{player.Now.Today - daysAgo}", StringComparison.Ordinal);
            Store(earlier, [.. JsonNode.Parse(sections)!.AsObject().Select(section => section.Key == nameof(Knight)
                ? new Row(Owner.OfRecords<Knight>(1), $"{player.Uid}", Wire.Bytes(section.Value!))
                : new Row(Owner.OfPlayer(player.Uid), section.Key, Wire.Bytes(section.Value!)))]);
        }

        await using var server = new TestServer(folder);
        var now = (await TestPlayer.Join(server)).Now;
        string counts = string.Join(", ", now.Section<Today>().Counts.Where(count => count.Value > 0).Select(count => $"{count.Key}: {count.Value}"));
        const string Had = "bingo: 1, christmas: 1, dragon 7037: 1, duel: 4, forest: 1, forest.raids: 2, halloween: 1, harvest: 1, league.seal: 1, "
            + "maze 2: 3, prayer.invitation: 1, prayer.invitation.7: 1, promotion: 1, pumpkin.trade.supplies: 2, scratch: 1, "
            + "secretArea: 1, snowball: 1, tower 10: 1, tower 5: 2, world: 1";
        Assert.Equal(daysAgo == 0 ? Had : "", counts);
        Assert.Equal(
            daysAgo == 0 ? (70, 4, 1) : (500, 0, 0),
            (now.Section<SlotDay>().FreeChips, now.Section<SlotDay>().GemsBought, now.Section<HutDay>().Uses.Count));
        Assert.Equal((1_900_000_000, 9), (now.Section<Extracting>().Next, now.Section<SlotPlay>().ChipsWon));
    }

    [Fact]
    public async Task ADaysTaskAndAWeeksChestGoOnAsTheyBegan()
    {
        await using (var earlier = new TestServer(folder))
        {
            (await TestPlayer.Join(earlier)).Change(p =>
            {
                p.Did(Deed.QuestFinished, 2);
                p.Section<SubscriptionPack>().ClaimsLeft = 5;
            });
            Store(earlier);
        }

        await using var server = new TestServer(folder);
        var player = await TestPlayer.Join(server);
        Assert.Equal(2, player.Now.Tally(Deed.QuestWalked, DeedSpan.Day));

        // The first gift and the best one were had.
        player.Change(p => p.Section<SubscriptionPack>().Buy(p));
        Assert.All(["3_4:80000", "1_4:1", "1_1:2", "3_4:50000", "1_2:2", "3_6:20", "1_2:2"], gift =>
        {
            player.Change(p => Assert.Equal(Goods.Parse(gift), p.Section<SubscriptionPack>().Claim(p, chest: 1004)));
            server.Clock.Advance(TimeSpan.FromDays(1));
        });
    }

    [Fact]
    public async Task WhatIsNewIsTakenOverOnceFromAGameOfTheLastVersion()
    {
        Assert.Distinct(EarlierGame.Names);
        await using (var earlier = new TestServer(folder))
        {
            var player = await TestPlayer.Join(earlier);
            byte[] day = Wire.Bytes(new JsonObject { ["LastFreeDay"] = player.Now.Today });
            Store(earlier, new Row(Owner.OfPlayer(player.Uid), "BingoBoard", day), new Row(Owner.OfPlayer(player.Uid), "SnowFight", day), Done([]));
        }

        // The first versions wrote no names, and had taken over all that there was then.
        Assert.Equal("", await Counts(Done(new() { ["Names"] = Wire.List(EarlierGame.Names.Where(name => name != "BingoBoard.LastFreeDay")) })));
        Assert.Equal("bingo", await Counts());
        Assert.Equal("", await Counts());

        static Row Done(JsonObject state) => new(Owner.Server, nameof(EarlierDay), Wire.Bytes(state));

        async Task<string> Counts(params Row[] next)
        {
            await using var server = new TestServer(folder);
            var player = await TestPlayer.Join(server);
            string counts = string.Join(", ", player.Now.Section<Today>().Counts.Keys);
            player.Change(p => p.Section<Today>().Counts.Clear());
            server.Game.Rows.Write(next);
            return counts;
        }
    }

    [Fact]
    public async Task ARowThatNobodyUnderstandsKeepsNobodyFromPlayingAndTheRestIsTakenOver()
    {
        const int inhabitant = 7;
        await using (var earlier = new TestServer(folder))
        {
            var player = await TestPlayer.Join(earlier);
            string owner = Owner.OfPlayer(player.Uid);
            byte[] day = Wire.Bytes(new JsonObject { ["LastFreeDay"] = player.Now.Today });
            Store(
                earlier,
                new Row(owner, "DragonNest", Wire.Bytes(new JsonObject { ["Lairs"] = 1 })),
                new Row(owner, "BingoBoard", day),
                new Row(Owner.OfPlayer(inhabitant), "BingoBoard", day));
        }

        await using var server = new TestServer(folder);
        foreach (int uid in new[] { (await TestPlayer.Join(server)).Uid, inhabitant })
            Assert.Equal(["bingo"], server.Game.Players.Look(uid)!.Section<Today>().Counts.Keys);
    }

    [Fact]
    public async Task ASectionComesAlongUnderItsNewName()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        server.Game.Rows.Write([new Row(Owner.OfPlayer(player.Uid), "Garden", Wire.Bytes(new JsonObject { ["Count"] = 7 }))]);

        // Whoever has none keeps what they have.
        for (int i = 0; i < 2; i++)
            player.Change(p => new EarlierDay(p).Rename<BackpackPages>("Garden"));

        Assert.Equal(7, player.Now.Section<BackpackPages>().Count);
        Assert.DoesNotContain("Garden", server.Game.Rows.Of(Owner.OfPlayer(player.Uid)).Keys);
    }

    [Fact]
    public async Task PaidPagesOfTheCatalogAreBack()
    {
        await using (var earlier = new TestServer(folder))
        {
            var player = await TestPlayer.Join(earlier);
            byte[] catalog = Wire.Bytes(new JsonObject { ["Cards"] = Wire.List([41]), ["PaidCards"] = Wire.List([1]) });
            Store(earlier, new Row(Owner.OfPlayer(player.Uid), "Handbook", catalog));
        }

        await using var server = new TestServer(folder);
        var hero = await TestPlayer.Join(server);
        Assert.Equal([1, 41], hero.Now.Section<Handbook>().Cards);

        // The hero has yet to choose a clan, whose cards then take the place of the first ones.
        await hero.Client.Post("UserService.completeFTE", ("FTEId", 0), ("clan", 2));
        Assert.Contains(1, hero.Now.Section<Handbook>().Cards);
    }

    [Fact]
    public async Task WhoHasSignedUpForAFreshStartIsTold()
    {
        await using (var earlier = new TestServer(folder))
        {
            var player = await TestPlayer.Join(earlier);
            await player.Client.Post("MigrationService.apply", ("target", 9), ("saveList", "[]"));
            player.Change(p => p.Section<Mailbox>().Notices.Clear());
            Store(earlier);
        }

        await using var server = new TestServer(folder);
        Assert.Equal(["season_fresh"], (await TestPlayer.Join(server)).Now.Section<Mailbox>().Notices.Select(notice => notice.Key));
    }

    [Fact]
    public async Task WhoHasFoughtInAWarThatIsntPaidYetHasFoughtOnce()
    {
        await using (var earlier = new TestServer(folder))
        {
            var player = await TestPlayer.JoinRich(earlier);
            earlier.Game.Reach("leaguewar.battle", player.Uid);
            player.Change(p => LeagueWar.Require(p, WarPhase.Battle).Own.WarriorOf(p.Uid).Feats = 10);
            Store(earlier);
        }

        await using var server = new TestServer(folder);
        var fighter = await TestPlayer.Join(server);
        Assert.Equal(1, fighter.Now.Tally(Deed.WarFought));
        server.Game.Skip(Calendar.Day);
        Assert.Equal(1, fighter.Now.Tally(Deed.WarFought));
    }

    [Fact]
    public async Task AWeeksUnopenedChestsComeByMailAlsoWhenNobodyEarnsAnotherPoint()
    {
        await using (var earlier = new TestServer(folder))
        {
            (await TestPlayer.JoinRich(earlier)).Change(p => p.Turn.Agenda.Cancel("guild.gifts", Guilds.Require(p).Id));
            Store(earlier);
        }

        await using var server = new TestServer(folder);
        int uid = (await TestPlayer.Join(server)).Uid;
        server.Game.Do(turn => Assert.Equal(
            Calendar.At("guild.week", turn.Now).End, turn.Agenda.When("guild.gifts", Guilds.Require(turn.Other(uid)).Id)));
    }

    /// <summary>The fourth level of a building's health has cost 32,000 gold, and the fifth 40,000.</summary>
    [Theory]
    [InlineData(3, 32_000, 100_000)]
    [InlineData(4, 10_000, 150_000)]
    [InlineData(1, 9_000, 9_000)]
    [InlineData(5, 0, 0)]
    public async Task AGuildKeepsItsShareOfALevelThatHasBecomeDearer(int paid, int gathered, int now)
    {
        string gold = Goods.Gold(0).Kind;
        await using (var earlier = new TestServer(folder))
        {
            (await TestPlayer.JoinRich(earlier)).Change(p =>
                (Work(p).Paid, Work(p).Donated) = (paid, gathered == 0 ? [] : new() { [gold] = gathered, ["1_10080"] = 7 }));
            Store(earlier);
        }

        // A second start changes nothing more.
        for (int i = 0; i < 2; i++)
        {
            await using var server = new TestServer(folder);
            var donated = Work((await TestPlayer.Join(server)).Now).Donated;
            Assert.Equal((now, gathered == 0 ? 0 : 7), (donated.GetValueOrDefault(gold), donated.GetValueOrDefault("1_10080")));
        }

        static Construction Work(Player player) => GuildBase.Of(player.Turn, Guilds.Require(player)).At(22).Works[UpgradeKind.Health];
    }

    /// <summary>An earlier version has counted them when they were put in.</summary>
    [Fact]
    public async Task TheStakeOfAnOpenDuelIsSpentOnce()
    {
        int ann, bob;
        await using (var earlier = new TestServer(folder))
        {
            (ann, bob) = ((await TestPlayer.JoinRich(earlier, "a")).Uid, (await TestPlayer.JoinRich(earlier, "b")).Uid);
            earlier.Game.Do(turn => Begin(turn));
            Store(earlier);
        }

        await using var server = new TestServer(folder);
        Assert.Equal([0, 3000], [FightAndCount(), FightAndCount()]);

        void Begin(Turn turn)
        {
            var (challenger, rival) = (turn.Other(ann), turn.Other(bob));
            DuelHall.Accept(rival, DuelHall.Challenge(challenger, rival, new Stake(0, 3000), Parties.Current(challenger)), Parties.Current(rival));
        }

        int FightAndCount()
        {
            server.Game.Skip(DuelHall.UntilFought);
            return server.Game.Do(turn =>
            {
                Begin(turn);
                return turn.Other(ann).Tally(Deed.GoldSpent) + turn.Other(bob).Tally(Deed.GoldSpent);
            });
        }
    }

    /// <summary>
    /// The versions before the realm's clock marked boards and auctions as paid at a false date, and the one after it then refused what hangs
    /// on them.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task WhatWasPaidAtAFalseDateTakesScoresStakesAndBidsAgain(bool hadItsClock)
    {
        int ann, bob;
        string[] boards = [DuelOutcome.Honour, "guild.might.week", "arena.wins"];
        await using (var earlier = new TestServer(folder))
        {
            (ann, bob) = ((await TestPlayer.JoinRich(earlier, "a")).Uid, (await TestPlayer.JoinRich(earlier, "b")).Uid);
            earlier.Game.Reach("auction", ann);
            foreach (int realm in new[] { 1, 2 })
            {
                earlier.Game.Do(turn =>
                {
                    foreach (string key in boards)
                        turn.Keep($"{key}/{Board.Of(turn, key).Edition}", new BoardScores { Final = key == "arena.wins" ? null : [] });
                }, realm);
            }

            earlier.Game.Do(turn =>
            {
                var (challenger, rival) = (turn.Other(ann), turn.Other(bob));
                var duel = DuelHall.Challenge(challenger, rival, new Stake(0, 3000), Parties.Current(challenger));
                DuelHall.Accept(rival, duel, Parties.Current(rival));
                turn.Agenda.Cancel("duel.due", duel.Id);
                var auction = Calendar.At(Auction.Key, turn.Now);
                turn.Keep(auction.Edition, new Auction { IsPaidOut = true, Bids = [new Bid(Lot.Of(turn, auction.Edition)[0].Id, ann, "Ann", 1)] });
                turn.Agenda.Plan(auction.End, Auction.Closing, auction.Edition);
            });
            Store(earlier, hadItsClock ? [earlier.Game.Clock.Store().ToRow()] : []);
        }

        await using var server = new TestServer(folder);
        foreach (int realm in new[] { 1, 2 })
            server.Game.Do(turn => Assert.All(boards, key => Board.Of(turn, key).Add(ann, 1)), realm);
        server.Game.Skip(2 * Calendar.Day);
        string[] mailed = server.Game.Do(turn => new[] { ann, bob }
            .SelectMany(uid => turn.Other(uid).Section<Mailbox>().Attachments.Select(attachment => attachment.Source)).ToArray());
        Assert.Contains("duel_won", mailed);
        Assert.Contains("auction_refund", mailed);
    }

    /// <summary>As if the server had been an earlier one.</summary>
    private static void Store(TestServer server, params Row[] rows) =>
        server.Game.Rows.Write([new Row(Owner.Server, nameof(StoredClock), null), new Row(Owner.Server, nameof(EarlierDay), null), .. rows]);
}
