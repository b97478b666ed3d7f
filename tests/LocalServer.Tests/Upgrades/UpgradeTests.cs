using LocalServer.Decks;
using LocalServer.Rewards;
using LocalServer.Upgrades;

namespace LocalServer.Tests.Upgrades;

public sealed class UpgradeTests
{
    /// <summary>
    /// The party is card 1. These follow the newcomer's five: gids 6 to 8 are copies of one card, of which 8 is locked; 9 is
    /// another card, 10 a second form of the first, 11 a lesson.
    /// </summary>
    private const string Cards = "2_16:3,2_17:1,2_16:2:1,2_1001:1";

    [Theory]
    [InlineData("CardService.enhanceCard", "enhanced=6&enhancer=7,7", ErrorCode.Malformed)]
    [InlineData("CardService.enhanceCard", "enhanced=6&enhancer=7,6", ErrorCode.Malformed)]
    [InlineData("CardService.enhanceCard", "enhanced=6&enhancer=7,8", UpgradeError.CardLocked)]
    [InlineData("CardService.enhanceCard", "enhanced=6&enhancer=7,1", PartyError.CardInParty)]
    [InlineData("CardService.enhanceCard", "enhanced=6&enhancer=7,99", ErrorCode.NotThere)]
    [InlineData("CardService.evolve", "father=6&mother=6", ErrorCode.Malformed)]
    [InlineData("CardService.evolve", "father=6&mother=8", UpgradeError.CardLocked)]
    [InlineData("CardService.evolve", "father=6&mother=9", UpgradeError.NoPair)]
    [InlineData("CardService.evolve", "father=6&mother=10", UpgradeError.NoPair)]
    [InlineData("CardService.autoEvolve", "evolved=[6,7]&enhancer=[9]&bonuses=[]", UpgradeError.NoPair)]
    [InlineData("CardService.autoEvolve", "evolved=[6,7]&enhancer=[7]&bonuses=[]", ErrorCode.Malformed)]
    [InlineData("CardService.sellCards", "cards=6,6", ErrorCode.Malformed)]
    [InlineData("CardService.sellCards", "cards=6,1", PartyError.CardInParty)]
    [InlineData("CardService.speedUpCard", "tarCardGid=6", ErrorCode.NotEnoughItems)]
    [InlineData("CardDecompositionService.sacrifice", "tarCardGid=8", UpgradeError.CardLocked)]
    [InlineData("CardDecompositionService.extraction", "tarCardGid=6", UpgradeError.NotEvolved)]
    [InlineData("FoilService.foil", "target=11&commonCount=1&rareCount=0&doubleItemCount=0", UpgradeError.CannotFoil)]
    [InlineData("FoilService.foil", "target=6&commonCount=16&rareCount=0&doubleItemCount=0", ErrorCode.Malformed)]
    [InlineData("FoilService.foil", "target=6&commonCount=0&rareCount=2&doubleItemCount=1", ErrorCode.Malformed)]
    [InlineData("AdServingService.claimSacrificeCount", "", UpgradeError.NoWeekCard)]
    public async Task ARefusalCostsNoCard(string action, string parameters, int code)
    {
        await using var server = new TestServer();
        var hero = await Join(server);
        string before = (await hero.Client.Post("CardService.getCardsEnhance"))["cards"]!.ToJsonString();

        Assert.Equal(code, await hero.Client.Code(action, TestClient.Pairs(parameters)));

        Assert.Equal(before, (await hero.Client.Post("CardService.getCardsEnhance"))["cards"]!.ToJsonString());
    }

    [Fact]
    public async Task DecomposingHasItsTimesADayAndExtractingItsPause()
    {
        await using var server = new TestServer();
        var hero = await Join(server);
        hero.Change(player => player.Give(Goods.List("2_17:7,2_16:3:1")));
        int next = 12;
        Task<int> Decompose() => hero.Client.Code("CardDecompositionService.sacrifice", ("tarCardGid", next++));
        Task<int> Watch() => hero.Client.Code("AdServingService.watchAdAddSacrifice");

        Assert.Equal(
            new[] { 0, 0, 0, UpgradeError.NoTimesLeft }, new[] { await Decompose(), await Decompose(), await Decompose(), await Decompose() });
        Assert.Equal(new[] { 0, 0, UpgradeError.NoAdvertsLeft, 0 }, new[] { await Watch(), await Watch(), await Watch(), await Decompose() });

        Assert.Equal(0, await hero.Client.Code("CardDecompositionService.extraction", ("tarCardGid", 19)));
        Assert.Equal([16, 16, 16], hero.Now.Section<CardCollection>().Cards.Where(card => card.Gid > 19).Select(card => card.Id));
        Assert.Equal(UpgradeError.CoolingDown, await hero.Client.Code("CardDecompositionService.extraction", ("tarCardGid", 10)));

        server.Clock.Advance(TimeSpan.FromDays(1));
        Assert.Equal(new[] { 0, 0 }, new[] { await Decompose(), await hero.Client.Code("CardDecompositionService.extraction", ("tarCardGid", 10)) });
    }

    [Fact]
    public async Task ARecastPaysDoubledPointsWithBellsAndRaisesTheBonus()
    {
        await using var server = new TestServer();
        var hero = await Join(server);
        hero.Change(player =>
        {
            var data = player.World.Cards.First(card => card is { Star: 6, EvolveLevel: 4, Clan: 1 });
            var card = player.Section<CardCollection>()[9];
            (card.Id, card.IsFoil, card.FoilBonus) = (data.Id, true, 19);
            player.Give(Goods.List("1_10211:150,1_10213:20,1_24:10"));
        });

        Assert.Equal(0, await hero.Client.Code("FoilService.foil", ("target", 9), ("commonCount", 150), ("rareCount", 30), ("doubleItemCount", 10)));

        Assert.Equal(20, hero.Now.Section<CardCollection>()[9].FoilBonus);
        Assert.DoesNotContain(Goods.List("1_10211:1,1_10213:1,1_24:1"), hero.Now.Has);
        Assert.Equal(
            UpgradeError.CannotFoil,
            await hero.Client.Code("FoilService.foil", ("target", 9), ("commonCount", 1), ("rareCount", 0), ("doubleItemCount", 0)));
    }

    [Fact]
    public void NightmareQuestsHaveWhatFoilsAreMadeOfForAllClans()
    {
        int[] found = [.. new[] { "quest.step.nightmare", "quest.roamer.nightmare" }.SelectMany(Loot.Preview).Select(chance => chance.Goods.Id)];
        int[] needed = [10211, 10212, 10213, 10221, 10222, 10223, 10231, 10232, 10233];
        Assert.Empty(needed.Except(found));
    }

    private static async Task<TestPlayer> Join(TestServer server)
    {
        var hero = await TestPlayer.Join(server);
        hero.Change(player =>
        {
            player.Give([Goods.Of(PlayerValue.Level, 14), Goods.Gold(100_000), .. Goods.List(Cards)]);
            player.Section<CardCollection>()[8].Locked = true;
            player.Section<PartyBook>().Deck = [1];
        });
        return hero;
    }
}
