using System.Globalization;
using System.Text.RegularExpressions;
using LocalServer.Time;
using LocalServer.World;

namespace LocalServer.Tests;

/// <summary>Whatever a client sends, an action answers or refuses. A fault of the server fails the test when it closes.</summary>
public partial class OddRequestTests
{
    private static readonly string[] values = ["", "-1", "0", "1", "2", "1300", "2147483647", "99999999999", "x", "1,1", "[]", "{}", "[null]", "1_1:1"];

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task NoActionFaultsOrLeavesADebt(bool visitsEveryMoment)
    {
        await using var server = new TestServer();
        server.Game.Trouble.SignInAs = StartingState.Rich;
        HashSet<string> answered = [];
        var luck = new Random(1);
        string[] names = ParameterNames();
        string[] actions = [.. ActionTable.Shared.Names.Where(name => !ActionTable.Shared.Find(name)!.BeforeSignIn && !EndsTheVisit().IsMatch(name)).Order()];
        foreach (string moment in visitsEveryMoment ? Journey.Moments : ["rich"])
        {
            TestClient client = server.Client(moment);
            await client.SignIn();
            int uid = int.Parse(client.Uid, CultureInfo.InvariantCulture);
            server.Game.Reach(moment, uid);
            foreach (string action in actions)
            {
                foreach (string? same in visitsEveryMoment ? new string?[] { null } : values)
                {
                    var reply = await client.Post(action, [.. names.Select(name => (name, same ?? values[luck.Next(1, 7)]))]);
                    if ((bool)reply["success"]!)
                        answered.Add(action);
                }
            }

            server.Game.Players.Change(uid, player =>
            {
                Assert.All(player.Section<Purse>().Amounts, amount => Assert.True(amount.Value >= 0));
                Assert.All(player.Section<Backpack>().All, goods => Assert.True(goods.Count >= 0));
            });
        }

        // Or all were turned away at the door, and nothing was tried.
        Assert.InRange(answered.Count, actions.Length / 3, actions.Length);
        Assert.True(server.Faults.Count == 0, string.Join('\n', server.Faults.DistinctBy(fault => fault.Split(':')[0])));
    }

    /// <summary>Every name that some action reads.</summary>
    private static string[] ParameterNames() =>
    [
        .. Directory.EnumerateFiles(Path.Combine(DataFiles.PathOf("Home", ""), "..", ".."), "*.cs", SearchOption.AllDirectories)
            .SelectMany(file => Parameter().Matches(File.ReadAllText(file)))
            .Select(match => match.Groups[1].Value)
            .Except(["action", "uid", "mobileId", "loginToken", "reqNo"])
            .Order(),
    ];

    [GeneratedRegex("""request\.(?:Int|Text|Has|Flag|Json)\w*(?:<[^(]*>)?\("(\w+)""")]
    private static partial Regex Parameter();

    [GeneratedRegex("Password|Zenfold|changeLoginServer|NewWorld", RegexOptions.IgnoreCase)]
    private static partial Regex EndsTheVisit();
}
