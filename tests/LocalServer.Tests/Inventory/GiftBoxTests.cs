using System.Globalization;
using LocalServer.Inventory;
using LocalServer.Social.Post;

namespace LocalServer.Tests.Inventory;

public sealed class GiftBoxTests
{
    [Fact]
    public async Task GiftsComeInTheirTimeAndOnce()
    {
        await using var server = new TestServer();
        var client = server.Client();
        await client.SignIn();
        Assert.Equal(300, (int)(await client.Post("UserService.loadInfo"))["specialGift"]!["countDown"]!);

        Assert.False(await Comes());
        server.Clock.Advance(TimeSpan.FromMinutes(5));
        Assert.True(await Comes());
        Assert.False(await Comes());
        server.Clock.Advance(TimeSpan.FromMinutes(15));
        Assert.True(await Comes());

        int gid = (int)(await client.Post("GiftBoxService.getGifts"))["gifts"]![0]!["giftGid"]!;
        Assert.True((bool)(await client.Post("GiftBoxService.receiveGift", ("giftGid", gid)))["success"]!);
        Assert.Equal(ErrorCode.AlreadyClaimed, await client.Code("GiftBoxService.receiveGift", ("giftGid", gid)));
        Assert.Equal(2, (await client.Post("GiftBoxService.receiveAllGifts"))["gifts"]!.AsArray().Count);

        async Task<bool> Comes() => (bool)(await client.Post("MailService.claimSpecialGifts"))["success"]!;
    }

    [Fact]
    public async Task AfterAMonthAwayTheGiftsAreInTheMail()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        int waiting = player.Now.Section<GiftBox>().Parcels.Count;
        int letters = player.Now.Section<Mailbox>().Attachments.Count;
        Assert.True((bool)(await player.Client.Post("UserService.loadInfo"))["isShowTreasury"]!);

        server.Clock.Advance(TimeSpan.FromDays(31));
        Assert.False((bool)(await player.Client.Post("UserService.loadInfo"))["isShowTreasury"]!);
        Assert.Empty(player.Now.Section<GiftBox>().Parcels);
        Assert.Equal(letters + 1, player.Now.Section<Mailbox>().Attachments.Count);
        Assert.NotEqual(0, waiting);
    }

    [Fact]
    public async Task TheLastDayIsThatOnThePlayersWall()
    {
        await using var server = new TestServer();
        server.Clock.SetLocalTimeZone(TimeZoneInfo.CreateCustomTimeZone("east", TimeSpan.FromHours(13), null, null));
        var player = await TestPlayer.Join(server);
        string shown = new DateTime(2030, 6, 1).ToString("d", CultureInfo.CurrentCulture);
        Assert.StartsWith(shown.Replace(' ', '\u00A0') + " ", (string?)(await player.Client.Post("GiftBoxService.getGifts"))["deadline"]);
    }
}
