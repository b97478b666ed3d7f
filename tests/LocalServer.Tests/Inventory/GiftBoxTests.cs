namespace LocalServer.Tests.Inventory;

public class GiftBoxTests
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
        Assert.True((bool)(await client.Post("GiftBoxService.receiveGift", ("giftGid", $"{gid}")))["success"]!);
        Assert.Equal(ErrorCode.AlreadyClaimed, (int)(await client.Post("GiftBoxService.receiveGift", ("giftGid", $"{gid}")))["code"]!);
        Assert.Equal(2, (await client.Post("GiftBoxService.receiveAllGifts"))["gifts"]!.AsArray().Count);

        async Task<bool> Comes() => (bool)(await client.Post("MailService.claimSpecialGifts"))["success"]!;
    }
}
