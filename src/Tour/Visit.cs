using System.Collections.Specialized;
using System.Globalization;
using System.Text.Json.Nodes;
using Host;
using LocalServer;
using LocalServer.Players;
using LocalServer.Requests;

namespace Tour;

/// <summary>One walk to a stop, in a game and a realm of its own. The game starts with the first step that needs it.</summary>
public sealed partial class Visit : IDisposable
{
    /// <summary>Long enough for what moves in to have arrived.</summary>
    private const float SettlingSeconds = 1f;

    private const int MostStepsHome = 15;

    private readonly TourOptions options;
    private readonly GameHost host;
    private readonly WatchedLink link;
    private readonly Inspector inspector;
    private readonly SeenViews? seen;
    private readonly List<Action<LocalServer.Players.Player>> preparations = [];
    private readonly List<string> faults = [];
    private readonly HashSet<string> expectedRefusals = [];
    private Action? leave;
    private bool isStarted;
    private bool isViewOnly;
    private bool isAtFirstStep;

    internal Visit(Stop stop, TourOptions options)
    {
        Stop = stop;
        this.options = options;
        var time = new HandTime(new HostOptions().Start, TimeZoneInfo.Utc);
        Server = new GameServer(new ServerOptions { Clock = time.Provider, Seed = 1, Log = _ => { } });
        Server.Faulted += (action, fault) => faults.Add($"{action}: {fault}");
        link = new WatchedLink(new LocalLink(Server));
        host = new GameHost(
            new HostOptions { Width = options.Width, Height = options.Height, Time = time, Server = link, DataFolder = options.DataFolder });
        inspector = new Inspector(host);
        seen = options.SeenViews == null ? null : new SeenViews(host, options.SeenViews);
        Preferences.SetString(PlayerSettingsProxy.APP_LANG, options.Language);
    }

    /// <summary>Begins a visit that goes from stop to stop in one game, as a player does.</summary>
    /// <param name="first">Says which player it is, and which moment of the realm. The visit doesn't walk there yet.</param>
    public static Visit Begin(TourOptions options, Stop? first = null) =>
        new(first ?? new Stop(new StopAttribute("round"), typeof(Visit), _ => { }), options);

    /// <summary>Where the visit leads, or where it has begun.</summary>
    public Stop Stop { get; }

    public GameServer Server { get; }

    /// <summary>The way leads to a stop once more, where the player has already got what the stop gives.</summary>
    public bool GivesNothing { get; set; }

    /// <summary>The running game, for what the visit has no step for.</summary>
    public GameHost Game
    {
        get
        {
            if (!isStarted)
                GoHome();
            isAtFirstStep = false;
            return host;
        }
    }

    /// <summary>The signed-in player's id.</summary>
    public int Uid => int.Parse(ApplicationVO.uid!, CultureInfo.InvariantCulture);

    /// <summary>Asks about the player's realm.</summary>
    public T Ask<T>(Func<Turn, T> question) => Server.Do(turn => question(turn.Other(Uid).Turn));

    /// <summary>What the client has sent to the server, in this order; fields are read by name.</summary>
    public IEnumerable<NameValueCollection> Forms => link.Forms;

    /// <summary>What the client has asked of the server, in this order.</summary>
    public IEnumerable<string?> Requests => link.Forms.Select(form => form["action"]);

    /// <summary>What was wrong so far, but for refusals.</summary>
    public IReadOnlyList<string> Faults => [.. host.Errors, .. faults, .. inspector.Findings];

    private static bool IsHome => ProxyManager.GetProxy<ModuleStackProxy>()?.PeekModule() == ApplicationFacade.MODULE_HOME;

    private static bool TakesTouches => MainContainer.instance?.rootCamera.TakesTouches != false;

    /// <summary>
    /// Changes the player on the server; before the first step, so that the home screen knows of it. When the visit comes from
    /// another stop, the client is told.
    /// </summary>
    public Visit Given(Action<LocalServer.Players.Player> change)
    {
        if (!isStarted)
        {
            preparations.Add(change);
            return this;
        }

        if (GivesNothing)
            return this;
        Server.Players.Change(Uid, change);
        if (!isAtFirstStep)
            return this;
        // Unlike the home screen's own request this one opens no dialogs.
        Proxy.Ask<LoadInfoVO>("UserService.loadInfo", new() { ["checkList"] = "0", ["firstLoad"] = "0" });
        return Wait(BreathSeconds);
    }

    /// <summary>The stop shows how this action is refused. Any other refusal is a fault.</summary>
    public Visit ExpectRefusal(string action)
    {
        expectedRefusals.Add(action);
        return this;
    }

    /// <summary>Starts the game without waiting for the home screen, for what comes before it.</summary>
    /// <exception cref="NotSupportedException">The game runs already.</exception>
    public Visit Start(bool isPrivacyAgreed = true)
    {
        if (isStarted)
            throw new NotSupportedException("The game runs already");
        isStarted = true;
        if (Stop.Plan.Moment is { } moment)
            link.Local.Reach(moment, Stop.Plan.Player);
        else
            Server.Trouble.SignInAs = Stop.Plan.Player;
        host.StartGame(isPrivacyAgreed);
        return this;
    }

    /// <summary>Shows a view file with its samples in place of the game.</summary>
    /// <exception cref="NotSupportedException">The game runs already.</exception>
    public Visit Show(string viewFile)
    {
        if (isStarted)
            throw new NotSupportedException($"{viewFile} would lie over the game");
        isStarted = isViewOnly = true;
        link.Local.ShareWorld(options.Language);
        Views.ShowsSamples = true;
        host.Show(viewFile);
        return this;
    }

    /// <summary>The first steps of the way home, where the back key doesn't lead out of the stop.</summary>
    public Visit LeaveBy(Action steps)
    {
        leave = steps;
        return this;
    }

    /// <summary>Walks to another stop. What it asks of the player and the realm is up to whoever begins the visit.</summary>
    /// <exception cref="InvalidOperationException">There is no way there now.</exception>
    public void GoTo(Stop other)
    {
        leave = null;
        isAtFirstStep = true;
        other.Way(this);
        Wait(SettlingSeconds);
    }

    /// <summary>Goes back to the home screen.</summary>
    /// <exception cref="InvalidOperationException">The back key doesn't lead there.</exception>
    public void Return()
    {
        leave?.Invoke();
        for (int steps = 0; ; steps++)
        {
            WaitForTouch();
            if (IsHome)
                return;
            if (steps == MostStepsHome)
                throw new InvalidOperationException($"The back key doesn't lead out of {ProxyManager.GetProxy<ModuleStackProxy>()?.PeekModule()}. "
                    + $"The screen shows: {string.Join(" | ", Game.Texts)}");
            Back();
        }
    }

    public void Dispose()
    {
        inspector.Dispose();
        seen?.Dispose();
        host.Dispose();
    }

    internal IReadOnlyList<string> Walk()
    {
        if (Try("On the way there", () => Stop.Way(this)))
            Try("At the stop", LookAround);
        if (options.Picture != null)
            host.Shot(options.Picture);
        if (faults.Count == 0 && Stop.Plan.GoesHome && !isViewOnly)
        {
            if (options.WhileOpen is { } look)
                Try("While it was open", () => faults.AddRange(look(this)));
            Try("On the way home", Return);
        }

        var refusals = link.Refusals
            .Where(refusal => !expectedRefusals.Contains(refusal.Action))
            .Select(refusal => $"{refusal.Action} was refused with {refusal.Code}");
        return [.. Faults.Concat(refusals).Distinct()];
    }

    private void GoHome()
    {
        FTEProxy.enableFTE = Stop.Plan.Player != StartingState.New;
        // The event centre would open over the home screen. What the home screen itself shows of the events is asked for first.
        int asked = 0;
        Server.Trouble.Change("GameService.getEventCenterInfo", reply =>
        {
            if (++asked == 2)
                reply["EventItems"] = new JsonArray();
        }, times: 2);
        Start();
        host.WaitFor(() => !string.IsNullOrEmpty(ApplicationVO.uid));
        Server.Trouble.SignInAs = null;
        foreach (var change in preparations)
            Server.Players.Change(Uid, change);
        host.WaitForHome();
        host.Step(SettlingSeconds);
    }

    private void LookAround()
    {
        Game.Step(SettlingSeconds);
        inspector.CheckLooks();
    }

    private void WaitForTouch()
    {
        try
        {
            Game.WaitFor(() => TakesTouches);
        }
        catch (TimeoutException timeout)
        {
            throw new InvalidOperationException($"Touch stays locked. {timeout.Message}");
        }
    }

    private bool Try(string where, Action steps)
    {
        try
        {
            steps();
            return true;
        }
        catch (Exception fault)
        {
            faults.Add($"{where}: {(fault is TimeoutException or InvalidOperationException ? fault.Message : fault)}");
            return false;
        }
    }
}
