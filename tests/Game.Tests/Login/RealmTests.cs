using LocalServer.Login;
using LocalServer.Players;

namespace Game.Tests.Login;

public sealed class RealmTests : ClientTest
{
    private const string List = "RealmSelectionManager";

    public static TheoryData<string, Comparison<RealmInfo>, string> Orders => new()
    {
        { "realm", RealmOrder.ByRealm, "1 2 3 4 5" },
        { "language", RealmOrder.ByLanguage("en"), "2 5 1 4 3" },
        { "player name", RealmOrder.ByPlayerName, "4 1 2 3 5" },
        { "last visit", RealmOrder.ByLastLogin, "2 4 1 3 5" },
    };

    [Theory]
    [MemberData(nameof(Orders))]
    public void RealmsAreSorted(string by, Comparison<RealmInfo> order, string expected)
    {
        RealmInfo[] realms =
        [
            new() { WorldID = 5, Language = "en", PlayerName = "", SecondsSinceLastLogin = int.MaxValue },
            new() { WorldID = 1, Language = "de", PlayerName = "Brom", SecondsSinceLastLogin = 900 },
            new() { WorldID = 3, Language = "fr", PlayerName = "", SecondsSinceLastLogin = int.MaxValue },
            new() { WorldID = 4, Language = "de", PlayerName = "Zida", SecondsSinceLastLogin = 50 },
            new() { WorldID = 2, Language = "en", PlayerName = "Brom", SecondsSinceLastLogin = 5 },
        ];
        Array.Sort(realms, order);
        Assert.True(expected == string.Join(' ', realms.Select(realm => realm.WorldID)), by);
    }

    [Fact]
    public void ALastVisitIsToldInRoundTimes()
    {
        GoHome();
        Assert.Equal(
            ["A moment ago", "1 h ago", "24 h ago", "1 d ago", "9 d ago", "Long ago"],
            new[] { 3600, 3601, 86400, 86401, 777600, 777601 }.Select(RealmInfo.GetDurationSinceLastLogin));
    }

    [Fact]
    public void WhoseRealmIsClosedGoesToAnother()
    {
        const int refusal = 10331;
        GoHome();
        Server.Trouble.SignInAs = StartingState.Settled;
        Server.Realms[1].Status = RealmStatus.Maintenance;
        Server.Trouble.Fail("GameService.getOnlineServer", refusal, times: 1);
        Restart();
        Game.WaitFor("OK");
        Game.Tap("OK");
        Game.WaitFor("The worlds of Valmoor");
        Game.Step();
        Assert.False(Game.Find($"{List}/CloseButton")?.Shown == true);
        Game.Tap("Lanternfall");
        Game.Tap("Ok");
        Game.Tap("Long Winter");
        Assert.Contains("Long Winter is full to the rafters.", Game.Texts);
        Game.Tap("Ok");

        // It closes while the player reads the question.
        Game.Tap("Mossgate");
        Server.Realms[2].Status = RealmStatus.Maintenance;
        Game.Tap("Ok");
        Game.WaitFor("Mossgate is being swept. Please come back later.");
        Game.Tap("Ok");

        Game.Tap("Underhouse");
        Game.Tap("Ok");
        Game.WaitFor(() => RealmSelectionManager.Current == null);
        WaitForHome();
        Assert.Equal("3", ApplicationVO.world);
    }

    [Theory]
    [InlineData(5, 700)]
    [InlineData(3, 900)]
    public void GemsOfOtherHeroesArePaidBackUpToALimit(int kept, int expected)
    {
        ServerMigrationItemVO[] heroes = [new() { world = 3, gems = 500 }, new() { world = 5, gems = 800 }, new() { world = 7, gems = 200 }];
        Assert.Equal(expected, ServerMigrationMediator.PayBack(heroes, kept, 900));
    }

    [Fact]
    public void OneHeroGoesOnWhenRealmsMerge()
    {
        Server.Trouble.SignInAs = StartingState.Merging;
        Begin();
        Game.WaitFor("The gates of your world are closing");
        Game.Tap("Ok");
        Game.Tap("World Mossgate");
        Game.Tap("Go on with this hero");
        Game.WaitFor("with 300 gems");
        Game.Tap("Ok");
        Game.WaitFor("300 gems came out of the merger");
        Server.Trouble.SignInAs = null;
        Game.Tap("Ok");
        WaitForHome();
        Assert.Equal("2", Assert.Single(Sent("UserService.askTransData2NewWorld"))["selectWorld"]);
        Assert.Equal("4", ApplicationVO.world);
    }

    [Fact]
    public void WhoMovesLeavesTheLettersOfAnEarlierStayBehind()
    {
        GoHome();
        string letters = LocalStorageProxy.CacheFilePath("inbox", $"inbox_3_{ApplicationVO.uid}");
        LocalStorageProxy.WriteToCacheFile("inbox", letters, """{ "mails": [{ "mailId": 900 }] }""");
        Server.Realms[1].MergesInto = 3;
        Restart();
        Game.WaitFor("Pack the bags");
        Game.Tap("Pack the bags");
        Game.WaitFor(() => ApplicationVO.world == "3");
        WaitForHome();
        Assert.True(Model<InboxProxy>()!.maxMailId < 900);
    }
}
