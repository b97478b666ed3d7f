using System.Globalization;
using LocalServer.MiniGames.Snow;

namespace LocalServer.Tests.MiniGames;

public sealed class SnowFightTests
{
    private const string NothingBought = "[0,0,0]";

    /// <summary>The client only ever adds up what the rounds tell it, so that must lead to what the server has stored.</summary>
    [Fact]
    public async Task AFightThatTheClientHasCountedAlongEndsWhereTheServerStands()
    {
        await using var server = new TestServer();
        var (client, _) = await Enter(server);
        var shown = await client.Post("SnowFightService.enter");
        int rounds = 0;
        for (; (int)shown["allFinished"]! == 0 && rounds < 400; rounds++)
        {
            if ((int)shown["HP"]!["current"]! == 0)
            {
                shown = await client.Post("SnowFightService.boughtHP");
                continue;
            }

            var round = await Throw(client, FullestColumn(shown), OwnWeapons(shown));
            Assert.Equal(0, (int)round["code"]!);
            Count(shown, round);
            if ((int?)round["finished"] == 1)
            {
                shown = await client.Post("SnowFightService.next");
                continue;
            }

            var stored = await client.Post("SnowFightService.enter");
            Assert.Equal(Board(stored), Board(shown));
            Assert.Equal(stored["HP"]!.ToJsonString(), shown["HP"]!.ToJsonString());
        }

        Assert.InRange(rounds, 100, 250);
    }

    [Fact]
    public async Task OnlyWhatIsOnOfferAndPaidForIsThrown()
    {
        await using var server = new TestServer();
        var (client, uid) = await Enter(server);
        server.Game.Players.Change(uid, player =>
        {
            var fight = SnowFight.Of(player);
            fight.TakeRest(player);
            int missing = player.World.Cards.First(card => card is { EvolveLevel: 2, Star: 6 }).Id;
            int held = SnowArsenal.CardsOf(player).Keys.First();
            fight.Arsenal.Weapons = [.. Enumerable.Range(1, 5).Select(id => new SnowWeapon(id, SnowWeapon.Kind.Shield, [id == 5 ? missing : held]))];
            player.Pay([.. player.Section<Backpack>().All]);
            player.Give(Goods.Item(SnowFight.ReadyMade));
        });

        foreach (var (own, bought, code) in new[]
        {
            ("[1,2]", "[0,0]", ErrorCode.Malformed),
            ("[1,2,0]", NothingBought, ErrorCode.Malformed),
            ("[1,2,3]", "[0,0,4]", ErrorCode.Malformed),
            ("[1,1,2]", NothingBought, SnowError.WeaponGone),
            ("[1,2,77]", NothingBought, SnowError.WeaponGone),
            ("[1,2,5]", NothingBought, SnowError.CardsMissing),
            ("[1,0,0]", "[0,2,5]", ErrorCode.NotEnoughItems),
        })
            Assert.Equal((own, bought, code), (own, bought, (int)(await Throw(client, 0, own, bought))["code"]!));

        Assert.Equal(ErrorCode.Malformed, (int)(await Throw(client, SnowBoard.Columns, "[1,2,3]"))["code"]!);
        Assert.Equal(SnowError.StillStanding, await client.Code("SnowFightService.boughtHP"));
        Assert.Equal(ErrorCode.NotEnoughItems, await client.Code("SnowFightService.clear"));
        Assert.Equal(0, (int)(await Throw(client, 0, "[1,2,0]", "[0,0,5]"))["code"]!);
        Assert.Equal((45, 0), Read(server, uid, player => (player.Section<SnowFight>().Shield, player.Section<Backpack>()[SnowFight.ReadyMade])));
    }

    [Fact]
    public async Task WhoHasSoldTheCardsOfTheirWeaponsIsOfferedOthers()
    {
        await using var server = new TestServer();
        var (client, uid) = await Enter(server);
        await client.Post("SnowFightService.enter");
        server.Game.Players.Change(uid, player =>
        {
            var cards = player.Section<CardCollection>().Cards;
            var weapons = player.Section<SnowFight>().Arsenal.Weapons;
            var asked = weapons.SelectMany(weapon => weapon.Cards).Select(id => player.World.Card(id).BaseId).ToHashSet();
            cards.RemoveAll(card => asked.Contains(player.World.Card(card.Id).BaseId));
        });

        Assert.Equal(0, (int)(await Throw(client, 0, OwnWeapons(await client.Post("SnowFightService.enter"))))["code"]!);
    }

    [Fact]
    public async Task RestComesByItselfAndAKnockedOutPlayerPaysOnlyBeforeIt()
    {
        await using var server = new TestServer();
        var (client, uid) = await Enter(server);
        int wait = (int)(await client.Post("SnowFightService.enter"))["respawnCountDown"]!;
        KnockOut();
        Assert.Equal(SnowError.KnockedOut, (int)(await Throw(client, 0, "[1,2,3]"))["code"]!);
        int gems = Gems();
        Assert.Equal(50, Health(await client.Post("SnowFightService.boughtHP")));
        Assert.Equal(gems - 10, Gems());

        KnockOut();
        server.Clock.Advance(TimeSpan.FromSeconds(wait));
        Assert.Equal(SnowFight.MostHealth, Health(await client.Post("SnowFightService.boughtHP")));
        Assert.Equal(gems - 10, Gems());

        void KnockOut() => server.Game.Players.Change(uid, player => player.Section<SnowFight>().Health = 0);

        int Gems() => Read(server, uid, player => player.Section<Purse>()[PlayerValue.Gems]);

        static int Health(JsonObject reply) => (int)reply["HP"]!["current"]!;
    }

    [Fact]
    public async Task ThePloughBringsThePrizeButNoPointsAndRanksArePaidWhenTheSnowHasMelted()
    {
        await using var server = new TestServer();
        var (client, uid) = await Enter(server);
        var shown = await client.Post("SnowFightService.enter");
        Assert.Equal(1, (int)(await client.Post("SnowFightService.clear"))["finished"]!);
        Assert.Equal(0, Points("snow.points"));

        // The request for the next board was lost.
        Assert.Equal(1, (int)(await Throw(client, 0, OwnWeapons(shown)))["finished"]!);
        shown = await client.Post("SnowFightService.next");
        Assert.Equal(2, (int)shown["level"]!);

        int best = 0, all = 0;
        for (int round = 0; round < 3; round++)
        {
            int before = Things(shown);
            Count(shown, await Throw(client, FullestColumn(shown), OwnWeapons(shown)));
            int now = Points("snow.points");
            Assert.Equal(before > Things(shown), now > all);
            (best, all) = (Math.Max(best, now - all), now);
        }

        Assert.Equal(best, Points("snow.turn"));
        server.Clock.Advance(TimeSpan.FromSeconds((int)shown["eventCountDown"]!));
        Assert.Equal(SnowError.Over, (int)(await Throw(client, 0, OwnWeapons(shown)))["code"]!);
        Assert.Equal(2, Read(server, uid, player => player.Section<LocalServer.Social.Post.Mailbox>().Attachments
            .Count(mail => mail.Source.StartsWith("ranking_snow", StringComparison.Ordinal))));

        int Points(string board) => server.Game.Do(turn => LocalServer.Rankings.Board.Of(turn, board).ScoreOf(uid));

        static int Things(JsonObject shown) => Board(shown).Count(cell => cell != "");
    }

    private static T Read<T>(TestServer server, int uid, Func<Player, T> read) => server.Game.Do(turn => read(turn.Other(uid)));

    private static Task<JsonObject> Throw(TestClient client, int column, string own, string bought = NothingBought) => client.Post(
        "SnowFightService.attack", ("bottomIndex", column), ("weapons", own), ("buy", bought));

    private static string[] Board(JsonObject shown) =>
        [.. shown["map"]!.AsArray().Select(
            cell => (int)cell!["land"]! == 0 ? "" : $"{cell["land"]} {cell["HP"]} {cell["ATK"]} {cell["icon"]} {cell["sleep"]}")];

    private static int FullestColumn(JsonObject shown)
    {
        string[] cells = Board(shown);
        return Enumerable.Range(0, SnowBoard.Columns)
            .MaxBy(column => Enumerable.Range(0, SnowBoard.Rows).Count(row => cells[row * SnowBoard.Columns + column] != ""));
    }

    /// <summary>Three weapons whose cards the player has.</summary>
    private static string OwnWeapons(JsonObject shown)
    {
        var held = shown["usefulCards"]!.AsArray().Select(card => (string)card!).ToHashSet();
        var own = shown["weapons"]!.AsArray()
            .Where(weapon => weapon!["cards"]!.AsArray().All(card => held.Any(one => one.StartsWith(card + "_", StringComparison.Ordinal))));
        return $"[{string.Join(',', own.OrderBy(weapon => (int)weapon!["type"]!).Take(3).Select(weapon => weapon!["id"]))}]";
    }

    /// <summary>What the client does with a round, in its order.</summary>
    private static void Count(JsonObject shown, JsonObject round)
    {
        var map = shown["map"]!.AsArray();
        var health = shown["HP"]!;
        int finds = 0;
        foreach (var turn in round["rounds"]?.AsArray() ?? [])
        {
            foreach (var (cell, record) in turn!["effect"]?.AsObject() ?? [])
            {
                map[int.Parse(cell, CultureInfo.InvariantCulture)] = record!.DeepClone();
                finds += record["reward"] == null ? 0 : (int)record["HP"]!;
            }

            Add("current", turn["HP"]);
            Add("shield", turn["shield"]);
        }

        foreach (var cell in map.Where(cell => (int)cell!["land"]! == 2 && (int)cell["sleep"]! > 0))
            cell!["sleep"] = (int)cell["sleep"]! - 1;
        foreach (var (cell, record) in round["settle"]?["effect"]?.AsObject() ?? [])
            map[int.Parse(cell, CultureInfo.InvariantCulture)] = record!.DeepClone();
        foreach (var blow in round["settle"]?["settle"]?.AsArray() ?? [])
        {
            Add("current", blow!["HP"]);
            Add("shield", blow["shield"]);
        }

        health["current"] = (int)health["current"]! + finds;
        if (round["weapons"] is { } weapons)
            shown["weapons"] = weapons.DeepClone();

        void Add(string value, JsonNode? change) => health[value] = Math.Max(0, (int)health[value]! + ((int?)change ?? 0));
    }

    private static async Task<(TestClient Client, int Uid)> Enter(TestServer server)
    {
        server.Game.Trouble.SignInAs = StartingState.Rich;
        var client = server.Client();
        await client.SignIn();
        int uid = client.Number;
        server.Game.Reach(SnowFight.Line, uid);
        return (client, uid);
    }
}
