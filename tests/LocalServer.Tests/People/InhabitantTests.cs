using LocalServer.Battle;
using LocalServer.Decks;
using LocalServer.Deeds;
using LocalServer.Inventory;
using LocalServer.Inventory.Equipment;
using LocalServer.People;
using LocalServer.Pvp.Leagues;
using LocalServer.Quests.SecretAreas;
using LocalServer.Rankings;

namespace LocalServer.Tests.People;

public sealed class InhabitantTests
{
    [Fact]
    public async Task EveryInhabitantIsAPlayerWithALawfulPartyAndTheFaceThatListsShow()
    {
        await using var server = new TestServer();
        server.Game.Do(turn =>
        {
            var faces = Faces.All(turn);
            Assert.Equal(300, faces.DistinctBy(face => face.Name).Count());
            foreach (var face in faces)
            {
                var player = turn.Other(face.Uid);
                Parties.Check(Parties.Current(player), Parties.ManaLimit(player));
                Assert.Equal(face, Face.Of(player));
            }
        }, realm: 2);
    }

    [Theory]
    [InlineData(1000)]
    [InlineData(1301)]
    [InlineData(99_001)]
    [InlineData(5)]
    public async Task OtherLowUidsAreNobody(int uid)
    {
        await using var server = new TestServer();
        Assert.Null(server.Game.Players.Look(uid));
    }

    [Fact]
    public async Task ThereAreRivalsOfEveryDifficultyFromANewcomerToTheTop()
    {
        await using var server = new TestServer();
        server.Game.Do(turn =>
        {
            for (int strength = 250; strength < 70_000; strength += strength / 4)
                Assert.All(Rivals.Near(turn, strength, 3), face => Assert.InRange(face.Strength, strength * 0.85, strength * 1.15));
        });
    }

    [Fact]
    public async Task ARealPlayerOfFittingStrengthComesFirstAndNobodyMeetsThemselves()
    {
        await using var server = new TestServer();
        var one = await TestPlayer.Join(server, "one");
        var other = await TestPlayer.Join(server, "other");
        one.Change(player =>
        {
            Assert.Equal(other.Uid, Rivals.For(player, Difficulty.Normal, 5)[0].Uid);
            Assert.True(Rivals.Near(player, 5000)[0].IsInhabitant);
            Assert.DoesNotContain(Rivals.For(player, Difficulty.Normal, 400), face => face.Uid == player.Uid);
        });
    }

    [Fact]
    public async Task RivalsAndGuardsBesideEachOtherHaveDifferentFaces()
    {
        await using var server = new TestServer();
        server.Game.Trouble.SignInAs = StartingState.Rich;
        var player = await TestPlayer.Join(server);
        player.Change(p =>
        {
            for (int i = 0; i < 20; i++)
            {
                Assert.Distinct(
                    LeagueRival.Deal(p, [Parties.Current(p)], 1, _ => true, rival => [Parties.Current(rival)]).Select(rival => FaceOf(rival.Uid)));
                Assert.Distinct(SecretRun.Lay(p).Ahead.Where(met => met.Kind != SecretRun.Kind.Treasure).Select(met => FaceOf(met.Rival)));
            }

            int FaceOf(int uid) => Parties.Current(p.Turn.Other(uid)).Leader!.Data.BaseId;
        });
    }

    [Fact]
    public async Task AWeakCurrentPartyBringsNoWeakRivalsForAStrongSavedOne()
    {
        await using var server = new TestServer();
        server.Game.Trouble.SignInAs = StartingState.Rich;
        var player = await TestPlayer.Join(server);
        player.Change(p =>
        {
            var best = Parties.Current(p);
            p.Section<PartyBook>().Profiles = [new PartyProfile { Deck = best.Gids }];
            var weakest = p.Section<CardCollection>().Cards.MinBy(card => card.Attack)!;
            Parties.SetCurrent(p, Parties.Parse(p, $"{weakest.Gid}"));
            Assert.True(Parties.Current(p).Strength < best.Strength / 10);
            Assert.True(Rivals.For(p, Difficulty.Normal)[0].Strength > best.Strength / 2);
        });
    }

    [Fact]
    public async Task WhoWearsMoreThanTheirLikeMeetsStrongerRivals()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.JoinRich(server);
        player.Change(p =>
        {
            int bare = Rivals.InGear(p, 20_000), health = Side.Of(p, Parties.Current(p)).Health, plain = (int)p.Info()["deckHP"]!;
            Outfit.Fit(p, p.Section<Armoury>().Pieces.Where(piece => piece.DataIn(p.World) is { Class: 1, Stars: 6 }).Select(piece => piece.Gid));
            p.Section<Armoury>().Pieces.ForEach(piece => piece.Level = EquipmentData.MaxLevel);
            Assert.True(bare < 20_000 && Rivals.InGear(p, 20_000) > 20_000);
            Assert.True(Side.Of(p, Parties.Current(p)).Health > 1.3 * health);
            // The party screen reckons without gear, and so does every other place that shows the totals.
            Assert.Equal(plain, (int)p.Info()["deckHP"]!);
        });
    }

    [Fact]
    public async Task AFaceFollowsItsOwnerEvenIntoAnotherRealm()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        int realm = player.Now.Turn.Realm;
        int neighbour = realm * 1000 + 20;
        int level = Find(neighbour, realm)!.Level;

        player.Change(p => p.Turn.Other(neighbour).Give(Goods.Of(PlayerValue.Level, 2)));
        Assert.Equal(level + 2, server.Game.Do(turn => Faces.All(turn).Single(face => face.Uid == neighbour), realm).Level);

        player.Change(p => p.LeaveRealm());
        Assert.Null(Find(player.Uid, realm));
        player.Change(p => p.Section<Profile>().Realm = 6);
        Assert.Equal((false, true), (Find(player.Uid, realm) != null, Find(player.Uid, 6) != null));

        Face? Find(int uid, int where) => server.Game.Do(turn => Faces.Find(turn, uid), where);
    }

    [Theory]
    [InlineData(Difficulty.Easy, 0.9)]
    [InlineData(Difficulty.Normal, 0.6)]
    [InlineData(Difficulty.Hard, 0.3)]
    public void UnwatchedFightsAreWonAsOftenAsRealOnes(Difficulty difficulty, double share)
    {
        var luck = new Random(1);
        int wins = Enumerable.Range(0, 5000).Count(_ => Rivals.Beats(1000, Rivals.StrengthFor(1000, difficulty), luck));
        Assert.InRange(wins / 5000.0, share - 0.06, share + 0.06);
    }

    [Fact]
    public async Task AHabitGoesOnAfterARefusalUntilThePlayerHasDoneNothingForADay()
    {
        await using var server = new TestServer();
        int times = 0;
        Habits.All["test.knock"] = (48, player => Refusal.Unless(player.Server != server.Game || ++times % 2 == 0, ErrorCode.NotThere));
        var player = await TestPlayer.Join(server);

        server.Game.Skip(30 * Calendar.Day);
        Assert.Equal(48, times);

        // The game was left open, and asks for news by itself.
        await player.Client.Post("MailService.getNotification", ("unattended", "true"));
        server.Game.Skip(Calendar.Hour);
        Assert.Equal(48, times);
        await player.Client.Post("MailService.getNotification");
        server.Game.Skip(Calendar.Hour);
        Assert.Equal(50, times);
    }

    [Fact]
    public async Task AProfileShowsTheGuildButNotThePurse()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        int realm = player.Now.Turn.Realm;
        var hespa = server.Game.Do(turn => Faces.Find(turn, "captain hespa")!, realm);
        // Earlier versions have stored what she did without a streak.
        player.Change(p => p.Turn.Other(hespa.Uid).Section<Tallies>().Ever = []);

        var reply = await player.Client.Post("UserService.getOtherInfo", ("other", hespa.Uid), ("serverId", realm));
        Assert.Equal((58, "Barnacles"), ((int)reply["info"]!["level"]!, (string?)reply["guild"]!["guildName"]));
        Assert.Null(reply["info"]!["gold"]);
        // The leaderboards know of both.
        Assert.Equal(hespa.CardsKnown, (int)reply["info"]!["uniqueCards"]!);
        Assert.InRange((int)reply["info"]!["longestStreak"]!, 1, server.Game.Do(turn => Board.Of(turn, "arena.wins").ScoreOf(hespa.Uid), realm));
    }
}
