using System.Numerics;
using Tour;

namespace Game.Tests.App;

/// <summary>Who clicks twice where once was meant, or taps on while an answer is late, asks the server for nothing that they haven't seen.</summary>
public class DoubleClickTests
{
    /// <param name="asked">What the first click alone asks for.</param>
    [Theory]
    [InlineData("explore.plans", "planItems", "", 2)]
    [InlineData("castle.build", "offer/Build", "CastleService.upgrade")]
    [InlineData("festival.autumn", "Refresh", "FestivalGameService.refreshGame")]
    [InlineData("festival.winter", "Refresh", "FestivalGameService.refreshGame")]
    [InlineData("vip.wheel.won", "cardHolder/Card", "")]
    [InlineData("harvest.ticket", "seedPanel/button", "")]
    [InlineData("maze", "Silver", "MazeService.enter")]
    [InlineData("embed", "FuseButton", "")]
    [InlineData("league.random.clans", "Option2", "RandomArenaService.choose")]
    [InlineData("leaguewar.defenders", "Relieve", "GVGService.delMyMember", 1)]
    [InlineData("base.appoint", "btnAction", "GuildBaseService.playerIntoBuild GuildBaseService.getGuildMembers", 2)]
    public void TheSecondClickDoesNothingUnseen(string stop, string button, string asked, int row = 0) =>
        Assert.Equal(asked, Tap(stop, button, row, times: 2, framesBetween: 3, TimeSpan.Zero));

    [Theory]
    [InlineData("castle.build", "offer/Build", "CastleService.upgrade", 13, 1)]
    [InlineData("festival.autumn", "Refresh", "FestivalGameService.refreshGame", 13, 1)]
    [InlineData("vip", "BuyPack", "GameService.vipBuyVip", 13, 1)]
    [InlineData("vip", "BuyPack", "GameService.vipBuyVip", 2, 0)]
    [InlineData("festival.autumn", "Refresh", "FestivalGameService.refreshGame", 2, 0)]
    public void WhoIsImpatientPaysOnce(string stop, string button, string asked, int framesBetween, int secondsOfWaiting) =>
        Assert.Equal(asked, Tap(stop, button, row: 0, times: 12, framesBetween, TimeSpan.FromSeconds(secondsOfWaiting)));

    [Theory]
    [InlineData("vip.wheel.won", "cardHolder/Card", "")]
    [InlineData("harvest.ticket", "seedPanel/button", "")]
    [InlineData("maze", "Golden", "MazeService.enter")]
    [InlineData("castle.build", "offer/Build", "CastleService.upgrade")]
    [InlineData("prizewheel", "Spin", "TurntableService.getWorldGems", 30)]
    public void WhoTapsOnPaysForNothingThatHasComeThere(string stop, string button, string asked, int times = 12) =>
        Assert.Equal(asked, Tap(stop, button, row: 0, times, framesBetween: 9, TimeSpan.Zero));

    [Theory]
    [InlineData(0.5f, 1)]
    [InlineData(0.8f, 2)]
    public void WhoRelievesAnotherDefenderHasSeenTheListMove(float pause, int relieved)
    {
        Stop start = Stop.Find("leaguewar.defenders")!;
        int asked = 0;
        (start with { Way = Play }).Walk(new TourOptions());
        Assert.Equal(relieved, asked);

        void Play(Visit visit)
        {
            start.Way(visit);
            using var window = new PlayersWindow(visit.Game);
            visit.Game.Step(2);
            Vector2[] rows = [.. World.Root.GetAll<TouchBox>().Where(box => box.Object.Name == "Relieve").Select(box => box.ScreenBox.Center)];
            visit.Game.Tap(rows[0]);
            visit.Game.Step(pause);
            visit.Game.Tap(rows[1]);
            visit.Game.Step(1);
            asked = visit.Requests.Count(action => action == "GVGService.delMyMember");
        }
    }

    /// <summary>Taps a button of a stop several times, and tells what the client has asked for.</summary>
    private static string Tap(string stop, string button, int row, int times, int framesBetween, TimeSpan slowness)
    {
        Stop start = Stop.Find(stop)!;
        string asked = "";
        (start with { Way = Play }).Walk(new TourOptions());
        return asked;

        void Play(Visit visit)
        {
            start.Way(visit);
            GameHost game = visit.Game;
            using var window = new PlayersWindow(game);
            game.Step(2);
            visit.Server.Trouble.BeSlow(slowness);
            Vector2 point = World.Root.GetAll<TouchBox>()
                .Where(box => box.Object.Path.EndsWith(button, StringComparison.Ordinal) && game.CanTouch(box.Object))
                .ElementAt(row).ScreenBox.Center;
            int before = visit.Requests.Count();
            for (int i = 0; i < times; i++)
            {
                game.Tap(point);
                for (int frame = 0; frame < framesBetween; frame++)
                    game.Step();
            }

            game.Step(2);
            asked = string.Join(' ', visit.Requests.Skip(before));
        }
    }
}
