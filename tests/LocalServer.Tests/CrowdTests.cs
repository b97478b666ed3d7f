using System.Globalization;
using LocalServer.Guild;

namespace LocalServer.Tests;

/// <summary>
/// Some real players do whatever comes to their mind in one realm, with what they have read of themselves and each other. No
/// action faults, and in the end all are in the guilds that know them. VALMOOR_SEEDS=100-400 plays others than the usual seeds.
/// </summary>
public sealed class CrowdTests
{
    private const string UsualSeeds = "1-2";
    private const int Rounds = 100, RequestsOfRound = 25;
    private const int MostRemembered = 40, MostOfList = 6;

    /// <summary>Services whose actions concern others; each round is spent with one of them.</summary>
    private static readonly string[] Meetings =
        [
            "Guild", "GuildBase", "GVG", "Donate", "Castle", "Duel", "Arena", "PvpFighting",
            "Pray", "Mail", "Auction", "Friend", "VS", "PVE", "Leaderboard",
        ];

    private static readonly string[] Names = OddRequestTests.ParameterNames();
    private static readonly string[] Actions = [.. ActionTable.Shared.Names.Where(OddRequestTests.IsPartOfAVisit).Order()];

    private readonly TestServer server = new();

    /// <summary>The values that replies had, by their names.</summary>
    private readonly Dictionary<string, Queue<string>> read = new(StringComparer.OrdinalIgnoreCase);

    public static IEnumerable<TheoryDataRow<int>> Seeds()
    {
        int[] ends = [.. (Environment.GetEnvironmentVariable("VALMOOR_SEEDS") ?? UsualSeeds).Split('-').Select(end =>
            int.Parse(end, CultureInfo.InvariantCulture))];
        return Enumerable.Range(ends[0], ends[^1] - ends[0] + 1).Select(seed => new TheoryDataRow<int>(seed));
    }

    [Theory]
    [MemberData(nameof(Seeds))]
    public async Task PlayersDoNotBreakEachOthersGame(int seed)
    {
        var luck = new Random(seed);
        TestPlayer[] players = [.. await Task.WhenAll(new[] { "one", "two", "three", "four" }.Select(device => TestPlayer.JoinRich(server, device)))];
        server.Game.Trouble.SignInAs = null;
        for (int round = 0; round < Rounds && server.Faults.Count == 0; round++)
        {
            server.Clock.Advance(TimeSpan.FromMinutes(luck.Next(1, 200)));
            foreach (var player in players)
                await player.Client.SignIn();
            Surprise(players[luck.Next(players.Length)], luck);
            string[] known =
                Array.FindAll(Actions, action => action.StartsWith(Meetings[round % Meetings.Length] + "Service.", StringComparison.Ordinal));
            for (int i = 0; i < RequestsOfRound; i++)
                await Act(players[luck.Next(players.Length)], known[luck.Next(known.Length)], players, luck);
        }

        Assert.All(players, player => Assert.Equal(player.Now.Section<Membership>().GuildId, server.Game.Do(turn =>
            Guilds.Of(turn.Other(player.Uid)) is { } guild && guild.Member(player.Uid) != null ? guild.Id : 0)));
        await server.DisposeAsync();
    }

    /// <summary>Brings a player to some moment of the realm, or into the other realm.</summary>
    private void Surprise(TestPlayer player, Random luck)
    {
        if (luck.Next(30) == 0)
        {
            player.Change(one =>
            {
                int here = one.Section<Profile>().Realm, there = 3 - here;
                one.LeaveRealm();
                one.Section<Profile>().Realm = there;
                server.Game.Accounts.Move(one.Uid, there, givenUp: [here]);
            });
            return;
        }

        string[] moments = [.. Journey.Moments];
        try
        {
            server.Game.Reach(moments[luck.Next(moments.Length)], player.Uid);
        }
        catch (Exception e) when (e is Refusal or InvalidOperationException)
        {
            // The others have done something that the way there doesn't reckon with.
        }
    }

    private async Task Act(TestPlayer player, string action, TestPlayer[] players, Random luck)
    {
        var form = Names.Where(_ => luck.Next(10) > 0).Select(name => (name, Choose(name, players, luck)));
        var reply = await player.Client.Post(action, [.. form]);
        if ((bool)reply["success"]!)
            Remember(reply);
    }

    private string Choose(string name, TestPlayer[] players, Random luck) => luck.Next(9) switch
    {
        0 or 1 => players[luck.Next(players.Length)].Client.Uid,
        2 => luck.Next(4).ToString(CultureInfo.InvariantCulture),
        _ => read.TryGetValue(name, out var seen) ? seen.ElementAt(luck.Next(seen.Count)) : "1",
    };

    private void Remember(JsonNode? node)
    {
        foreach (var entry in (node as JsonArray)?.Take(MostOfList) ?? [])
            Remember(entry);
        foreach (var (name, value) in node as JsonObject ?? [])
        {
            if (value is not JsonValue)
            {
                Remember(value);
                continue;
            }

            read.TryAdd(name, []);
            read[name].Enqueue(value.ToString());
            if (read[name].Count > MostRemembered)
                read[name].Dequeue();
        }
    }
}
