using System.Collections.Specialized;
using System.Globalization;
using System.Text.Json.Nodes;
using Host;
using LocalServer;
using LocalServer.Players;

namespace Game.Tests;

/// <summary>
/// The whole client against the local server, both by one clock that only the test moves. Five lines test a screen:
/// <code>
/// public class MailTests : ClientTest
/// {
///     [Fact]
///     public void AMailIsRead()
///     {
///         GoHome();
///         Open(ApplicationFacade.MODULE_INBOX);
///         Game.Tap("Welcome");
///         Game.WaitFor("Dear hero");
///     }
/// }
/// </code>
/// Whatever the client logs as an error fails the test, and so do a fault in the server, a label that shows a key or a
/// placeholder, and a member of a reply that the client's record lacks.
/// </summary>
public abstract class ClientTest : IDisposable
{
    private readonly List<string> faults = [];
    private readonly WatchedLink link;
    private readonly Inspector inspector;

    protected ClientTest()
    {
        var time = new HandTime(new DateTimeOffset(2030, 5, 1, 12, 0, 0, TimeSpan.Zero), TimeZoneInfo.Utc);
        var server = new GameServer(new ServerOptions { Clock = time.Provider, Seed = 1, Log = _ => { } });
        server.Faulted += (action, fault) => faults.Add($"{action}: {fault}");
        link = new WatchedLink(new LocalLink(server));
        Game = new GameHost(new HostOptions { Time = time, Server = link });
        inspector = new Inspector(Game);
    }

    /// <summary>The player's eyes and hands: Tap, Type, Drag, WaitFor, Texts, Shot.</summary>
    protected GameHost Game { get; }

    /// <summary>
    /// Can be told what goes wrong: <see cref="GameServer.Trouble"/>. It answers on other threads, and whoever looks at it
    /// finds done what the client has asked so far.
    /// </summary>
    protected GameServer Server
    {
        get
        {
            Game.Rest();
            return link.Local.Server;
        }
    }

    /// <summary>Whether something is on. Then the event centre opens over the home screen, as it does for players.</summary>
    protected virtual bool HasEvents => false;

    /// <summary>A test that provokes errors of the client says so.</summary>
    protected bool ExpectsErrors { get; set; }

    public virtual void Dispose()
    {
        inspector.CheckTexts();
        string[] errors = [.. Game.Errors, .. inspector.Findings];
        inspector.Dispose();
        Game.Dispose();
        GC.SuppressFinalize(this);
        Assert.True(faults.Count == 0, string.Join('\n', faults));
        if (!ExpectsErrors)
            Assert.True(errors.Length == 0, string.Join('\n', errors));
    }

    /// <summary>What the home screen shows; none before the boot is over.</summary>
    protected static LoadInfoVO? HomeData => Model<HomeProxy>()?.loadInfoVO;

    /// <summary>Whether the player's taps reach the game.</summary>
    protected static bool Touch => MainContainer.instance?.rootCamera.TakesTouches == true;

    /// <summary>Starts the game and waits for the home screen. New players go there without the tutorial.</summary>
    protected void GoHome(StartingState player = StartingState.Settled)
    {
        FTEProxy.enableFTE = player != StartingState.New;
        Server.Trouble.SignInAs = player;
        Begin();
        WaitForHome();
        Server.Trouble.SignInAs = null;
    }

    /// <summary>Starts the game for a rich player at a moment of the realm, and waits for the home screen.</summary>
    protected void GoHomeAt(string moment)
    {
        link.Local.Reach(moment, StartingState.Rich);
        StartGame();
        WaitForHome();
    }

    /// <summary>Starts the game for somebody who has accepted the privacy terms and knows the tutorial.</summary>
    protected void Begin()
    {
        Server.Trouble.SignInAs ??= StartingState.Settled;
        StartGame();
    }

    private void StartGame()
    {
        if (!HasEvents)
            Server.Trouble.Change("GameService.getEventCenterInfo", reply => reply["EventItems"] = new JsonArray());
        Game.StartGame(isPrivacyAgreed: true);
    }

    /// <summary>Begins the game anew without ending the program. What follows is the loading screen.</summary>
    protected void Restart()
    {
        Send(ApplicationFacade.RESTART_GAME);
        Game.Step();
    }

    /// <summary>Waits until the home screen has got what it shows.</summary>
    protected void WaitForHome() => Game.WaitForHome();

    /// <summary>Opens a screen as the game's buttons do.</summary>
    protected void Open(string module) => Game.Open(module);

    /// <summary>Taps the chest of a gift that has come.</summary>
    protected void OpenGift()
    {
        Game.WaitFor(DataStr.getString("gift.tap.open"));
        Game.WaitFor(() => Touch);
        Game.Tap("GiftChest");
    }

    /// <summary>What the client has asked with an action so far, each request by the names of its fields.</summary>
    protected IReadOnlyList<NameValueCollection> Sent(string action) => [.. link.Forms.Where(form => form["action"] == action)];

    /// <summary>Changes the signed-in player on the server; the next answer tells the client.</summary>
    protected void ChangePlayer(Action<LocalServer.Players.Player> change) =>
        Server.Players.Change(int.Parse(ApplicationVO.uid!, CultureInfo.InvariantCulture), change);

    /// <summary>Opens the gem shop over the screen, gets something there and comes back.</summary>
    protected void ReceiveOnTheWay(Goods goods)
    {
        Open(ApplicationFacade.MODULE_BUY_GEMS);
        ChangePlayer(player => player.Give(goods));
        Proxy.Ask<LoadInfoVO>("UserService.loadInfo", new() { ["checkList"] = "0", ["firstLoad"] = "0" });
        Game.Step(1);
        Model<ItemProxy>()!.LoadAgain(timeLimit: 1);
        Game.Step(1);
        Game.Key(Key.Escape);
        Game.Step(1);
    }

    protected static T? Model<T>() where T : Proxy => ProxyManager.GetProxy<T>();

    protected static void Send(string notification, object? body = null) =>
        ApplicationFacade.Instance.SendNotification(notification, body);
}
