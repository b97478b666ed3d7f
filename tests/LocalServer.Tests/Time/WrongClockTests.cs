using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using LocalServer.Deeds;
using LocalServer.Events.Boat;
using LocalServer.Events.Donations;
using LocalServer.Login;
using LocalServer.Pvp.Arenas;
using LocalServer.Pvp.Leagues;
using LocalServer.Pvp.Teams;
using LocalServer.Quests;
using LocalServer.Quests.CityEvents;
using LocalServer.Quests.SecretAreas;
using LocalServer.Rankings;
using LocalServer.Shop.Auctions;
using LocalServer.Social.Post;
using LocalServer.Storage;
using Microsoft.Extensions.Time.Testing;

namespace LocalServer.Tests.Time;

/// <summary>The machine's clock ran a year ahead for one evening, and has been put right.</summary>
public sealed partial class WrongClockTests : IDisposable
{
    private static readonly TimeSpan ahead = TimeSpan.FromDays(365);

    private readonly string folder = Directory.CreateTempSubdirectory("valmoor-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public async Task NothingWaitsForTheFalseDate()
    {
        int uid;
        long answerIn;
        await using (var wrong = new TestServer(folder))
        {
            wrong.Clock.Advance(ahead);
            var client = wrong.Client();
            await client.SignIn();
            uid = client.Number;
            Assert.True((bool)(await client.Post("GameService.getReward"))["success"]!);
            wrong.Game.Players.Change(uid, player =>
            {
                player.Give(Goods.Of(PlayerValue.Level, 10));
                player.Pay(Goods.Of(PlayerValue.Stamina, 5));
                player.Section<MagicBoat>().Fusions[3] = new Fusion { Ready = player.Now + Calendar.Hour };
                player.Section<SecretArea>().Runs = new DailyTries { Day = player.Today, Count = SecretArea.RunsADay };
            });
            answerIn = wrong.Game.Do(turn => turn.Agenda.When("habits.hour", uid)!.Value - turn.Now);
        }

        await using var server = new TestServer(folder);
        var back = server.Client();
        await back.SignIn();
        await back.Post("UserService.loadInfo");
        int stamina = Stamina();
        Assert.Equal(answerIn, server.Game.Do(turn => turn.Agenda.When("habits.hour", uid)!.Value - turn.Now));
        Assert.True(server.Game.Players.Look(uid)!.Section<MagicBoat>().Fusions[3].Ready <= server.Game.Now.ToUnixTimeSeconds());

        server.Clock.Advance(TimeSpan.FromSeconds(2 * Vigour.SecondsPerStamina));
        Assert.Equal(stamina + 2, Stamina());

        // It counts as taken today.
        Assert.False((bool)(await back.Post("GameService.getReward"))["success"]!);
        Assert.False((bool)(await back.Post("MysteriesService.enter"))["success"]!);
        server.Clock.Advance(TimeSpan.FromDays(1));
        Assert.True((bool)(await back.Post("GameService.getReward"))["success"]!);
        Assert.True((bool)(await back.Post("MysteriesService.enter"))["success"]!);

        int Stamina() => server.Game.Do(turn => turn.Other(uid).Section<Vigour>().Count(turn.Other(uid), PlayerValue.Stamina));
    }

    [Theory]
    [InlineData(365 * 24, "auction_refund donation")]
    [InlineData(1, "")]
    public async Task StakesComeBackFromAnEditionThatWasNone(int hoursAhead, string sources)
    {
        TimeSpan toEvents;
        await using (var wrong = new TestServer(folder))
        {
            var player = await TestPlayer.JoinRich(wrong);
            while (!Runs("auction", 2) || !Runs("donation", 2))
                wrong.Clock.Advance(TimeSpan.FromHours(1));
            toEvents = wrong.Clock.GetUtcNow() - wrong.Clock.Start;
            wrong.Clock.Advance(TimeSpan.FromHours(hoursAhead));
            while (!Runs("auction", 0) || !Runs("donation", 0))
                wrong.Clock.Advance(TimeSpan.FromHours(1));

            var offer = (await player.Client.Post("DonateCardsService.getCardInfo"))["donateCards"]![0]!["cardId"]!.ToString();
            await player.Client.Post("DonateCardsService.start", ("cardId", offer), ("pos", "0"));
            Assert.True((bool)(await player.Client.Post("DonateCardsService.donate", ("cardId", offer)))["success"]!);
            var lot = (await player.Client.Post("AuctionService.getAuction"))["cards"]![0]!["id"]!.ToString();
            Assert.True((bool)(await player.Client.Post("AuctionService.bid", ("id", lot), ("gems", "1")))["success"]!);

            bool Runs(string line, int hours)
            {
                long now = wrong.Game.Now.ToUnixTimeSeconds();
                return Calendar.At(line, now) is { IsRunning: true } period && period == Calendar.At(line, now + hours * Calendar.Hour) && period.Phase == "open";
            }
        }

        await using var server = new TestServer(folder);
        server.Clock.Advance(toEvents);
        var back = await TestPlayer.Join(server);
        Assert.Equal(sources, Returned());
        Assert.Equal(sources == "", back.Now.Section<DonationStand>().Cards.Count > 0);

        // Those of the present edition come back at its end, and what the spending has earned comes within a week.
        server.Clock.Advance(TimeSpan.FromDays(7));
        await back.Client.SignIn();
        Assert.Equal("auction_refund donation spending", Returned());

        string Returned() => string.Join(' ', back.Now.Section<Mailbox>().Attachments
            .Select(letter => letter.Source).Where(source => source is "auction_refund" or "donation" or "spending").Order(StringComparer.Ordinal));
    }

    /// <summary>A fault of an entry that comes at another time than it was planned for would show at the end.</summary>
    [Theory]
    [InlineData("forest.exploring")]
    [InlineData("worldBoss.hunt")]
    [InlineData("leaguewar.battle")]
    public async Task WhatWasUnderWayEndsWithoutAFault(string moment)
    {
        await using (var wrong = new TestServer(folder))
        {
            wrong.Clock.Advance(ahead);
            wrong.Game.Reach(moment, (await TestPlayer.JoinRich(wrong)).Uid);
        }

        await using var server = new TestServer(folder);
        var back = await TestPlayer.Join(server);
        for (int day = 0; day < 8; day++)
        {
            server.Clock.Advance(TimeSpan.FromDays(1));
            await back.Client.SignIn();
        }
    }

    /// <summary>The clock ran a week ahead, and the editions that ended then have their true time still before them.</summary>
    [Fact]
    public async Task WhatHasEndedAtAFalseDateTakesPlaceAllTheSame()
    {
        TimeSpan toAuction = TimeSpan.FromDays(7);
        await using (var wrong = new TestServer(folder))
        {
            while (!Calendar.At(Auction.Key, (wrong.Clock.Start + toAuction).ToUnixTimeSeconds()).IsRunning)
                toAuction += TimeSpan.FromHours(1);
            await PlayToTheEnd(wrong, await TestPlayer.JoinRich(wrong));
        }

        await using var server = new TestServer(folder);
        var back = await TestPlayer.Join(server);
        await PlayToTheEnd(server, back);
        Assert.Equal(2, back.Now.Section<Mailbox>().Attachments.Count(letter => letter.Source == "auction_refund"));

        async Task PlayToTheEnd(TestServer game, TestPlayer player)
        {
            game.Clock.Advance(toAuction);
            game.Game.Do(turn => Board.Of(turn, "arena.sands").Add(player.Uid, 5));
            var lot = (await player.Client.Post("AuctionService.getAuction"))["cards"]![0]!["id"]!.ToString();
            Assert.True((bool)(await player.Client.Post("AuctionService.bid", ("id", lot), ("gems", "1")))["success"]!);
            game.Clock.Advance(TimeSpan.FromDays(2));
            await player.Client.Post("UserService.loadInfo");
        }
    }

    /// <summary>The clock ran three weeks ahead. After that nobody looks at any of this before the date really comes.</summary>
    [Fact]
    public async Task WhatWasDoneInAnEditionIsForgottenBeforeItComes()
    {
        TimeSpan toDate = TimeSpan.FromDays(21);
        await using (var wrong = new TestServer(folder))
        {
            while (Calendar.At(TeamLeague.Key, (wrong.Clock.Start + toDate).ToUnixTimeSeconds()).Phase != TeamLeague.Enrol)
                toDate += TimeSpan.FromMinutes(30);
            wrong.Clock.Advance(toDate);
            var player = await TestPlayer.JoinRich(wrong);
            player.Change(TakePart);
            Assert.Equal((50, 10, true, true, true), Done(player));
        }

        await using var server = new TestServer(folder);
        await server.Client().SignIn();
        server.Clock.Advance(toDate);
        var back = await TestPlayer.Join(server);
        Assert.Equal((0, 0, false, false, false), Done(back));
        server.Clock.Advance(TimeSpan.FromHours(5));
        await back.Client.SignIn();
        Assert.DoesNotContain(back.Now.Section<Mailbox>().Attachments, letter => letter.Source.Contains("league_teams", StringComparison.Ordinal));
    }

    /// <summary>The clock was a little fast when editions seemed to begin, and is put right before they do.</summary>
    [Fact]
    public async Task WhatWasDoneMinutesTooEarlyStaysForItsEdition()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.JoinRich(server);
        long now = server.Game.Now.ToUnixTimeSeconds(), begin = now;
        do
            begin = Calendar.Next(League.Seasons, begin).Start;
        while (begin != Calendar.Line(TeamLeague.Key).Of(Calendar.At(TeamLeague.Key, begin).Edition).Start);

        server.Clock.Advance(TimeSpan.FromSeconds(begin - now + 2 * Calendar.Minute));
        player.Change(TakePart);
        server.Clock.AdjustTime(server.Clock.GetUtcNow().AddMinutes(-5));
        await player.Client.Post("UserService.loadInfo");
        server.Clock.Advance(TimeSpan.FromMinutes(5));
        Assert.Equal((50, 10, true, true, true), Done(player));
    }

    /// <summary>The clock was a little fast when the player first opened the event.</summary>
    [Theory]
    [InlineData("bingo", "CardsBingoService.getCards")]
    [InlineData("scratch", "ScratchCardsService.getInfo")]
    public async Task AnEventThatWasOpenedMinutesTooEarlyLastsToItsEnd(string line, string action)
    {
        await using var server = new TestServer();
        var player = await TestPlayer.JoinRich(server);
        long now = server.Game.Now.ToUnixTimeSeconds();
        server.Clock.Advance(TimeSpan.FromSeconds(Calendar.Next(line, now).Start - now + 2 * Calendar.Minute));
        int left = await Left();
        server.Clock.AdjustTime(server.Clock.GetUtcNow().AddMinutes(-5));
        Assert.Equal(left + 5 * Calendar.Minute, await Left());
        server.Clock.Advance(TimeSpan.FromMinutes(5));
        Assert.Equal(left, await Left());

        async Task<int> Left() => (int)(await player.Client.Post(action))["hideCountDown"]!;
    }

    [Fact]
    public async Task AGuildsBattleThatBeganMinutesTooEarlyIsFoughtToItsEnd()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.JoinRich(server);
        server.Game.Reach("war.battle", player.Uid);
        int left = await Left();
        server.Clock.AdjustTime(server.Clock.GetUtcNow().AddMinutes(-15));
        await Left();
        server.Clock.Advance(TimeSpan.FromMinutes(15));
        Assert.Equal(left, await Left());

        async Task<int> Left() => (int)(await player.Client.Post("GuildBaseService.getWarGuildBaseInfo", ("CompletedData", "0")))["TimeLeft"]!;
    }

    /// <summary>A machine whose battery is empty begins with an old date, until the network tells it the right one.</summary>
    [Fact]
    public async Task AClockThatIsFarBehindForAWhileTakesNothing()
    {
        long founded;
        await using (var server = new TestServer(folder))
        {
            founded = server.Game.Founded;
            server.Clock.Advance(TimeSpan.FromDays(3));
            var player = await TestPlayer.JoinRich(server);
            player.Change(TakePart);

            // At the season's end they move to another realm.
            player.Change(p => p.Section<SeasonMove>().Apply(p, (int)p.Section<SeasonMove>().Describe(p)[0]!["target"]!, []));
        }

        await using (var wrong = new TestServer(folder, options => options with { Clock = new FakeTimeProvider(options.Clock.GetUtcNow().AddYears(-10)) }))
            await wrong.Client().SignIn();

        await using var right = new TestServer(folder);
        right.Clock.Advance(TimeSpan.FromDays(3) + TimeSpan.FromMinutes(5));
        Assert.Equal((50, 10, true, true, true), Done(await TestPlayer.Join(right)));
        Assert.Equal(founded, right.Game.Founded);
    }

    [Fact]
    public async Task ARealmThatBeganAtAFalseDateBeginsAnewUntilThen()
    {
        await using (new TestServer(folder, options => options with { Clock = new FakeTimeProvider(options.Clock.GetUtcNow() + ahead) }))
        {
        }

        await using var server = new TestServer(folder);
        Assert.Equal(server.Game.Now.ToUnixTimeSeconds(), server.Game.Founded);
    }

    /// <summary>Where the line follows from a key, its owner <see cref="IHasEditions">forgets</see> by itself, or a record is paid out at its end.</summary>
    [Fact]
    public void StateOfAnEditionSaysWhichCalendarLineCounts() => Assert.Equal(
        [
            "Earned.Edition", "LeagueWar.Edition", "Lot.Edition", "OfferRun.Edition", "Period.Edition", "Run.Edition", "SeasonMove.Season", "Tally.Edition",
            "TeamLeague.Edition",
        ],
        StoredTimes().Where(stored => EditionName().IsMatch(stored.Property.Name) && !stored.Property.IsDefined(typeof(EditionOfAttribute)))
            .Select(stored => $"{stored.Type.Name}.{stored.Property.Name}").Order(StringComparer.Ordinal));

    [Fact]
    public async Task ASweepFromAFalseDateEnds()
    {
        await using (var wrong = new TestServer(folder))
        {
            wrong.Clock.Advance(ahead);
            var player = await TestPlayer.JoinRich(wrong);
            wrong.Game.Reach(CityEvent.Key, player.Uid);
            string fair = wrong.Game.Do(turn => CityEvent.Running(turn.Other(player.Uid))!.Id);
            player.Change(p => p.Give(Goods.Item(2, 8)));
            Assert.True((bool)(await player.Client.Post("CityEventService.startSweeping", ("eventId", fair), ("plan", "4")))["success"]!);
        }

        await using var server = new TestServer(folder);
        var back = await TestPlayer.Join(server);
        server.Clock.Advance(TimeSpan.FromHours(5));
        await back.Client.SignIn();
        Assert.Equal(Sweep.Stage.Completed, back.Now.Section<Sweep>().State);
    }

    /// <summary>Nothing is spent, so nothing but looking has read the false time.</summary>
    [Fact]
    public async Task StaminaGrowsBackForWhoOnlyLooks()
    {
        await using (var wrong = new TestServer(folder))
        {
            wrong.Clock.Advance(ahead);
            var client = wrong.Client();
            await client.SignIn();
            wrong.Game.Players.Change(client.Number, player => player.Pay(Goods.Of(PlayerValue.Stamina, 5)));
        }

        await using var server = new TestServer(folder);
        var back = server.Client();
        await back.SignIn();
        int before = await Stamina();
        server.Clock.Advance(TimeSpan.FromSeconds(2 * Vigour.SecondsPerStamina));
        Assert.Equal(before + 2, await Stamina());

        async Task<int> Stamina() => (int)(await back.Post("UserService.loadInfo"))["playerInfo"]!["curAP"]!;
    }

    /// <summary>Every long number of every class that can be stored is read as if it had been stored at a false date.</summary>
    [Fact]
    public void NoStoredTimeLiesFurtherAheadThanItMay()
    {
        var now = new DateTimeOffset(2030, 5, 1, 12, 0, 0, TimeSpan.Zero);
        long second = now.ToUnixTimeSeconds(), falseSecond = (now + (10 * ahead)).ToUnixTimeSeconds();
        var far = new List<string>();
        int count = 0;
        foreach (var (type, property, isMap) in StoredTimes())
        {
            string? line = property.GetCustomAttribute<AheadAttribute>()?.Line ?? property.GetCustomAttribute<EditionOfAttribute>()?.Line;
            long unit = line != null ? Calendar.Line(line).Cycle : property.Name.EndsWith("Day", StringComparison.Ordinal) ? Calendar.Day : 1;
            var others = type.GetProperties().Where(other => other != property && other.IsDefined(typeof(RequiredMemberAttribute)));
            var json = new JsonObject(others.Select(other => KeyValuePair.Create(other.Name, (JsonNode?)null)))
            {
                [property.Name] = isMap ? new JsonObject { ["1"] = falseSecond } : falseSecond / unit,
            };
            object row = StoredTime.ReadAt(second, second, () => Sheet.Read(Wire.Bytes(json), type), out _);
            object? read = property.GetValue(row);
            long time = isMap ? ((IDictionary)read!).Values.Cast<long>().Single() : (long)read!;
            if (time > (second + (31 * Calendar.Day)) / unit)
                far.Add($"{type.Name}.{property.Name}");
            count++;
        }

        Assert.True(count > 100, $"Only {count} were found.");
        Assert.Equal(["AgendaEntry.At", "AgendaEntry.Planned", "ArenaCareer.EmberEnd", "MonthlyCard.EndDay", "VipStanding.EndsAt", "WeekCard.EndDay"], far.Order(StringComparer.Ordinal));
    }

    /// <summary>
    /// An amount without its mark would be cut to the present second, once it is that large. So whatever has no mark must be a time
    /// by its name. Lines of the calendar aren't stored.
    /// </summary>
    [Fact]
    public void NoStoredAmountIsTakenForATime() => Assert.Equal(
        ["CalendarLine.Cycle", "CalendarLine.Shift"],
        StoredTimes().Where(stored => !TimeName().IsMatch(stored.Property.Name)).Select(stored => $"{stored.Type.Name}.{stored.Property.Name}"));

    [GeneratedRegex("(At|On|Until|From|Since|Start|Ends?|Due|Day|Week|Month|Hour|Season|Edition|Times?|Milliseconds|Orders)$|"
        + "(ed|Made|Sent|Drawn|Got|Found|Ready|Full)$|^Next|^Last.")]
    private static partial Regex TimeName();

    [GeneratedRegex("(Week|Month|Season|Edition)$")]
    private static partial Regex EditionName();

    private static void TakePart(Player player)
    {
        Board.Of(player.Turn, "duel.honour").Add(player.Uid, 50);
        TeamLeague.Of(player.Turn).Found(player.Turn, player.Uid, "Three");
        player.Pay(Goods.Gems(10));
        Arena.Listed(player.Turn).First(arena => arena.IsOpen && arena.Rules.Admits(player)).Enter(player);
        League.Present(player.Turn).First().Enrol(player);
    }

    private static (int Honour, int Gems, bool HasTeam, bool IsInArena, bool IsInLeague) Done(TestPlayer player) => player.Now is var p
        ? (Board.Of(p.Turn, "duel.honour").ScoreOf(p.Uid), p.Points("gems.use"), TeamLeague.Of(p.Turn).TeamOf(p.Uid) != null,
            Arena.Listed(p.Turn).Any(arena => arena.RunOf(p) != null), League.Present(p.Turn).First().EntryOf(p) != null)
        : default;

    /// <summary>Every long number that can be stored and isn't marked as an amount.</summary>
    private static IEnumerable<(Type Type, PropertyInfo Property, bool IsMap)> StoredTimes() =>
        from type in typeof(Sheet).Assembly.GetTypes().Where(CanBeStored)
        from property in type.GetProperties()
        let isMap = property.PropertyType.IsGenericType && property.PropertyType.GetGenericArguments() is [_, var value] && value == typeof(long)
        where isMap || property.PropertyType == typeof(long) || property.PropertyType == typeof(long?)
        where property.CanWrite && !property.IsDefined(typeof(AmountAttribute))
        select (type, property, isMap);

    private static bool CanBeStored(Type type) =>
        !type.IsAbstract && !type.IsGenericType && !typeof(Delegate).IsAssignableFrom(type)
        && (type.IsValueType || type.GetConstructor([]) != null || type.GetMethod("<Clone>$") != null);
}
