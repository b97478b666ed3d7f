using System.Globalization;
using LocalServer.MiniGames.Snow;

namespace LocalServer.Tests.MiniGames;

public sealed class SnowFightTests
{
    /// <summary>The client only ever adds up what the rounds tell it, so that must lead to what the server has stored.</summary>
    [Fact]
    public async Task AFightThatTheClientHasCountedAlongEndsWhereTheServerStands()
    {
        await using var server = new TestServer();
        var (client, _) = await Enter(server);
        var shown = await client.Post("SnowFightService.enter");
        string log = "";
        int turns = 0;
        while ((int)shown["allFinished"]! == 0 && turns < 400)
        {
            turns++;
            var map = shown["map"]!.AsArray();
            int column = Enumerable.Range(0, 12).MaxBy(c => Enumerable.Range(0, 7).Sum(r => ((int)map[r * 12 + c]!["land"]! != 0 ? 1 : 0) + ((int)map[r * 12 + c]!["land"]! == 2 ? r + 1 : 0)));
            int hp = (int)shown["HP"]!["current"]!;
            if (hp == 0)
            {
                log += $" [bought on {shown["level"]}]";
                shown = await client.Post("SnowFightService.boughtHP");
                continue;
            }

            var round = await client.Post("SnowFightService.attack", ("bottomIndex", column.ToString(CultureInfo.InvariantCulture)), ("weapons", OwnWeapons(shown)), ("buy", "[0,0,0]"));
            Assert.Equal(0, (int?)round["code"] ?? 0);
            Count(shown, round);
            log += $" {-((int?)round["settle"]?["settle"]?[0]?["HP"] ?? 0)}/{-((int?)round["settle"]?["settle"]?[0]?["shield"] ?? 0)}";
            if ((int?)round["finished"] == 1)
            {
                log += $"\n{shown["level"]}: turn {turns} HP {shown["HP"]!["current"]}";
                shown = await client.Post("SnowFightService.next");
                continue;
            }

            var stored = await client.Post("SnowFightService.enter");
            Assert.Equal(Board(stored), Board(shown));
            Assert.Equal(stored["HP"]!.ToJsonString(), shown["HP"]!.ToJsonString());
        }

        Assert.Fail(log);
    }

    private static string[] Board(JsonObject shown) =>
        [.. shown["map"]!.AsArray().Select(cell => (int)cell!["land"]! == 0 ? "" : $"{cell["land"]} {cell["HP"]} {cell["ATK"]} {cell["icon"]} {cell["sleep"]}")];

    private static string OwnWeapons(JsonObject shown)
    {
        var held = shown["usefulCards"]!.AsArray().Select(card => ((string)card!).Split('_')).ToDictionary(card => card[0], card => int.Parse(card[1], CultureInfo.InvariantCulture));
        var own = shown["weapons"]!.AsArray().Where(weapon => weapon!["cards"]!.AsArray().All(IsHeld)).OrderBy(w => ((int)shown["HP"]!["current"]! < 60 && (int)w!["type"]! > 3 ? 0 : (int)w!["type"]!)).Take(3);
        return $"[{string.Join(',', own.Select(weapon => weapon!["id"]))}]";

        bool IsHeld(JsonNode? card)
        {
            string id = card!.ToString();
            (string family, int form) = id.Length > 4 && id[^4..^1] == "000" ? (id[..^4], id[^1] - '0' + 2) : (id, 1);
            return held.GetValueOrDefault(family) >= form;
        }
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

        foreach (var cell in map.Where(cell => (int)cell!["land"]! == 2 && (int)cell["HP"]! > 0 && (int)cell["sleep"]! > 0))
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
        int uid = int.Parse(client.Uid, CultureInfo.InvariantCulture);
        server.Game.Reach(SnowFight.Line, uid);
        return (client, uid);
    }
}
