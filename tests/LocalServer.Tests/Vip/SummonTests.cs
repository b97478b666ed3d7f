using LocalServer.Cards;
using LocalServer.Guild;
using LocalServer.Guild.Feed;
using LocalServer.Inventory;
using LocalServer.Rewards;
using LocalServer.Vip.Ladder;
using LocalServer.Vip.Summons;

namespace LocalServer.Tests.Vip;

public sealed class SummonTests : VipTest
{
    [Fact]
    public void TheOddsShownAreTheOddsDrawnAlsoWithAMarkedCard()
    {
        const int draws = 60_000;
        var world = World.World.Load();
        var shown = Odds.ByStars(world.Book<CardBook>(), "summon.gems");
        var marked = shown.Single(group => group.Key == 5).First();
        var luck = new Random(1);

        int[] drawn = [.. Enumerable.Range(0, draws).Select(_ => Odds.Draw(world, "summon.gems", luck, marked.Goods.Id, rate: 3))];

        foreach (var group in shown)
            AssertShare(group.Sum(card => card.Chance), drawn.Count(id => world.Card(id).Star == group.Key));
        AssertShare(3 * marked.Chance, drawn.Count(id => id == marked.Goods.Id));

        static void AssertShare(double chance, int count) => Assert.Equal(chance * draws, count, tolerance: 4 * Math.Sqrt(chance * draws));
    }

    [Theory]
    [InlineData(1, 170, 3, 20)]
    [InlineData(1, 49, 0, 49)]
    [InlineData(4, 950, 10, 50)]
    [InlineData(4, 899, 0, 899)]
    public async Task APressTakesWhatItsCardsCost(int offer, int held, int cards, int left)
    {
        var player = await Join();
        var money = offer == 1 ? PlayerValue.FriendPoints : PlayerValue.Gems;
        player.Change(p => p.Section<Purse>().Amounts[money] = held);
        int before = CardCount(player);

        await player.Client.Post("GachaService.doGacha", ("gachaId", offer));

        Assert.Equal((cards, left), (CardCount(player) - before, player.Now.Section<Purse>()[money]));
    }

    [Theory]
    [InlineData(21, 0)]
    [InlineData(31, 0)]
    [InlineData(99, 0)]
    [InlineData(1, 15)]
    [InlineData(2, 1)]
    public async Task ForeignOffersAndTargetsAreRefused(int offer, int target)
    {
        var player = await Join();
        Assert.Equal(ErrorCode.NotThere, await player.Client.Code("GachaService.doGacha", ("gachaId", offer), ("targetId", target)));
    }

    [Fact]
    public async Task TiersFollowEachOtherAndBeginAnewWithTheirEdition()
    {
        var player = await Join();
        var reply = await player.Client.Post("GachaService.doGacha", ("gachaId", 11));
        Assert.Equal("0,3", (string?)reply["nextTier"]!["keepTimes"]);
        Assert.Equal(3, Cards(await player.Client.Post("GachaService.doGacha", ("gachaId", 11))).Length);

        Server.Clock.Advance(TimeSpan.FromHours(72));
        long gems = player.Now.Section<Purse>()[PlayerValue.Gems];
        Assert.Equal(ErrorCode.NotRunning, await player.Client.Code("GachaService.doGacha", ("gachaId", 11)));
        Assert.Equal(gems, player.Now.Section<Purse>()[PlayerValue.Gems]);

        await player.Client.Post("GachaService.getGacha");
        Assert.Single(Cards(await player.Client.Post("GachaService.doGacha", ("gachaId", 11))));
    }

    [Fact]
    public async Task ABoxGivesEachCardOnceAndItsRewardAtTheEnd()
    {
        var player = await Join();
        int[] content =
            [.. (await player.Client.Post("GachaService.getBoxGachaReward", ("boxgachaId", 21)))["box"]!.AsArray().Select(card => (int)card!["id"]!)];
        var draws = new List<JsonObject>();
        foreach (int _ in content)
            draws.Add(await player.Client.Post("GachaService.doBoxGacha", ("gachaId", 21)));

        Assert.Equal(content.Order(), draws.SelectMany(Cards).Order());
        Assert.Same(draws[^1], Assert.Single(draws, draw => draw["comprewardItems"] != null));
        Assert.Equal(SummonError.BoxEmpty, await player.Client.Code("GachaService.doBoxGacha", ("gachaId", 21)));

        await player.Client.Post("GachaService.resetBoxGacha", ("gachaId", 21));
        Assert.Single(Cards(await player.Client.Post("GachaService.doBoxGacha", ("gachaId", 21))));
    }

    [Fact]
    public async Task ABoxWaitsUntilItIsEmptyAndTheNextEditionFillsIt()
    {
        var player = await Join();
        int all = (await player.Client.Post("GachaService.getBoxGachaReward", ("boxgachaId", 21)))["box"]!.AsArray().Count;
        for (int draw = 1; draw < all; draw++)
            await player.Client.Post("GachaService.doBoxGacha", ("gachaId", 21));

        Server.Clock.Advance(TimeSpan.FromDays(28));
        Assert.Equal(1, await Left());
        Server.Clock.Advance(TimeSpan.FromDays(28));
        Assert.NotNull((await player.Client.Post("GachaService.doBoxGacha", ("gachaId", 21)))["comprewardItems"]);
        Assert.Equal(0, await Left());

        Server.Clock.Advance(TimeSpan.FromDays(28));
        Assert.Equal(all, await Left());

        async Task<int> Left() => (await player.Client.Post("GachaService.getGacha"))["gacha"]!.AsArray()
            .Where(offer => (string?)offer!["gachaId"] == "21").Select(offer => (int)offer!["leftCardCount"]!).Single();
    }

    [Fact]
    public async Task AVipSwapsOnlyAFreshCardAndOnlyAsOftenAsTheLevelAllows()
    {
        var player = await Join();
        int card = Cards(await player.Client.Post("GachaService.doGacha", ("gachaId", 2)))[0];
        Assert.Equal(SummonError.NotVip, await Retry(card));

        player.Change(p => VipStanding.Add(p, experience: 1, days: 1));
        card = Cards(await player.Client.Post("GachaService.doGacha", ("gachaId", 2)))[0];
        int count = CardCount(player);
        Assert.Equal(SummonError.CardNotFresh, await Retry(player.Now.Section<CardCollection>().Cards[0].Id));

        player.Change(p => p.Section<CardCollection>().Cards[^1].SpeedLevel = 1);
        Assert.Equal(SummonError.CardNotFresh, await Retry(card));
        player.Change(p => p.Section<CardCollection>().Cards[^1].SpeedLevel = 0);

        card = Cards(await player.Client.Post("GachaService.doVipGachaRetry", ("cardId", card)))[0];
        Assert.Equal((count, card), (CardCount(player), player.Now.Section<CardCollection>().Cards[^1].Id));
        Assert.Equal(SummonError.NoRetryLeft, await Retry(card));

        Task<int> Retry(int id) => player.Client.Code("GachaService.doVipGachaRetry", ("cardId", id));
    }

    [Fact]
    public async Task NobodyHearsOfACardThatWasSwapped()
    {
        var player = await TestPlayer.JoinRich(Server);
        player.Change(p =>
        {
            p.Give(Goods.Gems(50_000));
            p.Section<CardCollection>().Limit = 2_000;
            VipStanding.Add(p, experience: 1, days: 1);
        });
        int before, card;
        do
        {
            before = Told();
            card = Cards(await player.Client.Post("GachaService.doGacha", ("gachaId", 2)))[0];
        }
        while (Told() == before);

        var recent = Recent();
        int next = Cards(await player.Client.Post("GachaService.doVipGachaRetry", ("cardId", card)))[0];

        Assert.Equal(before + (World.World.Load().Card(next).Star >= 5 ? 1 : 0), Told());
        Assert.Equal([next, .. recent[1..]], Recent());

        List<int> Recent() => player.Now.Section<Summoner>().Recent.ConvertAll(entry => entry.Card);

        int Told() => Server.Game.Do(turn => GuildFeed.Of(turn, Guilds.Of(turn.Other(player.Uid))!).Entries.Count(
            entry => entry.What == FeedEvent.CardFound && entry.Details[0] == player.Now.Section<Profile>().Name));
    }

    [Fact]
    public async Task ACardWithoutRoomWaitsInTheVaultAndThePlayerHearsOfIt()
    {
        var player = await Join();
        Assert.Null((await player.Client.Post("GachaService.doGacha", ("gachaId", 2)))["tip"]);

        player.Change(p => p.Section<CardCollection>().Limit = p.Section<CardCollection>().Cards.Count);
        var reply = await player.Client.Post("GachaService.doGacha", ("gachaId", 2));
        Assert.Equal("inventory.hint.vault", (string?)reply["tip"]![0]!["key"]);
        Assert.Contains(player.Now.Section<CardVault>().Stacks, stack => stack == Goods.Card(Cards(reply)[0]));
    }

    [Fact]
    public async Task AVipSwapsACardInTheVaultToo()
    {
        var player = await Join();
        player.Change(p =>
        {
            p.Section<CardCollection>().Limit = p.Section<CardCollection>().Cards.Count;
            VipStanding.Add(p, experience: 1, days: 1);
        });
        var summoned = await player.Client.Post("GachaService.doGacha", ("gachaId", 2));
        Assert.True((bool)summoned["gachaCanRetry"]!);

        int swapped = Cards(await player.Client.Post("GachaService.doVipGachaRetry", ("cardId", Cards(summoned)[0])))[0];
        Assert.Equal([Goods.Card(swapped)], player.Now.Section<CardVault>().Stacks);
    }

    private static int[] Cards(JsonObject reply) => [.. reply["drop"]!["cardList"]!.AsArray().Select(card => (int)card!["id"]!)];
}
