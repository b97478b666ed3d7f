namespace LocalServer.Tests.Players;

public sealed class PlayerTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("valmoor-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Theory]
    [InlineData("3_4:10001", ErrorCode.NotEnoughGold)]
    [InlineData("3_6:301", ErrorCode.NotEnoughGems)]
    [InlineData("3_1:61", ErrorCode.NotEnoughPoints)]
    [InlineData("1_9:1", ErrorCode.NotEnoughItems)]
    [InlineData("3_4:6000,3_4:6000", ErrorCode.NotEnoughGold)]
    [InlineData("3_4:100,1_9:1", ErrorCode.NotEnoughItems)]
    public async Task APriceThatThePlayerLacksTakesNothing(string price, int code)
    {
        await using var server = new TestServer();
        int uid = await SignIn(server);

        var refusal = Assert.Throws<Refusal>(() => server.Game.Players.Change(uid, p => p.Pay(Goods.List(price))));

        Assert.Equal(code, refusal.Code);
        var purse = server.Game.Players.Look(uid)!.Section<Purse>();
        Assert.Equal((10_000, 300), (purse[PlayerValue.Gold], purse[PlayerValue.Gems]));
    }

    [Fact]
    public async Task RealmGemsAreSpentFirst()
    {
        await using var server = new TestServer();
        int uid = await SignIn(server);
        server.Game.Players.Change(uid, p =>
        {
            p.Give(Goods.Of(PlayerValue.RealmGems, 50));
            p.Pay(Goods.Gems(80));
        });

        var purse = server.Game.Players.Look(uid)!.Section<Purse>();
        Assert.Equal((0, 270), (purse[PlayerValue.RealmGems], purse[PlayerValue.Gems]));
    }

    [Fact]
    public async Task StaminaComesBackWithTime()
    {
        await using var server = new TestServer();
        int uid = await SignIn(server);
        int full = PlayerLevel.At(1).MaxStamina;
        server.Game.Players.Change(uid, p => p.Pay(Goods.Of(PlayerValue.Stamina, full)));
        server.Clock.Advance(TimeSpan.FromSeconds(Vigour.SecondsPerStamina * 2 + 100));
        server.Game.Players.Change(uid, p => p.Pay(Goods.Of(PlayerValue.Stamina, 1)));
        server.Clock.Advance(TimeSpan.FromSeconds(20));

        var info = server.Game.Players.Look(uid)!.Info();
        Assert.Equal((1, 60), ((int)info["curAP"]!, (int)info["recoverAP"]!));
        server.Clock.Advance(TimeSpan.FromDays(1));
        Assert.Equal(full, (int)server.Game.Players.Look(uid)!.Info()["curAP"]!);
    }

    [Fact]
    public async Task NightmareManaHoldsWhatThePartyOfAStrongPlayerCosts()
    {
        await using var server = new TestServer();
        int uid = await SignIn(server);
        server.Game.Players.Change(uid, p => p.Give(Goods.Of(PlayerValue.MaxMana, 250)));

        var info = server.Game.Players.Look(uid)!.Info();

        Assert.Equal(((int)info["maxBP"]!, (int)info["maxBP"]!), ((int)info["maxNBP"]!, (int)info["curNBP"]!));
    }

    [Fact]
    public async Task ExperienceRaisesTheLevelAndTheClientCelebratesOnce()
    {
        await using var server = new TestServer();
        int uid = await SignIn(server);
        JsonObject? info = null;
        server.Game.Players.Change(uid, p =>
        {
            p.Pay(Goods.Of(PlayerValue.Stamina, 20));
            p.Give(Goods.Of(PlayerValue.Experience, p.World.ExperienceOfLevel(4) + 1));
            info = p.Info();
        });

        Assert.Equal((4, 34, 34), ((int)info!["level"]!, (int)info["curAP"]!, (int)info["maxAP"]!));
        Assert.Equal(
            (9, 3, 15), ((int)info["levelup"]!["pointsChange"]!, (int)info["levelup"]!["APChange"]!, (int)info["levelup"]!["maxCardChange"]!));
        Assert.Null(server.Game.Players.Look(uid)!.Info()["levelup"]);
    }

    [Fact]
    public async Task OnTheHighestLevelTheBarStaysFull()
    {
        await using var server = new TestServer();
        int uid = await SignIn(server);
        server.Game.Players.Change(uid, p => p.Give(
            Goods.Of(PlayerValue.Level, PlayerLevel.Highest), Goods.Of(PlayerValue.Experience, p.World.ExperienceOfLevel(PlayerLevel.Highest))));

        var info = server.Game.Players.Look(uid)!.Info();

        Assert.Equal((PlayerLevel.Highest, (int)info["nextExp"]!), ((int)info["level"]!, (int)info["exp"]!));
    }

    [Fact]
    public async Task TheDailyRewardIsGivenOnceADayAndTheClientHearsOfIt()
    {
        await using var server = new TestServer();
        var client = server.Client();
        await client.SignIn();

        var first = await client.Post("GameService.getReward");
        Assert.Equal(12_000, (int)first["playerInfo"]!["gold"]!);
        Assert.Equal(ErrorCode.AlreadyClaimed, await client.Code("GameService.getReward"));

        var waiting = await client.Post("GameService.getLoginRewards");
        Assert.Equal(12 * 3600, (int)waiting["newLoginReward"]!["bounds"]![0]!["countDown"]!);
        server.Clock.Advance(TimeSpan.FromHours(13));
        waiting = await client.Post("GameService.getLoginRewards");
        Assert.Equal(-23 * 3600, (int)waiting["newLoginReward"]!["bounds"]![0]!["countDown"]!);
        Assert.True((bool)(await client.Post("GameService.getReward"))["success"]!);
    }

    [Fact]
    public async Task TwoServersCannotShareAFolder()
    {
        await using var server = new TestServer(folder);
        Assert.Throws<IOException>(() => new TestServer(folder));
    }

    [Fact]
    public async Task ManyRequestsAtOnceLoseNothing()
    {
        await using var server = new TestServer();
        int[] players = [await SignIn(server, "one"), await SignIn(server, "two")];

        Parallel.For(0, 400, i => server.Game.Players.Change(players[i % 2], p => p.Pay(Goods.Gold(10))));

        Assert.All(players, uid => Assert.Equal(8_000, server.Game.Players.Look(uid)!.Section<Purse>()[PlayerValue.Gold]));
    }

    private static async Task<int> SignIn(TestServer server, string device = "device") => (int)(await server.Client(device).SignIn())["uid"]!;
}
