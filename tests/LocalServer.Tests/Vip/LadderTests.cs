using LocalServer.Decks;
using LocalServer.Deeds;
using LocalServer.People;
using LocalServer.Quests.CityEvents;
using LocalServer.Rewards;
using LocalServer.Social.Post;
using LocalServer.Towers.WorldBosses;
using LocalServer.Vip.Ladder;
using LocalServer.Vip.Summons;

namespace LocalServer.Tests.Vip;

public sealed class LadderTests : VipTest
{
    private const int Token = 105;

    [Fact]
    public async Task PrivilegesHoldWhileTheTimeRunsAndTheLevelStays()
    {
        var player = await Join();
        var (_, stamina, pace, room) = Privileges();

        await player.Client.Post("GameService.vipBuyVip", ("itemId", 112));
        Assert.Equal((2, (stamina * 11 + 9) / 10, pace * 10 / 11, room + 10), Privileges());

        // Seven days of the pass, and one for each new level.
        Server.Clock.Advance(TimeSpan.FromDays(9) - TimeSpan.FromSeconds(1));
        await player.Client.Post("GameService.getVIPPacks");
        Assert.Equal(room + 10, Privileges().Room);

        Server.Clock.Advance(TimeSpan.FromSeconds(1));
        await player.Client.Post("GameService.getVIPPacks");
        Assert.Equal((2, stamina, pace, room), Privileges());

        (int Level, int Stamina, int Pace, int Room) Privileges()
        {
            var info = player.Now.Info();
            return ((int)info["VIPLV"]!, (int)info["maxAP"]!, (int)info["recoverAPSpeed"]!, (int)info["maxCard"]!);
        }
    }

    [Fact]
    public async Task APartyThatNeededTheManaOfVipTimeDoesNotChangeWithoutAWord()
    {
        var player = await Join();
        player.Change(p =>
        {
            VipStanding.Add(p, experience: 1, days: 0);
            p.Give(Goods.List("2_90:1,2_91:1,2_101:1"));
            p.Section<PartyBook>().Deck = [.. p.Section<CardCollection>().Cards.TakeLast(3).Select(card => card.Gid)];
        });

        Server.Clock.Advance(TimeSpan.FromDays(1));
        await player.Client.Post("GameService.getVIPPacks");

        Assert.InRange(Parties.Current(player.Now).Cost, 1, Parties.ManaLimit(player.Now));
        Assert.Single(player.Now.Section<Mailbox>().Notices, notice => notice.Key == "vip_party");
    }

    [Fact]
    public async Task VipAddsItsShareToThePointsThatThePlayerSpendsAtOnce()
    {
        var player = await Join();
        player.Change(p =>
        {
            p.Give(Goods.Of(PlayerValue.Level, 10));
            VipStanding.Add(p, experience: 25_000, days: 10);
        });
        int before = Parties.ManaLimit(player.Now);

        await player.Client.Post("UserService.allocatePoints", ("AP", 0), ("BP", 20));
        Assert.Equal(before + 30, Parties.ManaLimit(player.Now));

        // What stayed of the share would leave with the next day, and a party that needs it couldn't fight any more.
        await player.Client.Post("UserService.reAllocatePoints");
        Assert.Equal(before, Parties.ManaLimit(player.Now));
    }

    [Fact]
    public async Task ANewLevelAlsoRefillsWhatVipAdds()
    {
        var player = await Join();
        player.Change(p =>
        {
            VipStanding.Add(p, experience: 25_000, days: 10);
            p.Give(Goods.Of(PlayerValue.Level, 1));
        });
        var vigour = player.Now.Section<Vigour>();
        Assert.Equal((vigour.Stamina.Limit, vigour.Mana.Limit), (vigour.Stamina.Value, vigour.Mana.Value));
    }

    [Fact]
    public async Task ShortStepsOfQuestsBringTheirShareOfExperienceInTheLongRun()
    {
        var second = (await Join()).Now.World.VipLevels[1];
        var luck = new Random(1);
        Assert.InRange(Enumerable.Range(0, 10_000).Sum(_ => second.BonusOn(15, luck)), 5_700, 6_300);
    }

    [Fact]
    public async Task StepsAtTheFairAndInTheRuinsTellOfTheirExtraExperienceAndBringIt()
    {
        var player = await TestPlayer.JoinRich(Server);
        player.Change(p => VipStanding.Add(p, experience: 25_000, days: 60));
        Server.Game.Reach(CityEvent.Key, player.Uid);
        await Step("CityEventService.move", CityEvent.Running(player.Now)!.Id + "_1");
        Server.Game.Reach(Hunt.Event, player.Uid);
        await Step("WorldBossService.move", "9_1");

        async Task Step(string action, string id)
        {
            int before = Experience();
            var reply = await player.Client.Post(action, ("id", id));
            Assert.True((bool)reply["vipBonusExp"]!);
            Assert.Equal(Experience() - before, (int)reply["exp"]! + (int)reply["bonusExp"]!);
        }

        int Experience() => player.Now.Section<Progress>().Experience;
    }

    [Theory]
    [InlineData(198, 1, 100)]
    [InlineData(200, 2, 300)]
    [InlineData(90_000, 9, 25_000)]
    public async Task PurchasesRaiseTheLevel(int gems, int level, int goal)
    {
        var player = await Join();
        player.Change(p => p.Did(Deed.Paid, gems, subject: 2));
        var info = player.Now.Info();
        Assert.Equal((level, goal), ((int)info["VIPLV"]!, (int)info["VIPEXPOfLV"]!));
        // The leaderboard reads it there.
        Assert.Equal(level, Faces.Find(player.Now.Turn, player.Now.Uid)!.VipLevel);
    }

    [Fact]
    public async Task APassThatIsOwnedIsUsedAndNeverPaidFor()
    {
        var player = await Join();
        player.Change(p => p.Give(Goods.Item(111), Goods.Item(112)));
        int gems = player.Now.Section<Purse>()[PlayerValue.Gems];
        Assert.Equal("gems:-1 gems:-1 gems:1280", await Prices());

        foreach (int pass in new[] { 111, 112 })
        {
            await player.Client.Post("GameService.vipBuyVip", ("itemId", pass), ("isUse", 1));
            Assert.Equal(ErrorCode.NotEnoughItems, await player.Client.Code("GameService.vipBuyVip", ("itemId", pass), ("isUse", 1)));
        }

        Assert.Equal("gems:-1 gems:360 gems:1280", await Prices());
        Assert.Equal((gems, 210), (player.Now.Section<Purse>()[PlayerValue.Gems], player.Now.Section<VipStanding>().Experience));

        await player.Client.Post("GameService.vipBuyVip", ("itemId", 112), ("isUse", 0));
        Assert.Equal((gems - 360, 390), (player.Now.Section<Purse>()[PlayerValue.Gems], player.Now.Section<VipStanding>().Experience));

        async Task<string> Prices() =>
            string.Join(' ', (await player.Client.Post("GameService.getVIPPacks"))["items"]!.AsArray().Select(pack => (string?)pack!["normalCost"]));
    }

    [Fact]
    public async Task EachGiftIsClaimedOnceInItsWeekOrMonth()
    {
        const string weekly = "GameService.vipDrawWeeklyGift", monthly = "GameService.vipDrawMonthlyGift";
        var player = await Join();
        Assert.Equal(SummonError.NotVip, await player.Client.Code(weekly));

        player.Change(p => VipStanding.Add(p, experience: 100, days: 60));
        Assert.Equal(SummonError.LevelTooLow, await player.Client.Code(monthly));
        await player.Client.Post(weekly);
        Assert.Equal((ErrorCode.AlreadyClaimed, 2), (await player.Client.Code(weekly), Tokens()));

        player.Change(p => VipStanding.Add(p, experience: 600, days: 0));
        await player.Client.Post(weekly);
        Assert.Equal(5, Tokens());

        var reply = await player.Client.Post(monthly);
        Assert.Equal((int)reply["MonthlyPacks"]!["Packs"]![0]!["Items"]![0]!["card"]!["id"]!, player.Now.Section<CardCollection>().Cards[^1].Id);
        Assert.Equal(ErrorCode.AlreadyClaimed, await player.Client.Code(monthly));

        Server.Clock.Advance(TimeSpan.FromDays(7));
        await player.Client.Post(weekly);
        Assert.Equal(10, Tokens());

        int Tokens() => player.Now.Section<Backpack>()[Token];
    }

    [Fact]
    public async Task TheExchangeGivesTheCardOnShowForAllItsItems()
    {
        var player = await Join();
        var pack = (await player.Client.Post("GachaService.enterVipSummon"))["ExchangePack"]!;
        int week = (int)pack["exchangeId"]!;
        player.Change(p => p.GiveLoot("vip.exchange.price"));

        Assert.Equal(ErrorCode.NotRunning, await player.Client.Code("GachaService.vipExchange", ("exchangeId", week - 1)));
        await player.Client.Post("GachaService.vipExchange", ("exchangeId", week));
        Assert.Equal((int)pack["reward"]![0]!["card"]!["id"]!, player.Now.Section<CardCollection>().Cards[^1].Id);
        Assert.Equal(ErrorCode.NotEnoughItems, await player.Client.Code("GachaService.vipExchange", ("exchangeId", week)));
    }
}
