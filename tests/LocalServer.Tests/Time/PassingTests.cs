using LocalServer.MiniGames.Bingo;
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
        Store(player, nameof(WheelPlay), $$"""{"Day":{{day}},"Spins":4}""");
        Assert.Equal(spins, player.Now.Section<WheelPlay>().Spins);
    }

    /// <summary>The player doesn't look at the game any more, and all that tells of its end is what the older version has planned.</summary>
    [Theory]
    [InlineData(HarvestBasket.Line, nameof(HarvestBasket), """{"Draws":["1_12:3"]}""")]
    [InlineData(BingoBoard.Line, nameof(BingoBoard), """{"Ends":ENDS,"Due":[101]}""")]
    public async Task WhatAnOlderVersionOwedComesByMailToo(string game, string section, string json)
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        long ends = player.Now.Now + Calendar.Hour;
        Store(player, section, json.Replace("ENDS", $"{ends}", StringComparison.Ordinal));
        player.Change(p => p.Turn.Agenda.Plan(ends + Calendar.Hour, game + ".close", p.Uid));

        server.Game.Skip(2 * Calendar.Hour);
        Assert.Equal(game, Assert.Single(player.Now.Section<Mailbox>().Attachments).Source);
    }

    private static void Store(TestPlayer player, string section, string json) =>
        player.Now.Server.Rows.Write([new Row(Owner.OfPlayer(player.Uid), section, System.Text.Encoding.UTF8.GetBytes(json))]);
}
