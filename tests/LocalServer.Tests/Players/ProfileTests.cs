using LocalServer.Storage;

namespace LocalServer.Tests.Players;

public sealed class ProfileTests
{
    [Fact]
    public async Task ANameIsPaidForAndBelongsToOnePlayer()
    {
        await using var server = new TestServer();
        var first = await TestPlayer.Join(server, "first");
        var second = await TestPlayer.Join(server, "second");
        int gems = second.Now.Section<Purse>()[PlayerValue.Gems];

        var info = (await first.Client.Post("UserService.changeName", ("name", " Sir Soup ")))["playerInfo"]!;
        Assert.Equal(("Sir Soup", gems - 100), ((string)info["name"]!, (int)info["gems"]!));

        foreach ((string name, int code) in new[]
        {
            ("sir soup", PlayerError.NameTaken), ("S1r S0up", PlayerError.NameTaken),
            ("ab", PlayerError.NameUnfit), ("[FF0000]Red", PlayerError.NameUnfit),
        })
            Assert.Equal(code, await second.Client.Code("UserService.changeName", ("name", name)));
        Assert.Equal(gems, second.Now.Section<Purse>()[PlayerValue.Gems]);
    }

    [Theory]
    [InlineData("Wаnderer 2", false)]
    [InlineData("Ｗanderer 2", false)]
    [InlineData("Wanderer  2", false)]
    [InlineData("Wanderer ੦", false)]
    [InlineData("\u1160\u1160\u1160", false)]
    [InlineData("Ändi 2", true)]
    [InlineData("Странник 2", true)]
    [InlineData("Οδυσσέας", true)]
    [InlineData("旅人 Max", true)]
    public async Task ANameLooksLikeNobodyElses(string name, bool isFit)
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);

        Assert.Equal(isFit ? 0 : PlayerError.NameUnfit, await player.Client.Code("UserService.changeName", ("name", name)));
    }

    [Fact]
    public void WhoHasntComeSinceAnOlderVersionWasLastSeenAtTheirSignIn() =>
        Assert.Equal(1_900_000_000, OpenRows.Read<Profile>("""{"LastSignIn":1900000000}"""u8.ToArray()).LastSeen);

    [Fact]
    public async Task PointsAreSpentOnceAndAllComeBack()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        player.Change(p => p.Give(Goods.Of(PlayerValue.Level, 10), Goods.Item(17)));
        var before = Points(player);

        await player.Client.Post("UserService.allocatePoints", ("AP", 10), ("BP", 15));
        var refused = await player.Client.Post("UserService.allocatePoints", ("AP", 6), ("BP", 2147483647));
        Assert.Equal(ErrorCode.NotEnoughPoints, (int)refused["code"]!);
        Assert.Equal((before.Free - 25, before.Stamina + 10, before.Mana + 15), Points(player));

        await player.Client.Post("UserService.reAllocatePoints");
        Assert.Equal((before, 0), (Points(player), player.Now.Section<Backpack>()[17]));
    }

    private static (int Free, int Stamina, int Mana) Points(TestPlayer player)
    {
        var info = player.Now.Info();
        Assert.Equal((int)info["maxAP"]!, (int)info["curAP"]!);
        return ((int)info["points"]!, (int)info["maxAP"]!, (int)info["maxBP"]!);
    }
}
