namespace LocalServer.Tests.Social;

public sealed class AnnouncementTests
{
    [Theory]
    [InlineData("boat", "module_magicboat")]
    [InlineData("donation", "donate_cards_get_cards")]
    public async Task AnEventIsAnnouncedWhileItIsOpenAndEachEditionIsNews(string line, string module)
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        player.Change(p => p.Section<Progress>().Level = 20);
        var ids = new HashSet<int>();
        for (int day = 0; day < 12; day++)
        {
            var period = Calendar.At(line, player.Now.Now);
            var notice = (await player.Client.Post("MessageService.getMsg"))["msg"]!.AsArray()
                .FirstOrDefault(news => (string?)news!["targetDetail"] == module);
            Assert.Equal(period.Phase == "open" ? period.Left(player.Now.Now) : null, (int?)notice?["leftTime"]);
            if (notice != null)
                ids.Add((int)notice["id"]!);
            server.Clock.Advance(TimeSpan.FromDays(1));
        }

        Assert.InRange(ids.Count, 2, 3);
    }

    /// <summary>Newcomers find nothing there yet.</summary>
    [Theory]
    [InlineData(1, false)]
    [InlineData(3, true)]
    public async Task WhatIsAnnouncedOfTheEventCentreIsFoundThere(int level, bool hearsOfEvents)
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        player.Change(p => p.Section<Progress>().Level = level);
        var entries = (await player.Client.Post("GameService.getEventCenterInfo"))["EventItems"]!.AsArray()
            .ToDictionary(entry => (string)entry!["name"]!, entry => (string)entry!["posID"]!);
        var news = (await player.Client.Post("MessageService.getMsg"))["msg"]!.AsArray()
            .Where(news => (string?)news!["targetDetail"] is "module_event_center" or "module_gacha").ToArray();

        Assert.Equal(hearsOfEvents, news.Length > 0);
        Assert.All(news, news => Assert.Equal(entries[(string)news!["title"]!], (string?)news["postid"]));
    }
}
