using LocalServer.Decks;
using LocalServer.Events.Donations;
using LocalServer.GuildWar.Buildings;
using LocalServer.People;
using LocalServer.Pvp.Arenas;
using LocalServer.Pvp.Leagues;
using LocalServer.Pvp.Teams;
using LocalServer.Rankings;
using LocalServer.Shop.Auctions;
using LocalServer.Social.Post;

namespace LocalServer.Tests.Time;

/// <summary>
/// Begins something, lets the machine's clock be wrong for a while, and says how it ended. The clock goes wrong when the present edition is
/// about to end, for that is when little is enough.
/// </summary>
internal sealed class ClockPlay : IAsyncDisposable
{
    private const string Sands = "arena.sands";
    private const int Village = 14;

    /// <summary>What can be lost, by its name: how it begins, and what became of it.</summary>
    private static readonly Dictionary<string, (Func<ClockPlay, Task> Begin, Func<ClockPlay, Task<string>> End)> ByStake = new()
    {
        ["auction"] = (play => play.Auctioned(), play => play.AuctionEnd()),
        ["donation"] = (play => play.Donated(), play => play.DonationEnd()),
        ["duel"] = (play => play.Challenged(), play => play.Post("duel_won", days: 1)),
        ["guild's war"] = (play => play.Enlisted(), play => play.WarEnd()),
        ["ranking"] = (play => play.Scored(), play => play.RankingEnd()),
        ["team"] = (play => play.Reach(TeamMoments.Deployment), play => play.Post("league_teams", days: 1)),
        ["arena run"] = (play => play.Entered(), play => play.RunNow()),
        ["league entry"] = (play => play.Enrolled(), play => play.EntryNow()),
        ["stamina"] = (play => play.Tired(), play => play.StaminaSoon()),
        ["daily gift"] = (play => play.TookGift(), play => play.GiftsOfFiveDays()),
    };

    /// <summary>None where the server doesn't start again.</summary>
    private readonly string? folder;
    private readonly TimeSpan error;
    private readonly TimeSpan absence;
    private readonly bool isForSession;
    private TestServer server;
    private TestPlayer player = null!;
    private long edition;
    private int gifts;

    private ClockPlay(TimeSpan error, bool isForSession, TimeSpan absence)
    {
        (this.error, this.isForSession, this.absence) = (error, isForSession, absence);
        folder = isForSession ? Directory.CreateTempSubdirectory("valmoor-").FullName : null;
        server = new TestServer(folder);
    }

    public static IEnumerable<string> Stakes => ByStake.Keys;

    private long Now => server.Game.Now.ToUnixTimeSeconds();

    /// <param name="stake">One of <see cref="Stakes"/>.</param>
    /// <param name="error">What the machine's clock is ahead by, for a while.</param>
    /// <param name="isForSession">From one start of the server to the next, instead of for one look.</param>
    /// <param name="absence">For how long the server is off before.</param>
    public static async Task<string> Run(string stake, TimeSpan error, bool isForSession, TimeSpan absence = default)
    {
        await using var play = new ClockPlay(error, isForSession, absence);
        // No clock is wrong by as much as the realm is old.
        play.server.Clock.Advance(TimeSpan.FromDays(10));
        play.player = await TestPlayer.JoinRich(play.server);
        await ByStake[stake].Begin(play);
        await play.GoWrong();
        return await ByStake[stake].End(play);
    }

    public async ValueTask DisposeAsync()
    {
        await server.DisposeAsync();
        if (folder != null)
            Directory.Delete(folder, recursive: true);
    }

    private async Task GoWrong()
    {
        if (isForSession)
        {
            await Restart(absence + error);
            await Pass(Calendar.Minute);
            await Restart(-error);
            return;
        }

        server.Clock.AdjustTime(server.Clock.GetUtcNow() + error);
        await Look();
        server.Clock.AdjustTime(server.Clock.GetUtcNow() - error);
        await Look();
    }

    /// <param name="passed">What the machine's calendar has moved on by meanwhile.</param>
    private async Task Restart(TimeSpan passed)
    {
        await server.DisposeAsync();
        server = new TestServer(folder, start: server.Clock.GetUtcNow() + passed + TimeSpan.FromSeconds(30));
        player = await TestPlayer.Join(server);
        await Look();
    }

    private async Task Look()
    {
        foreach (string action in new[]
        {
            "UserService.loadInfo", "ArenaService.getBigArena", "AuctionService.getAuction", "DonateCardsService.getCardInfo",
        })
            await player.Client.Post(action);
    }

    private async Task Pass(long seconds)
    {
        server.Clock.Advance(TimeSpan.FromSeconds(seconds));
        await player.Client.Post("UserService.loadInfo");
    }

    /// <summary>What came by mail within these days, in which the player looks in twice a day.</summary>
    private async Task<string> Post(string source, int days)
    {
        for (int i = 0; i < days * 2; i++)
            await Pass(12 * Calendar.Hour);
        return string.Join(' ', player.Now.Section<Mailbox>().Attachments.Select(letter => letter.Source)
            .Where(from => from.Contains(source, StringComparison.Ordinal)).Order(StringComparer.Ordinal));
    }

    /// <summary>Waits for the last moment of a phase, or for its last hour where the server has to start twice before its end.</summary>
    private async Task ToTheEnd(string line, string phase = "open")
    {
        int left = isForSession ? Calendar.Hour : 3;
        var period = Calendar.Line(line).Of(Calendar.At(line, Now).Edition, phase);
        if (period.End - left < Now)
            period = Calendar.Next(line, Now, phase);
        await Pass(period.End - left - Now);
        edition = period.Edition;
    }

    private async Task Reach(string moment)
    {
        server.Game.Reach(moment, player.Uid);
        // That has put the realm ahead of the machine, which would hide some errors.
        server.Clock.AdjustTime(server.Game.Now);
        await Look();
    }

    private async Task Auctioned()
    {
        await ToTheEnd(Auction.Key);
        await Bid();
    }

    /// <summary>Bids on the same lots once more, if they are still there: nobody may win a card twice.</summary>
    private async Task<string> AuctionEnd()
    {
        if (Calendar.At(Auction.Key, Now) is { IsRunning: true } period && period.Edition == edition)
            await Bid();
        return await Post("auction", days: 1);
    }

    private async Task Bid()
    {
        player.Change(p => p.Give(Goods.Gems(100_000)));
        var lots = (await player.Client.Post("AuctionService.getAuction"))["cards"]!;
        await player.Client.Post("AuctionService.bid", ("id", lots[0]!["id"]!), ("gems", lots[0]!["maxBid"]!));
        await player.Client.Post("AuctionService.bid", ("id", lots[1]!["id"]!), ("gems", 1));
    }

    private async Task Donated()
    {
        await ToTheEnd(DonationActions.Line);
        Assert.True(await Donate());
    }

    private async Task<string> DonationEnd()
    {
        string post = await Post("donation", days: 1);
        await ToTheEnd(DonationActions.Line);
        return $"{post}, next time {(await Donate() ? "again" : "refused")}";
    }

    private async Task<bool> Donate()
    {
        string card = (await player.Client.Post("DonateCardsService.getCardInfo"))["donateCards"]![0]!["cardId"]!.ToString();
        bool isPlaced = (bool)(await player.Client.Post("DonateCardsService.start", ("cardId", card), ("pos", 0)))["success"]!;
        await player.Client.Post("DonateCardsService.donate", ("cardId", card));
        return isPlaced;
    }

    private async Task Challenged()
    {
        var rival = await TestPlayer.JoinRich(server, "rival");
        await player.Client.Post("DuelService.challenge", ("rival", rival.Uid), ("gems", 5), ("gold", 2000), Deck(player));
        Assert.True((bool)(await rival.Client.Post("DuelService.toFight", ("rival", player.Uid), Deck(rival)))["success"]!);

        static (string, string) Deck(TestPlayer player) =>
            ("deckInfoStr", $"[{string.Join(',', Parties.Current(player.Now).Gids.Select(gid => Math.Max(0, gid)))}]");
    }

    private async Task Enlisted()
    {
        player.Change(Parties.Arrange);
        await Reach("leaguewar.prepare");
    }

    /// <summary>The player takes a building that one weak defender holds.</summary>
    private async Task<string> WarEnd()
    {
        if (LeagueWar.PhaseAt(Now) != WarPhase.Battle)
            await Pass(Calendar.Next(LeagueWar.Line, Now, "battle").Start - Now);
        player.Change(p =>
        {
            var weakest = Faces.All(p.Turn).Where(face => face.IsInhabitant).MinBy(face => face.Strength)!;
            LeagueWar.Require(p, WarPhase.Battle).Rival.Building(Village).Defenders = [new LeagueBuilding.Defender(weakest.Uid, weakest.Strength)];
        });
        int steps = (int)(await player.Client.Post("GVGService.enterBuilding", ("tarBuilding", Village)))["totalStep"]!;
        for (int i = 0; i < steps; i++)
        {
            if ((int)(await player.Client.Post("GVGService.move", ("tarBuilding", Village)))["bIndex"]! != -1)
                await player.Client.Post("GVGService.battle", ("buildingId", Village));
        }

        return await Post("leaguewar", days: 1);
    }

    private async Task Scored()
    {
        await ToTheEnd(Sands);
        player.Change(p =>
        {
            Board.Of(p.Turn, Sands).Add(p.Uid, 1_000_000);
            Board.Of(p.Turn, "duel.honour").Add(p.Uid, 50);
        });
    }

    /// <summary>The player, who leads, scores once more in the last second.</summary>
    private async Task<string> RankingEnd()
    {
        await Pass(1);
        player.Change(p => Board.Of(p.Turn, Sands).Add(p.Uid, 1));
        string post = await Post("ranking", days: 4);
        int? rank = server.Game.Do(turn =>
        {
            var board = Board.Of(turn, Sands);
            while (board.Edition > edition)
                board = board.Previous;
            return board.Rank().PlaceOf(player.Uid)?.Rank;
        });
        return $"{rank}, {post}";
    }

    private async Task Entered()
    {
        await ToTheEnd(Sands);
        player.Change(p => Arena.Listed(p.Turn).First(arena => arena.IsOpen && arena.Rules.Admits(p)).Enter(p));
    }

    private Task<string> RunNow() =>
        Task.FromResult(player.Now is var p && Arena.Listed(p.Turn).Any(arena => arena.IsOpen && arena.RunOf(p) != null) ? "goes on" : "over");

    private Task Enrolled()
    {
        player.Change(p => League.Present(p.Turn).First().Enrol(p));
        return Task.CompletedTask;
    }

    private Task<string> EntryNow() => Task.FromResult(player.Now is var p && League.Present(p.Turn).First().EntryOf(p) != null ? "goes on" : "over");

    private Task Tired()
    {
        player.Change(p => p.Pay(Goods.Of(PlayerValue.Stamina, Stamina(p))));
        return Task.CompletedTask;
    }

    private async Task<string> StaminaSoon()
    {
        await Pass(2 * Calendar.Hour);
        return $"{Stamina(player.Now)}";
    }

    private static int Stamina(Player player) => player.Section<Vigour>().Count(player, PlayerValue.Stamina);

    private async Task TookGift()
    {
        await Pass(2 * Calendar.Day - Now % Calendar.Day - (isForSession ? Calendar.Hour : 3));
        await TakeGift();
        Assert.Equal(1, gifts);
    }

    private async Task<string> GiftsOfFiveDays()
    {
        await TakeGift();
        for (int day = 0; day < 4; day++)
        {
            await Pass(Calendar.Day);
            await TakeGift();
        }

        return $"{gifts}";
    }

    private async Task TakeGift() => gifts += (bool)(await player.Client.Post("GameService.getReward"))["success"]! ? 1 : 0;
}
