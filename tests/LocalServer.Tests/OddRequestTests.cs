using System.Text.RegularExpressions;
using LocalServer.World;

namespace LocalServer.Tests;

/// <summary>
/// Whatever a client sends, an action answers or refuses, nobody gets into debt, and a refusal changes nothing. A fault of the
/// server fails the test when it closes.
/// </summary>
public sealed partial class OddRequestTests
{
    private const string Missing = "missing";
    private const string Foreign = "another player's uid";

    private static readonly string[] Values =
        ["", "-1", "0", "1", "2", "1300", "2147483647", "99999999999", "x", "1,1", "[]", "{}", "[null]", "1_1:1", Foreign, Missing];

    private static readonly string[] Names = ParameterNames();
    private static readonly string[] Actions = [.. ActionTable.Shared.Names.Where(name => name != "BIService.*").Order()];

    private readonly TestServer server = new();
    private readonly HashSet<string> answered = [];
    private readonly SortedSet<string> faults = [];
    private readonly List<string> stored = [];

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task NoActionFaultsOrLeavesADebt(bool visitsEveryMoment)
    {
        string foreign = await Begin(StartingState.Rich);
        var luck = new Random(1);
        string[] lasting = Array.FindAll(Actions, IsPartOfAVisit);
        foreach (string moment in visitsEveryMoment ? Journey.Moments : ["rich"])
        {
            var client = server.Client(moment);
            await client.SignIn();
            int uid = client.Number;
            server.Game.Reach(moment, uid);
            foreach (string action in lasting)
            {
                foreach (string? same in visitsEveryMoment ? new string?[] { null } : Values)
                    await Send(client, action, _ => same ?? Values[luck.Next(1, 7)], foreign);
                CheckCounts(uid, action);
            }
        }

        // Or all were turned away at the door, and nothing was tried.
        Assert.InRange(answered.Count, lasting.Length / 3, lasting.Length);
        await End();
    }

    [Fact]
    public async Task WhatBeginsOrEndsAVisitBearsItToo()
    {
        string foreign = await Begin(StartingState.Settled);
        foreach (string action in Actions.Where(action => ActionTable.Shared.Find(action)!.Mark.BeforeSignIn || EndsTheVisit().IsMatch(action)))
        {
            foreach (string value in Values)
            {
                var client = server.Client(action + value);
                await client.SignIn();
                await Send(client, action, _ => value, foreign);
            }
        }

        await End();
    }

    private async Task<string> Begin(StartingState state)
    {
        server.Game.Trouble.SignInAs = state;
        server.Game.Rows.Written += rows => stored.AddRange(rows.Select(row => $"{row.Owner} {row.Name}"));
        var other = server.Client("other");
        await other.SignIn();
        return other.Uid;
    }

    private async Task End()
    {
        Assert.True(faults.Count == 0, string.Join('\n', faults));
        Assert.True(server.Faults.Count == 0, string.Join('\n', server.Faults.DistinctBy(fault => fault.Split(':')[0])));
        await server.DisposeAsync();
    }

    private async Task Send(TestClient client, string action, Func<string, string> choose, string foreign)
    {
        // What is due by now would run before the action.
        server.Game.Do(_ => { });
        stored.Clear();
        var form = Names.Select(name => (Name: name, Value: choose(name))).Where(field => field.Value != Missing);
        var reply = await client.Post(action, [.. form.Select(field => (field.Name, field.Value == Foreign ? foreign : field.Value))]);
        if ((bool)reply["success"]!)
            answered.Add(action);
        else if (stored.Count > 0)
            faults.Add($"{action} was refused, but stored {string.Join(", ", stored)}");
    }

    private void CheckCounts(int uid, string action)
    {
        var player = server.Game.Players.Look(uid)!;
        var vigour = player.Section<Vigour>();
        int[] counts =
        [
            .. player.Section<Purse>().Amounts.Values, .. player.Section<Backpack>().All.Select(goods => goods.Count),
            vigour.Stamina.Value, vigour.Mana.Value, vigour.NightmareStamina.Value, vigour.NightmareMana.Value,
        ];
        if (counts.Min() < 0)
            faults.Add($"{action} left a count below 0");
    }

    /// <summary>Whether the player can go on as before after this action.</summary>
    internal static bool IsPartOfAVisit(string action) => !ActionTable.Shared.Find(action)!.Mark.BeforeSignIn && !EndsTheVisit().IsMatch(action);

    /// <summary>Every name that some action reads.</summary>
    internal static string[] ParameterNames() =>
    [
        .. Directory.EnumerateFiles(Path.Combine(DataFiles.PathOf("Home", ""), "..", ".."), "*.cs", SearchOption.AllDirectories)
            .SelectMany(file => Parameter().Matches(File.ReadAllText(file)))
            .Select(match => match.Groups[1].Value)
            .Except(["action", "uid", "mobileId", "loginToken", "reqNo"])
            .Order(),
    ];

    [GeneratedRegex("""request\.(?:Int|Text|Has|Flag|Json)\w*(?:<[^(]*>)?\("(\w+)""")]
    private static partial Regex Parameter();

    [GeneratedRegex("Password|(login|signup)Zenfold|changeLoginServer|NewWorld", RegexOptions.IgnoreCase)]
    private static partial Regex EndsTheVisit();
}
