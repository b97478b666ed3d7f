using LocalServer.MiniGames.Harvest;
using LocalServer.MiniGames.PrizeWheels;
using LocalServer.Social.Post;
using LocalServer.Storage;

namespace LocalServer.Tests.Time;

public class PassingTests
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

    [Theory]
    [InlineData(0, 4)]
    [InlineData(1, 0)]
    public async Task ASectionOfAnOlderVersionEndsWithItsDay(int daysAgo, int spins)
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        long day = player.Now.Today - daysAgo;
        server.Game.Rows.Write([new Row(Owner.OfPlayer(player.Uid), nameof(WheelPlay), System.Text.Encoding.UTF8.GetBytes($$"""{"Day":{{day}},"Spins":4}"""))]);
        Assert.Equal(spins, player.Now.Section<WheelPlay>().Spins);
    }
}
