using LocalServer.Events.Boat;
using LocalServer.Events.Donations;
using LocalServer.MiniGames.Bingo;
using LocalServer.MiniGames.Harvest;
using LocalServer.MiniGames.PrizeWheels;
using LocalServer.Social.Post;
using LocalServer.Storage;

namespace LocalServer.Tests.Time;

public sealed class ExpiringSectionTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task WhatAnEditionStillOwesComesByMailOnce(bool isOpenedAgain)
    {
        await using var server = new TestServer();
        var player = await TestPlayer.JoinRich(server);
        server.Game.Skip(Calendar.Next(HarvestBasket.Line, player.Now.Now).Start - player.Now.Now);
        player.Change(p => p.Section<HarvestBasket>().Draws.Add("1_12:3"));
        int left = player.Now.Section<HarvestBasket>().Left(player.Now.Now);
        server.Game.Skip(left - 1);
        Assert.Single(player.Now.Section<HarvestBasket>().Draws);
        Assert.Empty(Mailed());

        server.Game.Skip(1);
        if (isOpenedAgain)
            player.Change(p => Assert.Empty(p.Section<HarvestBasket>().Draws));
        Assert.Equal("1_12:3", Assert.Single(Mailed()).Goods);

        IEnumerable<Attachment> Mailed() => player.Now.Section<Mailbox>().Attachments.Where(mail => mail.Source == HarvestBasket.Line);
    }

    [Fact]
    public async Task APickOfTheFirstHourWaitsForItsPlayerAsAnyOther()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.JoinRich(server);
        long start = Calendar.Next(HarvestBasket.Line, player.Now.Now).Start;
        player.Change(p => p.Section<HarvestBasket>().Draws.Add("1_12:3"));
        server.Game.Skip(start + Calendar.Hour - 60 - player.Now.Now);
        int edition = (int)(await player.Client.Post("UserService.loadInfo"))["miniGame"]!["id"]!;
        Assert.Equal(0, await player.Client.Code("MiniGameService.playMiniGame", ("gameId", edition), ("position", 1), ("batch", 0)));
        server.Game.Skip(Calendar.Hour);
        Assert.Equal(0, await player.Client.Code("MiniGameService.keepReward", ("gameId", edition)));
    }

    [Theory]
    [InlineData(0, 4)]
    [InlineData(1, 0)]
    public async Task ASectionOfAnOlderVersionEndsWithItsDay(int daysAgo, int spins)
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        long day = player.Now.Today - daysAgo;
        server.Game.Rows.Write(
            [new Row(Owner.OfPlayer(player.Uid), nameof(WheelPlay), System.Text.Encoding.UTF8.GetBytes($$"""{"Day":{{day}},"Spins":4}"""))]);
        Assert.Equal(spins, player.Now.Section<WheelPlay>().Spins);
    }

    /// <summary>Those had an entry of their own in the agenda, and no end in their rows.</summary>
    [Theory]
    [InlineData(
        nameof(MagicBoat), "boat", "boat.leave", """{"Fusions":{"2":{"Ready":1,"Cards":[{"Type":"Item","Id":12,"Count":3}]}}}""", "1_12:3", false)]
    [InlineData(
        nameof(MagicBoat), "boat", "boat.leave", """{"Fusions":{"2":{"Ready":1,"Cards":[{"Type":"Item","Id":12,"Count":3}]}}}""", "1_12:3", true)]
    [InlineData(
        nameof(DonationStand), "donation", "donation.close",
        """{"Cards":{"0":{"CardId":5,"Gems":20,"Placed":1,"DonationsEnd":2,"Donated":10}}}""", "2_5:1", false)]
    [InlineData(
        nameof(DonationStand), "donation", "donation.close",
        """{"Cards":{"0":{"CardId":5,"Gems":20,"Placed":1,"DonationsEnd":2,"Donated":3}}}""", "3_6:60", true)]
    [InlineData(nameof(HarvestBasket), HarvestBasket.Line, "harvest.close", """{"Draws":["1_12:3"],"LastFreeDay":1}""", "1_12:3", false)]
    [InlineData(nameof(BingoBoard), BingoBoard.Line, "bingo.close", """{"Ends":2,"Due":[5]}""", "2_5:1", false)]
    public async Task WhatAnOlderVersionStillOwesComesByMailOnce(
        string section, string line, string closing, string json, string owed, bool isOpenedBefore)
    {
        await using var server = new TestServer();
        var player = await TestPlayer.JoinRich(server);
        server.Game.Skip(Calendar.Next(line, player.Now.Now).Start - player.Now.Now);
        server.Game.Rows.Write([new Row(Owner.OfPlayer(player.Uid), section, System.Text.Encoding.UTF8.GetBytes(json))]);
        long end = Calendar.Next(line, player.Now.Now).Start - Calendar.Day;
        player.Change(p =>
        {
            p.Turn.Agenda.Plan(end, closing, p.Uid);
            if (isOpenedBefore)
                Assert.Equal(1, p.Section<MagicBoat>().Fusions.Count + p.Section<DonationStand>().Cards.Count);
        });
        server.Game.Skip(Calendar.Day / 2);
        Assert.Empty(Mailed());

        server.Game.Skip(6 * Calendar.Day);
        Assert.Equal(owed, Assert.Single(Mailed()).Goods);

        IEnumerable<Attachment> Mailed() => player.Now.Section<Mailbox>().Attachments.Where(mail => mail.Source == line);
    }
}
