using LocalServer.Decks;
using LocalServer.Deeds;
using LocalServer.Events.Alchemy;
using LocalServer.MiniGames.Slots;
using LocalServer.Pvp.Duels;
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
                  "MagicHut": {"Edition": 1, "Day": DAY, "UsesToday": {"4": 1}}, "SlotPlay": {"Day": DAY, "FreeChips": 70, "GemsBought": 4, "ChipsWon": 9},
                  "Decomposing": {"NextExtraction": 1900000000}
                }
                """.Replace("DAY", $"{player.Now.Today - daysAgo}", StringComparison.Ordinal);
            Store(earlier, [.. JsonNode.Parse(sections)!.AsObject().Select(section => new Row(Owner.OfPlayer(player.Uid), section.Key, Wire.Bytes(section.Value!)))]);
        }

        await using var server = new TestServer(folder);
        var now = (await TestPlayer.Join(server)).Now;
        string counts = string.Join(", ", now.Section<Today>().Counts.Where(count => count.Value > 0).Select(count => $"{count.Key}: {count.Value}"));
        const string Had = "christmas: 1, dragon 7037: 1, forest: 1, forest.raids: 2, halloween: 1, maze 2: 3, prayer.invitation: 1, "
            + "prayer.invitation.7: 1, pumpkin.trade.supplies: 2, secretArea: 1, tower 10: 1, tower 5: 2, world: 1";
        Assert.Equal(daysAgo == 0 ? Had : "", counts);
        Assert.Equal(daysAgo == 0 ? (70, 4, 1) : (500, 0, 0), (now.Section<SlotDay>().FreeChips, now.Section<SlotDay>().GemsBought, now.Section<HutDay>().Uses.Count));
        Assert.Equal((1_900_000_000, 9), (now.Section<Extracting>().Next, now.Section<SlotPlay>().ChipsWon));
    }

    [Fact]
    public async Task ARowThatNobodyUnderstandsKeepsNobodyFromPlaying()
    {
        await using (var earlier = new TestServer(folder))
            Store(earlier, new Row(Owner.OfPlayer((await TestPlayer.Join(earlier)).Uid), "DragonNest", Wire.Bytes(new JsonObject { ["Lairs"] = 1 })));
        await using var server = new TestServer(folder);
        await TestPlayer.Join(server);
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

    /// <summary>As if the server had been an earlier one.</summary>
    private static void Store(TestServer server, params Row[] rows) => server.Game.Rows.Write([.. rows, new Row(Owner.Server, nameof(StoredClock), null)]);
}
