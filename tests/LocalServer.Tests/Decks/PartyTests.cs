using System.Text.Json;
using System.Text.Json.Nodes;
using LocalServer.Battle;
using LocalServer.Decks;

namespace LocalServer.Tests.Decks;

public sealed class PartyTests
{
    /// <summary>The newcomer's five cards have the gids 1 to 5; these follow: a second squire and three of nine stars.</summary>
    private const string MoreCards = "2_15:1,2_90:1,2_91:1,2_101:1";

    [Theory]
    [InlineData("2,-1,1,3", 0)]
    [InlineData("1,99", ErrorCode.NotThere)]
    [InlineData("1,1", PartyError.DoubledCard)]
    [InlineData("1,6", PartyError.DoubledCard)]
    [InlineData("-1,1", PartyError.NoLeader)]
    [InlineData("", PartyError.NoLeader)]
    [InlineData("1,2,3,4,5", PartyError.SquadClosed)]
    [InlineData("7,8,9", PartyError.TooCostly)]
    [InlineData("1,x", ErrorCode.Malformed)]
    public async Task OnlyALawfulPartyIsSaved(string deck, int code)
    {
        await using var server = new TestServer();
        var client = await SignIn(server, MoreCards);
        string before = (await client.Post("CardService.getCards"))["deck"]!.ToJsonString();

        var reply = await client.Post("CardService.setDeck", ("deck", deck));

        var after = await client.Post("CardService.getCards");
        Assert.Equal(code, (int)reply["code"]!);
        Assert.Equal(code == 0 ? "[2,-1,1,3,-1,-1,-1,-1,-1,-1,-1,-1]" : before, after["deck"]!.ToJsonString());
        if (code != 0)
            return;
        Assert.Equal(2, (int)reply["playerInfo"]!["leaderCard"]!["gid"]!);
        Assert.Equal((int)after["totalHP"]!, (int)reply["playerInfo"]!["deckHP"]!);
        Assert.Equal([1, 2, 3], after["cards"]!.AsArray().Where(card => (int)card!["parted"]! == 1).Select(card => (int)card!["gid"]!));
    }

    [Fact]
    public async Task APartyThatHasBecomeTooCostlyLetsTheSavedOnesChange()
    {
        const string costly = "7,8,9,-1,-1,-1,-1,-1,-1,-1,-1,-1";
        await using var server = new TestServer();
        var client = await SignIn(server, MoreCards);
        server.Game.Players.Change(client.Number, player => player.Section<PartyBook>().Deck = Parties.ParseGids(costly));

        var reply = await client.Post("CardService.setDeck", ("deck", costly), ("profile", """{"options":[{"name":"Night watch","deck":[1]}]}"""));

        Assert.True((bool)reply["success"]!);
        Assert.Contains("Night watch", (string)(await client.Post("CardService.getCards"))["profileObj"]!["profileStr"]!, StringComparison.Ordinal);
    }

    [Fact]
    public async Task ProfilesOutliveSavesWithoutThemAndSlotsAreBought()
    {
        await using var server = new TestServer();
        var client = await SignIn(server, "3_4:5000");
        const string Four = """{"options":[{"name":"Night watch","deck":[5,4]},{},null,{}]}""";

        Assert.Equal(ErrorCode.Malformed, await client.Code("CardService.setDeck", ("deck", 1), ("profile", Four)));
        Assert.True((bool)(await client.Post("CardService.addNewDeckArchivesSlots"))["success"]!);
        Assert.Equal(ErrorCode.NotEnoughGold, await client.Code("CardService.addNewDeckArchivesSlots"));
        await client.Post("CardService.setDeck", ("deck", 1), ("profile", Four));
        await client.Post("CardService.setDeck", ("deck", 2), ("profile", "null"));
        await client.Post("CardService.setDeck", ("deck", 3));

        var profiles = (await client.Post("CardService.getCards"))["profileObj"]!;
        Assert.Equal(4, (int)profiles["nProfile"]!);
        Assert.Contains("Night watch", (string)profiles["profileStr"]!, StringComparison.Ordinal);
        server.Game.Players.Change(client.Number, player =>
        {
            Parties.Keep(player, "arena", Parties.Parse(player, "1"));
            // Of a saved party only its leader, 5, has to stay.
            Assert.Equal([1, 3, 5], Parties.CardsInUse(player).Order());
        });
    }

    [Fact]
    public async Task TheListOfSavedPartiesTellsWhatTheirCardsAreNow()
    {
        await using var server = new TestServer();
        var client = await SignIn(server, MoreCards);
        await client.Post(
            "CardService.setDeck", ("deck", 1), ("profile", """{"options":[{"name":"Owls","deck":[2,3],"totalATK":7,"heroImg":1},{}]}"""));
        Party party = null!;
        server.Game.Players.Change(client.Number, player =>
        {
            player.Section<CardCollection>()[2]!.Level += 3;
            party = Parties.Saved(player, 0);
        });

        string told = (string)(await client.Post("CardService.getCards"))["profileObj"]!["profileStr"]!;

        var (saved, empty) = (JsonNode.Parse(told)!["options"]![0]!, JsonNode.Parse(told)!["options"]![1]!);
        Assert.Equal(
            ("Owls", party.Attack, party.Health, party.Rank, party.Leader!.Data.ImageId),
            ((string)saved["name"]!, (int)saved["totalATK"]!, (int)saved["totalHP"]!, (string)saved["rank"]!, (int)saved["heroImg"]!));
        Assert.Equal(Party.NoCard, (int)empty["heroImg"]!);
    }

    [Theory]
    [InlineData(170, 1)]
    [InlineData(900, 1)]
    [InlineData(1_500, 2)]
    [InlineData(3_000, 3)]
    [InlineData(20_000, 3)]
    [InlineData(60_000, 3)]
    public void RecruitsAreLawfulAndAsStrongAsAsked(int strength, int squads)
    {
        for (int seed = 0; seed < 30; seed++)
        {
            var party = Parties.Check(PartyMaker.Recruit(strength, squads, new Random(seed)), int.MaxValue);
            Assert.InRange(party.Strength, strength, strength * 1.1);
            Assert.All(party.Cards, card => Assert.InRange(card.Level, 1, card.Data.MaxLevel));
        }
    }

    [Theory]
    [InlineData(52, 1, 4)]
    [InlineData(74, 3, 12)]
    [InlineData(168, 3, 12)]
    public void TheBestPartyFillsItsSquadsAndUsesItsMana(int mana, int squads, int cards)
    {
        var owned = World.World.Load().Cards.Select((card, index) => new OwnedCard { Gid = index + 1, Id = card.Id });

        var party = Parties.Check(PartyMaker.Best(owned, squads, mana), mana);

        Assert.Equal(cards, party.Cards.Count());
        Assert.InRange(party.Cost, mana * 0.8, mana);
    }

    [Fact]
    public void AStoredSideComesBackAsItWas()
    {
        var side = new Side(PartyMaker.Recruit(5_000, 2, new Random(1))) { Name = "Maud", Talents = [3], HealthLeft = [10, 0, 0] };

        var back = JsonSerializer.Deserialize<Side>(JsonSerializer.Serialize(side))!;

        Assert.Equal(JsonSerializer.Serialize(side), JsonSerializer.Serialize(back));
        Assert.Equal(side.Party.Strength, back.Party.Strength);
    }

    private static async Task<TestClient> SignIn(TestServer server, string goods)
    {
        var client = server.Client();
        await client.SignIn();
        server.Game.Players.Change(client.Number, player => player.Give(Goods.List(goods)));
        return client;
    }
}
