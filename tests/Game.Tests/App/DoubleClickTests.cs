using System.Numerics;
using LocalServer.Guild;
using LocalServer.Guild.Members;
using LocalServer.Social.Post;
using Tour;

namespace Game.Tests.App;

/// <summary>Whoever clicks twice where once was meant, or taps on while an answer is late, asks the server for nothing they haven't seen.</summary>
public sealed class DoubleClickTests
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

    /// <param name="row">The row that goes, or finds another place. The next tap is one row below.</param>
    [Theory]
    [InlineData("leaguewar.defenders", "Relieve", "GVGService.delMyMember")]
    [InlineData("mail.blocked", "Unblock", "MailService.unblock")]
    [InlineData("base.appoint", "btnAction", "GuildBaseService.playerIntoBuild", 1)]
    public void WhoGoesOnInAListHasSeenItCloseUp(string stop, string button, string action, int row = 0)
    {
        var start = Stop.Find(stop)!;
        var asked = new List<int>();
        (start with { Way = Play }).Walk(new TourOptions());
        Assert.Equal([1, 1, 2], asked);

        void Play(Visit visit)
        {
            start.Way(visit.Given(static player => Guilds.Require(player).Members.FindAll(member => member.Uid != player.Uid)
                .ForEach(member => player.Section<BlackList>().Since[member.Uid] = member.Uid)));
            using var window = new PlayersWindow(visit.Game);
            visit.Game.Step(2);
            Vector2[] rows = [.. World.Root.GetAll<TouchBox>().Where(box => box.Object.Name == button).Select(box => box.ScreenBox.Center)];
            int before = visit.Requests.Count();
            Tap(rows[row], 0.5f);
            Tap(rows[row + 1], 0.8f);
            Tap(rows[row + 1], 0.5f);

            void Tap(Vector2 point, float pause)
            {
                visit.Game.Tap(point);
                visit.Game.Step(pause);
                asked.Add(visit.Requests.Skip(before).Count(request => request == action));
            }
        }
    }

    /// <summary>Taps a button of a stop several times, and says what the client has asked for.</summary>
    private static string Tap(string stop, string button, int row, int times, int framesBetween, TimeSpan slowness)
    {
        var start = Stop.Find(stop)!;
        string asked = "";
        (start with { Way = Play }).Walk(new TourOptions());
        return asked;

        void Play(Visit visit)
        {
            start.Way(visit);
            var game = visit.Game;
            using var window = new PlayersWindow(game);
            game.Step(2);
            visit.Server.Trouble.BeSlow(slowness);
            var point = World.Root.GetAll<TouchBox>()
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
