using System.Diagnostics;
using System.Globalization;
using LocalServer;
using SkiaSharp;

namespace Headless;

/// <summary>
/// The game without a window. Time passes only in <see cref="Step"/>, so a run is as quick as the machine and always the
/// same. The engine's world lives as long as the process: one host at a time, each begins with everything put back.
/// </summary>
public sealed partial class GameHost : IDisposable
{
    private const string FirstScene = "LoadingScene";

    // The server answers on other threads, and a busy machine must not look like a slow line.
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(20);

    private static readonly Lazy<string> ViewFolder = new(MakeViewFolder);
    private static bool isUsed;
    private readonly HostOptions options;
    private readonly ITimeSource timeBefore = Clock.Source;
    private readonly string folderBefore = DataFolder.Path;
    private readonly IWebTransport transportBefore = Web.Transport;
    private readonly Func<Uri, bool> openerBefore = Browser.Opener;
    private readonly CultureInfo? cultureBefore = CultureInfo.DefaultThreadCurrentCulture;
    private readonly CultureInfo? languageBefore = CultureInfo.DefaultThreadCurrentUICulture;
    private readonly DirectoryInfo? ownFolder;
    private readonly List<string> errors = [];
    private readonly List<string> reminders = [];

    public GameHost(HostOptions? options = null)
    {
        this.options = options ??= new HostOptions();
        World.Reset();
        bool isFirst = !isUsed;
        if (!isFirst)
            ProcessState.Reset();
        isUsed = true;
        Log.Written += Hear;
        Dice.Seed(options.Seed);
        // The game begins in the language of the machine, and writes dates as it does.
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.DefaultThreadCurrentUICulture = CultureInfo.InvariantCulture;
        Time = options.Time ?? new HandTime(options.Start, options.Zone);
        Clock.Source = Time;
        if (options.DataFolder == null)
            ownFolder = Directory.CreateTempSubdirectory("valmoor-run-");
        DataFolder.Path = options.DataFolder ?? ownFolder!.FullName;
        Mixer.Device = new SilentDevice();
        Reminders.Shower = reminders.Add;
        Browser.Opener = _ => true;
        Screen.SetShape(options.Width, options.Height);
        Furnishing.Install();
        if (!isFirst)
            KeepViews();
        if (options.Server != null)
            Furnishing.Connect(options.Server);
    }

    /// <summary>A host for looking at views: they get the game's data, texts and art, and samples of what code would fill in.</summary>
    public static GameHost ForViews(int width, int height)
    {
        var link = new LocalLink(new GameServer(new ServerOptions()));
        var host = new GameHost(new HostOptions { Width = width, Height = height, Server = link });
        link.ShareWorld();
        Views.ShowsSamples = true;
        return host;
    }

    /// <summary>A frame has passed.</summary>
    public event Action? Stepped;

    /// <summary>The one clock of client and server.</summary>
    public HandTime Time { get; }

    /// <summary>How long the last frame's logic took, by the real clock and without the server.</summary>
    public TimeSpan FrameTime { get; private set; }

    /// <summary>What the player was told outside the game.</summary>
    public IReadOnlyList<string> ShownReminders => reminders;

    /// <summary>What the engine logged as errors since the start.</summary>
    public IReadOnlyList<string> Errors => errors;

    /// <summary>Begins the game as the program does, with its loading screen.</summary>
    /// <param name="isPrivacyAgreed">The player has been here some other day, as a guest, and has rated the game.</param>
    public void StartGame(bool isPrivacyAgreed = false)
    {
        if (isPrivacyAgreed)
        {
            Preferences.SetInt(PlayerSettingsProxy.IS_AGREE_PRIVACY, 1);
            AppRatingMediator.FreezeTime = uint.MaxValue;
        }

        if (Preferences.GetInt(PlayerSettingsProxy.IS_AGREE_PRIVACY) == 1)
            options.Server?.RememberGuest();
        Scenes.LoadNow(FirstScene);
    }

    /// <summary>Waits until the boot is over and the home screen has got what it shows.</summary>
    public void WaitForHome()
    {
        WaitFor(() => ProxyManager.GetProxy<HomeProxy>()?.loadInfoVO != null);
        // The events are asked for a few frames after the home screen has come.
        int quietFrames = 0;
        WaitFor(() => (quietFrames = Pointer.AwaitsAnswer ? 0 : quietFrames + 1) > 3);
    }

    /// <summary>Opens a screen as the game's buttons do, by the name of its module.</summary>
    public void Open(string module)
    {
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.SIDE_BAR_CLICK, module);
        Step();
    }

    /// <summary>Puts a view file on a screen of its own.</summary>
    public ViewObject Show(string path) => ViewScene.ShowFile(path);

    /// <summary>Lets time pass, in whole frames, at least one.</summary>
    public void Step(float seconds = 0)
    {
        for (float left = seconds; left >= 0; left -= Clock.NominalFrame)
        {
            Time.Pass(Clock.NominalFrame);
            Rest();
            long begun = Stopwatch.GetTimestamp();
            World.Step(Clock.NominalFrame);
            World.EndFrame();
            FrameTime = Stopwatch.GetElapsedTime(begun);
            // Whoever looks at the server or the clock between two steps finds it at rest.
            Rest();
            Stepped?.Invoke();
        }
    }

    /// <summary>Waits until the server has answered what the client has asked. The answers show with the next step.</summary>
    public void Rest()
    {
        Web.Settle(Patience, HeldBack);
        SpinWait.SpinUntil(() => options.Server?.IsChatAtRest != false, Patience);
    }

    /// <summary>Steps until a condition holds; throws when it doesn't within some seconds of game time.</summary>
    public void WaitFor(Func<bool> condition, float seconds = 20)
    {
        for (float left = seconds; !condition(); left -= Clock.NominalFrame)
        {
            if (left <= 0)
                throw new TimeoutException($"Nothing happened within {seconds} s. The screen shows: {string.Join(" | ", Texts)}");
            Step();
        }
    }

    /// <summary>Waits until the player can read a text.</summary>
    public void WaitFor(string text, float seconds = 20) => WaitFor(() => FindText(text) != null, seconds);

    /// <summary>Writes a picture of the screen; by default at the size of the window.</summary>
    public void Shot(string file, int width = 0, int height = 0)
    {
        using var image = Picture(width, height);
        WritePng(image, file);
    }

    public SKImage Picture(int width = 0, int height = 0)
    {
        var info = new SKImageInfo(width > 0 ? width : options.Width, height > 0 ? height : options.Height);
        using var surface = SKSurface.Create(info);
        // Pictures that came in late are drawn roughly at first.
        for (int i = 0; i == 0 || (Display.NeedsDrawing && i < 5); i++)
            Display.Draw(surface.Canvas, info.Width, info.Height);
        return surface.Snapshot();
    }

    /// <summary>Lets time pass as before a window, and gives some of the pictures that it shows.</summary>
    public IEnumerable<SKImage> Film(float seconds, int pictures)
    {
        var info = new SKImageInfo(options.Width, options.Height, SKImageInfo.PlatformColorType, SKAlphaType.Premul);
        using var window = SKSurface.Create(info);
        int frames = (int)(seconds / Clock.NominalFrame);
        for (int frame = 0, taken = 0; taken < pictures; frame++)
        {
            if (frame == 0 || Display.NeedsDrawing)
            {
                SpinWait.SpinUntil(() => Display.Prepare(window.Canvas, info.Width, info.Height));
                Display.Draw(window.Canvas, info.Width, info.Height);
            }

            if (frame * pictures >= taken * frames)
            {
                taken++;
                yield return window.Snapshot();
            }

            Step();
        }
    }

    public static void WritePng(SKImage image, string file)
    {
        using var png = image.Encode(SKEncodedImageFormat.Png, 100);
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        using var stream = File.Create(file);
        png.SaveTo(stream);
    }

    /// <summary>Lets frames pass, draws those that a window would draw, and tells how many these were.</summary>
    public int CountDrawings(int frames)
    {
        int drawn = 0;
        for (int i = 0; i < frames; i++)
        {
            Step();
            if (!Display.NeedsDrawing)
                continue;
            Picture().Dispose();
            drawn++;
        }

        return drawn;
    }

    public void Dispose()
    {
        World.Quit();
        World.Reset();
        Log.Written -= Hear;
        Views.ShowsSamples = false;
        options.Server?.Dispose();
        // It may still be looking at its folder.
        SpinWait.SpinUntil(() => DownloadCache.IsReady);
        // A download that was under way may still write a file there.
        SpinWait.SpinUntil(IsOwnFolderGone, TimeSpan.FromSeconds(5));
        DataFolder.Path = folderBefore;
        Web.Transport = transportBefore;
        Browser.Opener = openerBefore;
        Browser.FailureListener = null;
        DiskTrouble.Listener = null;
        Reminders.Shower = null;
        Screen.SetShape(Screen.UsualWidth, Screen.Height);
        Connections.Open = Connections.OpenSocket;
        Clock.Source = timeBefore;
        CultureInfo.DefaultThreadCurrentCulture = cultureBefore;
        CultureInfo.DefaultThreadCurrentUICulture = languageBefore;
    }

    private bool IsOwnFolderGone()
    {
        try
        {
            ownFolder?.Delete(true);
            return true;
        }
        catch (IOException)
        {
            return false;
        }
    }

    private int HeldBack() => options.Server?.HeldBack ?? 0;

    private void Hear(LogLevel level, string message)
    {
        if (level == LogLevel.Error)
            errors.Add(message);
    }

    /// <summary>A process with many hosts reads its views once, as a player's next start finds those of the one before.</summary>
    private static void KeepViews()
    {
        string own = DataFolder.Path;
        DataFolder.Path = ViewFolder.Value;
        Furnishing.KeepViews();
        DataFolder.Path = own;
    }

    private static string MakeViewFolder()
    {
        var folder = Directory.CreateTempSubdirectory("valmoor-views-");
        AppDomain.CurrentDomain.ProcessExit += (_, _) =>
        {
            KeptViews.Close();
            folder.Delete(true);
        };
        return folder.FullName;
    }
}
