using LocalServer.Inventory;
using LocalServer.Rewards;
using LocalServer.Social.Post;

namespace LocalServer.Tests.Rewards;

public sealed class LootTests
{
    [Fact]
    public void EveryTableGivesOnlyThingsThatExist()
    {
        var world = World.World.Load();
        foreach (string table in LootTables.Names)
        {
            Assert.All(Loot.Preview(table), chance => Assert.True(chance.Goods.Type switch
            {
                GoodsType.Item => world.Item(chance.Goods.Id) != null,
                GoodsType.Card => world.FindCard(chance.Goods.Id) != null && CardCollection.FormOf(world, chance.Goods) != null,
                GoodsType.Equipment => world.Equipment(chance.Goods.Id) != null,
                _ => Enum.IsDefined((PlayerValue)chance.Goods.Id),
            }, $"{table} gives {chance.Goods}"));
        }
    }

    /// <summary>Else the catalog could never be filled.</summary>
    [Fact]
    public void EveryCardOfTheCatalogCanBeWon()
    {
        HashSet<string> won = [.. LootTables.Names.SelectMany(Loot.Preview).Select(chance => chance.Goods.Kind)];
        var firstForms = World.World.Load().Cards.Where(card => card.EvolveLevel == 1);
        Assert.Empty(firstForms.Where(card => !won.Contains(Goods.Card(card.Id).Kind)).Select(card => card.Name));
    }

    [Theory]
    [InlineData("supplies", "1_1")]
    [InlineData("supplies", "3_6")]
    [InlineData("supplies", "3_4")]
    [InlineData("cards.common", "2_1")]
    public void ThingsComeAsOftenAsThePreviewSays(string table, string kind)
    {
        const int Draws = 20_000;
        var luck = new Random(1);
        int hits = Enumerable.Range(0, Draws).Count(_ => Loot.Roll(table, luck).Any(goods => goods.Kind == kind));

        double promised = Loot.Preview(table).Where(chance => chance.Goods.Kind == kind).Sum(chance => chance.Chance);
        Assert.InRange((double)hits / Draws, promised * 0.85, promised * 1.15);
    }

    [Fact]
    public void ARangeGivesBothItsEnds()
    {
        var luck = new Random(1);
        var gold = Enumerable.Range(0, 5000).Select(_ => Loot.Roll("supplies", luck)[0].Count).ToList();
        Assert.Equal((200, 600), (gold.Min(), gold.Max()));
    }

    [Fact]
    public void ABoxGivesEachLotOnceAndThenRefuses()
    {
        var box = new LootBox();
        var luck = new Random(1);
        var all = Goods.Sum(Enumerable.Range(0, 9).SelectMany(_ => box.Draw("supplies", luck)));

        Assert.Equal(["1_1:2", "1_2:2", "3_5:50", "3_6:5"], all.Where(goods => goods.Kind != "3_4").Select(goods => goods.ToString()).Order());
        Assert.Throws<Refusal>(() => box.Draw("supplies", luck));
        box.Refill();
        Assert.Equal(9, box.Left("supplies"));
    }

    [Fact]
    public async Task CardsComeInTheirFormAndWithoutRoomIntoTheVault()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        player.Change(p =>
        {
            var collection = p.Section<CardCollection>();
            collection.Limit = collection.Cards.Count + 2;
            p.Give(Goods.List("2_24:3:5,4_18001:2"));
            Assert.Equal([240001, 240001], collection.Gained.Select(card => card.Id));
        });

        Assert.Equal(0, player.Now.Section<CardCollection>().Room);
        Assert.Equal(2, player.Now.Section<Armoury>().Pieces.DistinctBy(piece => piece.Gid).Count());
        var vault = await player.Client.Post("PackService.getCardVault");
        Assert.Equal(3, vault["properties"]!.AsArray().Where(entry => (int?)entry!["card"]?["id"] == 240001).Sum(entry => (int)entry!["count"]!));
    }

    [Fact]
    public async Task NeitherAFullGiftBoxNorAFullMailboxNorTimeLosesAnything()
    {
        const int Gifts = 300;
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        player.Change(p =>
        {
            for (int i = 0; i < Gifts; i++)
                p.Section<GiftBox>().Park(p, Goods.Of(PlayerValue.Wood, 1), "giftbox.from.welcome");
        });
        server.Clock.Advance(TimeSpan.FromDays(31));
        Assert.Empty((await player.Client.Post("GiftBoxService.getGifts"))["gifts"]!.AsArray());

        player.Change(p =>
        {
            var mailbox = p.Section<Mailbox>();
            int[] ids = [.. mailbox.Attachments.Select(attachment => attachment.Id)];
            Assert.Equal(Mailbox.MostAttachments, ids.Length);
            Array.ForEach(ids, id => mailbox.Claim(p, id));
            Assert.Throws<Refusal>(() => mailbox.Claim(p, ids[0]));
        });
        Assert.Equal(Gifts, player.Now.Section<Purse>()[PlayerValue.Wood]);
    }
}
