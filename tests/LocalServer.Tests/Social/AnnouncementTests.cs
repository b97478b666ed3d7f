namespace LocalServer.Tests.Social;

public class AnnouncementTests
{
    [Fact]
    public async Task AnEventIsAnnouncedWhileItRunsAndEachEditionIsNews()
    {
        await using var server = new TestServer();
        var player = await TestPlayer.Join(server);
        player.Change(p => p.Section<Progress>().Level = 20);
        HashSet<int> ids = [];
        for (int day = 0; day < 12; day++)
        {
            var period = Calendar.At("boat", player.Now.Now);
            var boat = (await player.Client.Post("MessageService.getMsg"))["msg"]!.AsArray()
                .FirstOrDefault(news => (string?)news!["targetDetail"] == "module_magicboat");
            Assert.Equal(period.IsRunning ? period.Left(player.Now.Now) : null, (int?)boat?["leftTime"]);
            if (boat != null)
                ids.Add((int)boat["id"]!);
            server.Clock.Advance(TimeSpan.FromDays(1));
        }

        Assert.InRange(ids.Count, 2, 3);
    }
}
