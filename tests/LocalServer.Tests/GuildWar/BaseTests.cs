using LocalServer.Deeds;
using LocalServer.Guild;
using LocalServer.GuildWar.Bases;
using LocalServer.People;
using LocalServer.Players.Daily;

namespace LocalServer.Tests.GuildWar;

public sealed class BaseTests : WarTest
{
    private const string Rest = "12_2_0,20_0_1,21_1_1,22_2_1,30_0_2,31_1_2,32_2_2,";
    private const string Donate = "DonateService.doDonate";
    private const string Appoint = "GuildBaseService.playerIntoBuild";

    [Theory]
    [InlineData("guild.leader", "10_1_0,11_0_0," + Rest, 0)]
    [InlineData("guild.member", "10_1_0,11_0_0," + Rest, GuildError.RankTooLow)]
    [InlineData("guild.leader", "10_1_0,11_1_0," + Rest, ErrorCode.Malformed)]
    [InlineData("guild.leader", "10_3_0,11_0_0," + Rest, ErrorCode.Malformed)]
    [InlineData("guild.leader", "10_1_0,11_0_0,", ErrorCode.Malformed)]
    [InlineData("guild.leader", "10_1_0,99_0_0," + Rest, ErrorCode.NotThere)]
    public async Task OnlyTheLeaderSavesAWholeLayout(string moment, string layout, int code)
    {
        await Reach(moment);

        Assert.Equal(code, await Client.Code("GuildBaseService.saveBase", ("baseInfo", layout)));
        Assert.Equal(code == 0 ? 1 : 0, (int)(await Client.Post("GuildBaseService.getGuildBaseInfo"))["buildList"]![0]!["xPosition"]!);
    }

    [Fact]
    public async Task AMemberHoldsOnePostAndOnlyTheLeaderPostsOthers()
    {
        await Reach("guild.member");
        int other = Ask(player => Guilds.Require(player).Leader.Uid);

        Assert.Equal(GuildError.RankTooLow, await Client.Code(Appoint, ("index", 12), ("playerId", other), ("slotType", 0), ("status", 0)));
        Assert.Equal(0, await Client.Code(Appoint, ("index", 30), ("playerId", Uid), ("slotType", 1), ("status", 0)));
        Assert.Equal(0, await Client.Code(Appoint, ("index", 12), ("playerId", Uid), ("slotType", 0), ("status", 0)));
        Assert.Equal(BaseError.NotPostedThere, await Client.Code(Appoint, ("index", 30), ("playerId", Uid), ("slotType", 1), ("status", 1)));

        Server.Game.Reach("guild.leader", Uid);
        Assert.Equal(BaseError.PostsTaken, await Client.Code(Appoint, ("index", 12), ("playerId", other), ("slotType", 0), ("status", 0)));
        Assert.Equal(0, await Client.Code(Appoint, ("index", 12), ("playerId", Uid), ("slotType", 0), ("status", 1)));
        Assert.Equal(20, (int)(await Client.Post("GuildBaseService.getGuildBaseInfo"))["playerIndex"]!);
    }

    [Fact]
    public async Task InAFoundersGuildComradesShieldWhatTheLeaderHasNotLeftOpen()
    {
        await Reach("guild.member");
        Change(player =>
        {
            Guilds.Leave(player);
            Guilds.Found(player, "Teapots");
        });
        Assert.Empty(Guarded());
        Recruit(3);
        Assert.Equal([12, 22, 32], Guarded());

        Assert.Equal(0, await Client.Code(Appoint, ("index", 22), ("playerId", GuardOf(22)), ("slotType", 1), ("status", 1)));
        Assert.Equal([12, 32], Guarded());
        Recruit(1);
        Assert.Equal([12, 21, 32], Guarded());

        Change(player => Guilds.Leave(player.Turn.Other(GuardOf(12))));
        Assert.Equal([21, 32], Guarded());
        Assert.Equal(0, await Client.Code(Appoint, ("index", 22), ("playerId", GuardOf(32)), ("slotType", 1), ("status", 0)));
        Recruit(2);
        Assert.Equal([12, 21, 22, 30], Guarded());

        // Of two in a building the leader relieves one, and later the other leaves the guild.
        int second = GuardOf(30);
        Assert.Equal(0, await Client.Code(Appoint, ("index", 22), ("playerId", second), ("slotType", 1), ("status", 0)));
        Assert.Equal(0, await Client.Code(Appoint, ("index", 22), ("playerId", second), ("slotType", 1), ("status", 1)));
        Change(player => Guilds.Leave(player.Turn.Other(GuardOf(22))));
        Recruit(1);
        Assert.Equal([12, 21, 22], Guarded());

        void Recruit(int count) => Change(player =>
        {
            foreach (var face in Faces.All(player.Turn).Where(face => face is { GuildId: 0, IsInhabitant: true, Level: >= 10 }).Take(count).ToList())
                Guilds.Join(player.Turn.Other(face.Uid), Guilds.Require(player));
        });

        IEnumerable<int> Guarded() => Posts().Select(post => post.Value.Building).Order();

        int GuardOf(int building) => Posts().Single(post => post.Value.Building == building).Key;

        List<KeyValuePair<int, WarPost>> Posts() =>
            Ask(player => GuildBase.Of(player.Turn, Guilds.Require(player)).Posts.Where(post => post.Value.IsDefender).ToList());
    }

    [Fact]
    public async Task TheLastGiftStartsTheBuildersAndTheirWorkRaisesTheBuilding()
    {
        await ReachBareBase();
        int gold = Ask(player => player.Section<Purse>()[PlayerValue.Gold]);

        var half = (await Client.Post(Donate, ("buildId", 22), ("donateId", 1), ("gold", 2000), ("items", "10080:10")))["donate"]!;
        Assert.Equal((0.5f, false, 2000), ((float)half["donatedPer"]!, (bool)half["upgradeTag"]!, (int)half["donatedToday"]!));
        Assert.True((bool)(await Client.Post(Donate, ("buildId", 22), ("donateId", 1), ("gold", 6000)))["donate"]!["upgradeTag"]!);
        Assert.Equal(BaseError.DonationsClosed, await Client.Code(Donate, ("buildId", 22), ("donateId", 1), ("gold", 1)));
        Assert.Equal(gold - 8000, Ask(player => player.Section<Purse>()[PlayerValue.Gold]));
        Assert.Equal(1000, await LifeOfTheGate());

        Server.Game.Skip(600);
        Assert.Equal(1200, await LifeOfTheGate());

        async Task<int> LifeOfTheGate() => (int)(await Client.Post("DonateService.getUpgrades", ("buildId", 22)))["buildInfo"]!["maxLp"]!;
    }

    /// <summary>The shop sells nails for gems and stones for gold.</summary>
    [Fact]
    public async Task AThingCountsForWhatItCostsInTheShop()
    {
        await ReachBareBase();

        var donation = (await Client.Post(Donate, ("buildId", 22), ("donateId", 2), ("gold", 5000), ("items", "10080:10,10061:2")))["donate"]!;

        Assert.Equal((5000 + 10 * 400 + 2 * 1800, 10000 + 10 * 400 + 2 * 1800), ((int)donation["goldHave"]!, (int)donation["goldAll"]!));
    }

    [Fact]
    public async Task SmallGiftsEarnAsMuchMightAsALargeOne()
    {
        await ReachBareBase();
        int before = Ask(player => player.Tally(Deed.MightEarned));

        foreach (int gold in new[] { 150, 150, 99, 1 })
            await Client.Post(Donate, ("buildId", 22), ("donateId", 1), ("gold", gold));

        Assert.Equal(before + 2, Ask(player => player.Tally(Deed.MightEarned)));
    }

    [Theory]
    [InlineData("donateId=1&gold=8001", BaseError.MoreThanNeeded)]
    [InlineData("donateId=1&items=10080:6,10080:6", BaseError.MoreThanNeeded)]
    [InlineData("donateId=1&items=10081:1", BaseError.MoreThanNeeded)]
    [InlineData("donateId=1&items=10080:-1", ErrorCode.Malformed)]
    [InlineData("donateId=1&gold=2000000", BaseError.DailyLimit)]
    [InlineData("donateId=1", ErrorCode.Malformed)]
    [InlineData("donateId=3&gold=1", BaseError.DonationsClosed)]
    [InlineData("donateId=5&gold=1", ErrorCode.NotThere)]
    public async Task AnUnlawfulGiftIsRefused(string form, int code)
    {
        await ReachBareBase();

        Assert.Equal(code, await Client.Code(Donate, [("buildId", 22), .. TestClient.Pairs(form)]));
        Assert.Equal(0, (int)(await Client.Post("DonateService.getOneUpgrade", ("buildId", 22), ("donateId", 1)))["donate"]!["goldHave"]!);
    }

    [Fact]
    public async Task ComradesFinishWhatSomebodyHasBegun()
    {
        await ReachBareBase();
        await Client.Post(Donate, ("buildId", 22), ("donateId", 1), ("gold", 100));

        for (int i = 0; i < 3; i++)
            Change(BaseDonationActions.ChipIn);

        Assert.Equal(1, Ask(player => GuildBase.Of(player.Turn, Guilds.Require(player)).At(22).Works[UpgradeKind.Health].Paid));
    }

    [Fact]
    public async Task NoDailyQuestAsksForGiftsToAFinishedBase()
    {
        await Reach("guild.member");
        Assert.True(IsDealt());

        Change(player =>
        {
            foreach (var (kind, work) in GuildBase.Of(player.Turn, Guilds.Require(player)).Buildings.SelectMany(building => building.Works))
                work.Paid = BaseUpgrade.All[kind].Levels;
        });
        Assert.False(IsDealt());

        bool IsDealt() => Ask(player =>
            Enumerable.Range(0, 500).Any(seed => DailyQuest.Draw(player, [], new Random(seed)).Goal.Deed == Deed.GuildDonated));
    }

    private async Task ReachBareBase()
    {
        await Reach("guild.member");
        Change(player =>
        {
            player.Give(Goods.Item(10080, 20), Goods.Item(10061, 2));
            foreach (var work in GuildBase.Of(player.Turn, Guilds.Require(player)).At(22).Works.Values)
                work.Paid = 0;
        });
    }
}
