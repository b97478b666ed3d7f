using System.Runtime.InteropServices;
using Host;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Desktop;

/// <summary>The game in a window, from its start to its end.</summary>
internal sealed unsafe class GameProgram : IDisposable
{
    private const string FirstScene = "LoadingScene";

    /// <summary>How long the end waits for the server to hear what the player was at.</summary>
    private static readonly TimeSpan LongestFarewell = TimeSpan.FromSeconds(1);

    private readonly Options options;
    private readonly TrialGame? trial;
    private readonly PlayerFolder folder;
    private readonly IServerLink server;
    private readonly GameWindow window;
    private readonly PlayerInput input;
    private readonly PlayerCall call;
    private readonly DraggedWindow dragged;
    private readonly Speaker speaker;
    private readonly FrameTimes? times;
    private readonly ScreenTeller? teller;
    private readonly FramePace pace = new(() => Clock.Source.Seconds);
    private readonly List<PosixSignalRegistration> signals = [];
    private bool isPaused;
    private bool hasTakenLeave;
    private bool isFolderClosed;

    public GameProgram(Options options)
    {
        this.options = options;
        FreedMemory.GiveBack();
        trial = options.Moment == null ? null : new TrialGame(options.Moment);
        folder = PlayerFolder.Open(options, trial?.Folder ?? options.DataFolder);
        // Nobody sees the window of a script, which asks for a picture of the usual size.
        var left = options.Frames == null ? WindowPlace.Read() : null;
        // Both have enough to do while the window opens.
        var starting = Task.Run(() => Servers.Find(options));
        var furnishing = Task.Run(Furnishing.Install);
        window = new GameWindow(options.Size, left, options.OnCpu);
        input = new PlayerInput(window);
        call = new PlayerCall(window);
        speaker = new Speaker();
        times = options.TellsTimes ? new FrameTimes() : null;
        teller = options.TellsScreen ? new ScreenTeller(window) : null;
        TextInput.Clipboard = new SystemClipboard();
        Mixer.Device = speaker;
        Screen.SetShape(window.Size.Width, window.Size.Height);
        furnishing.GetAwaiter().GetResult();
        Furnishing.KeepPictures();
        Furnishing.KeepViews();
        server = starting.GetAwaiter().GetResult();
        Furnishing.Connect(server);
        FindPlayer();
        SetIcon();
        // Not earlier: behind the message that a start has failed with, the player can still drag the window.
        dragged = new DraggedWindow(GoOn);
        foreach (var signal in new[] { PosixSignal.SIGINT, PosixSignal.SIGTERM, PosixSignal.SIGHUP })
            signals.Add(PosixSignalRegistration.Create(signal, QuitPolitely));
        SignOut.Hear(window.Handle, TakeLeave);
        DisplayErrors.HearEnd(EndWithoutWindow);
    }

    public void Run()
    {
        Begin();
        pace.Restart();
        while (!World.IsQuitRequested && !(Clock.FrameCount >= options.Frames))
        {
            HearWindow();
            if (!isPaused && !World.IsQuitRequested)
                RunFrame();
        }

        if (options.Shot != null)
            window.Save(options.Shot);
        times?.Tell(window);
    }

    public void Dispose()
    {
        TakeLeave();
        signals.ForEach(static signal => signal.Dispose());
        speaker.Play(false);
        dragged.Dispose();
        window.Dispose();
        CloseFolder();
        // Last, for it waits for a sound server that doesn't answer.
        speaker.Dispose();
        SDL_Quit();
    }

    /// <summary>The display was taken away, perhaps while the window closed, or after that, under a message.</summary>
    private void EndWithoutWindow()
    {
        TakeLeave();
        CloseFolder();
    }

    private void CloseFolder()
    {
        if (isFolderClosed)
            return;
        isFolderClosed = true;
        server.Dispose();
        folder.Dispose();
        // Windows deletes no folder with an open file in it.
        KeptViews.Close();
        trial?.Dispose();
    }

    private void TakeLeave()
    {
        if (hasTakenLeave)
            return;
        hasTakenLeave = true;
        World.RequestQuit();
        World.Quit();
        // What the player was at goes to the server first.
        Web.Settle(LongestFarewell);
        SaveSettings();
    }

    /// <summary>The first thing that the server has to keep, perhaps on a disk that takes no more.</summary>
    private void FindPlayer()
    {
        try
        {
            if (trial != null)
                trial.Arrange((LocalLink)server);
            else
                (server as LocalLink)?.RecoverPlayer();
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            throw PlayerFolder.Complain(exception);
        }
    }

    private void Begin()
    {
        if (options.View == null)
        {
            StartLink.Word = options.Place;
            Scenes.LoadNow(FirstScene);
            return;
        }

        (server as LocalLink)?.ShareWorld();
        Views.ShowsSamples = true;
        try
        {
            ViewScene.ShowFile(options.View);
        }
        catch (FileNotFoundException exception)
        {
            throw new StartException(exception.Message);
        }
    }

    private static void QuitPolitely(PosixSignalContext signal)
    {
        signal.Cancel = true;
        // On Windows Ctrl+C reaches every program of the console, whose prompt doesn't wait for the game. It's meant for another one.
        if (OperatingSystem.IsWindows() && signal.Signal == PosixSignal.SIGINT)
            return;
        World.RequestQuit();
        // When its console closes, Windows ends a program as soon as this returns.
        if (OperatingSystem.IsWindows() && signal.Signal == PosixSignal.SIGHUP)
            Thread.Sleep(2 * LongestFarewell);
    }

    private void GoOn()
    {
        if (isPaused || World.IsQuitRequested || pace.Wait(World.IsHurried) > 0)
            return;
        FollowSize();
        RunFrame();
    }

    private void FollowSize()
    {
        Screen.Follow(window.Size.Width, window.Size.Height);
        Display.Mark();
    }

    private void RunFrame()
    {
        float seconds = pace.Begin(World.IsHurried);
        input.FollowTextField();
        window.FollowPlace();
        times?.Begin();
        World.Step(seconds);
        times?.EndStep();
        teller?.Look();
        if (Display.NeedsDrawing && pace.TakesPicture(World.IsHurried) && window.Draw())
            times?.EndDrawing();

        World.EndFrame();
    }

    /// <summary>Hears what happens in the window until the next frame is due.</summary>
    private void HearWindow()
    {
        // A signal doesn't wake the program, so a pause looks up now and then.
        const int pausedWait = 200;

        SDL_Event happened;
        while (SDL_PollEvent(&happened))
            Hear(happened);
        if (!window.IsInFront)
            call.Step();
        while (Wait() is > 0 and int milliseconds && !World.IsQuitRequested)
        {
            if (SDL_WaitEventTimeout(&happened, milliseconds))
                Hear(happened);
            if (isPaused)
                call.Step();
        }

        int Wait() => isPaused ? pausedWait : (int)Math.Round(pace.Wait(World.IsHurried) * 1000);
    }

    private void Hear(in SDL_Event happened)
    {
        switch (happened.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT:
                World.RequestQuit();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED:
            // Wayland never says that a window was minimized, only that nobody can see it. On macOS it may only lie behind others.
            case SDL_EventType.SDL_EVENT_WINDOW_OCCLUDED when OperatingSystem.IsLinux():
                Pause(true);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_RESTORED or SDL_EventType.SDL_EVENT_WINDOW_MAXIMIZED:
                Pause(false);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                input.LetGo();
                World.TurnAway();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
                World.ComeBack();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
                FollowSize();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED:
                Pause(window.IsMinimized);
                Display.Mark();
                break;
            default:
                input.Hear(happened);
                break;
        }
    }

    private void Pause(bool paused)
    {
        if (isPaused == paused)
            return;
        isPaused = paused;
        World.Pause(paused);
        speaker.Play(!paused);
        if (paused)
            SaveSettings();
        else
            pace.Restart();
    }

    private void SaveSettings()
    {
        if (options.Frames == null)
            window.Place.Keep();
        Preferences.Save();
    }

    private void SetIcon()
    {
        const int size = 64;

        using var icon = Pictures.Source?.Draw("icon_program", size, size);
        if (icon != null)
            window.SetIcon(icon);
    }
}
