using System.Diagnostics;
using Desktop;
using Host;
using LocalServer.Players;
using SkiaSharp;
using Tour;

namespace Tools.Bench;

/// <summary>
/// A rich player who looks at the main screen of every subsystem, drawn as a window draws them. It tells how long the frames took in
/// which each screen opened.
/// </summary>
internal sealed class Browsing : IDisposable
{
    private readonly Visit visit;
    private readonly SKSurface surface =
        SKSurface.Create(new SKImageInfo(Screen.Width, Screen.Height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
    private readonly GameWindow? window;
    private readonly Speaker? speaker;
    private readonly int drawnEvery;
    private int frames;
    private TimeSpan slowest;

    /// <param name="folder">The client's, with pictures from an earlier run.</param>
    /// <param name="drawnEvery">1 draws every frame; more saves time where only what it leaves behind counts.</param>
    /// <param name="hasWindow">Draws in a window, and plays the sounds, as the game's own program does.</param>
    public Browsing(string folder, int drawnEvery, bool hasWindow)
    {
        this.drawnEvery = drawnEvery;
        window = hasWindow ? new GameWindow(null, null, onCpu: false) : null;
        visit = Visit.Begin(new TourOptions { DataFolder = folder });
        Furnishing.KeepPictures();
        Furnishing.KeepViews();
        speaker = hasWindow ? new Speaker() : null;
        if (speaker != null)
            Mixer.Device = speaker;

        visit.Wait(0);
        visit.Game.Stepped += Draw;
        // Otherwise the first screen would answer for the home screen's first picture, which has a figure of its own.
        visit.Wait(1);
    }

    /// <summary>The stops of each class that a player just walks to. The first one shows its main screen.</summary>
    public static IReadOnlyList<IGrouping<Type, Stop>> MainScreens { get; } =
    [
        .. Stop.All
            .Where(stop => stop.Plan is { Player: StartingState.Rich, Moment: null, GoesHome: true })
            .GroupBy(stop => stop.Owner),
    ];

    public GameHost Game => visit.Game;

    /// <summary>Walks to the first of these stops that the running game has, and tells the slowest frame; null when there is no way now.</summary>
    public (Stop Stop, TimeSpan Slowest)? Look(IEnumerable<Stop> stops)
    {
        foreach (var stop in stops)
        {
            slowest = default;
            try
            {
                visit.GoTo(stop);
                var opening = slowest;
                visit.Return();
                return (stop, opening);
            }
            catch (NotSupportedException)
            {
                // A view alone, or another start of the game.
            }
            catch (Exception exception) when (exception is InvalidOperationException or TimeoutException)
            {
                Console.Error.WriteLine($"{stop.Name} is left out: {exception.Message}");
                Restart();
                return null;
            }
        }

        return null;
    }

    /// <summary>Begins the game anew, as after a change of the language.</summary>
    public void Restart()
    {
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.RESTART_GAME);
        Game.Step(1);
        Game.WaitForHome();
        Game.Step(1);
    }

    public void Dispose()
    {
        visit.Dispose();
        speaker?.Dispose();
        window?.Dispose();
        surface.Dispose();
    }

    private bool DrawWithoutWindow()
    {
        if (!Display.Prepare(surface.Canvas, Screen.Width, Screen.Height))
            return false;
        Display.Draw(surface.Canvas, Screen.Width, Screen.Height);
        return true;
    }

    private void Draw()
    {
        long begun = Stopwatch.GetTimestamp();
        bool isDue = frames++ % drawnEvery == 0 && Display.NeedsDrawing;
        bool isReady = isDue && (window?.Draw() ?? DrawWithoutWindow());
        var frame = Game.FrameTime + Stopwatch.GetElapsedTime(begun);
        if (frame > slowest)
            slowest = frame;
        // The threads that paint new pictures have as long for it as with a window.
        if (isDue && !isReady && frame.TotalSeconds < Clock.NominalFrame)
            Thread.Sleep(TimeSpan.FromSeconds(Clock.NominalFrame) - frame);
    }
}
