namespace LocalServer.Tests.Players;

public sealed class AchievementTests
{
    [Fact]
    public async Task WhatANewPlayerHasCounts()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        var begun = (await player.Client.Post("AchieveService.getAchieve"))["items"]!.AsArray()
            .Where(item => (int)item!["DependencyAchievementID"]! == 0 && (int)item["CurrentStep"]! > 0)
            .ToDictionary(item => (string)item!["imageName"]!, item => (int)item!["CurrentStep"]!);
        Assert.Equal((1, 5, 1), (begun["achievement_LevelReached"], begun["achievement_CardsDiscovered"], begun["achievement_CardLevelReached"]));
    }

    [Fact]
    public async Task AnAchievementPaysWhenItIsReached()
    {
        await using var server = new TestServer();
        var client = server.Client();
        await client.SignIn();
        Assert.Equal(ErrorCode.NothingToClaim, await Claim());
        server.Game.Players.Change(client.Number, p => p.Give(Goods.Of(PlayerValue.Level, 5)));
        Assert.Equal(0, await Claim());
        Assert.Equal(ErrorCode.AlreadyClaimed, await Claim());

        Task<int> Claim() => client.Code("AchieveService.getAchieveReward", ("id", 1));
    }
}
