using LocalServer.Cards;
using LocalServer.Decks;

namespace LocalServer.Tests.Home;

public sealed class TutorialTests
{
    [Fact]
    public async Task AClanIsChosenOnceAndAStagePaysOnce()
    {
        await using var server = new TestServer();
        var client = server.Client();
        var start = (await client.SignIn())["playerInfo"]!;
        var (before, heldBack) = ((int)start["curCard"]!, (int)start["fte"]!);

        var info = await Complete("0", clan: "2");
        Assert.Equal((2, heldBack | 1, before + 5), ((int)info["clan"]!, (int)info["fte"]!, (int)info["curCard"]!));
        info = await Complete("0", clan: "1");
        Assert.Equal((2, before + 5), ((int)info["clan"]!, (int)info["curCard"]!));
        info = await Complete("102", clan: "1");
        Assert.Equal((heldBack | 1, "001", 2), ((int)info["fte"]!, (string)info["fteEx"]!, (int)info["clan"]!));

        async Task<JsonNode> Complete(string stage, string clan) =>
            (await client.Post("UserService.completeFTE", ("FTEId", stage), ("clan", clan)))["playerInfo"]!;
    }

    [Theory]
    [InlineData(5, 11)]
    [InlineData(12, 12)]
    public async Task ThatASquadWantsToBeFilledIsToldOnlyWhileItIsEmpty(int level, int lesson)
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        player.Change(p =>
        {
            Parties.Arrange(p);
            p.Give(Goods.Of(PlayerValue.Experience, PlayerLevel.At(level).Experience));
            Assert.False(IsOver(p));
            p.Give([.. p.World.Cards.Where(card => !card.IsLesson).OrderBy(card => card.Cost).DistinctBy(card => card.BaseId).Take(Party.Size)
                .Select(card => Goods.Card(card.Id))]);
            Parties.Arrange(p);
            Assert.True(IsOver(p));
        });

        bool IsOver(Player p) => ((int)p.Info()["fte"]! & 1 << lesson) != 0;
    }

    [Theory]
    [InlineData("6", "500 Gold")]
    [InlineData("4", "1 Arena Ticket")]
    public async Task WhatALessonBringsIsNamed(string stage, string present)
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        var reply = await player.Client.Post("UserService.completeFTE", ("FTEId", stage), ("clan", 1));
        Assert.Equal(present, (string?)reply["tip"]?[0]!["est"]![0]);
    }

    [Theory]
    [InlineData(Clan.Valmoor)]
    [InlineData(Clan.Zidar)]
    public async Task AClanBeginsWithItsOwnCards(Clan clan)
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        await player.Client.Post("UserService.completeFTE", ("FTEId", 0), ("clan", $"{clan:D}"));
        Assert.All(player.Now.Section<CardCollection>().Cards.Take(5), card => Assert.Equal((int)clan, card.Data.Clan));
        Assert.Equal(4, Parties.Current(player.Now).Cards.Count(card => card.Data.Clan == (int)clan));
    }
}
