using System.Diagnostics;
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
    private readonly SKSurface surface = SKSurface.Create(new SKImageInfo(Screen.Width, Screen.Height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
    private readonly int drawnEvery;
    private int frames;
    private TimeSpan slowest;

    /// <param name="folder">The client's, with pictures from an earlier run.</param>
    /// <param name="drawnEvery">1 draws every frame; more saves time where only what it leaves behind counts.</param>
    public Browsing(string folder, int drawnEvery)
    {
        this.drawnEvery = drawnEvery;
        visit = Visit.Begin(new TourOptions { DataFolder = folder });
        Furnishing.KeepPictures();
        Furnishing.KeepViews();
        visit.Wait(0);
        visit.Game.Stepped += Draw;
    }

    /// <summary>The first stop of each class of stops that a player just walks to.</summary>
    public static IEnumerable<Stop> MainScreens { get; } =
    [
        .. Stop.All
            .Where(stop => stop.Plan is { Player: StartingState.Rich, Moment: null, GoesHome: true })
            .GroupBy(stop => stop.Owner)
            .Select(stops => stops.First()),
    ];

    public GameHost Game => visit.Game;

    /// <summary>The slowest frame on the way to a stop; none when it can't be reached in this game.</summary>
    public TimeSpan? Look(Stop stop)
    {
        slowest = default;
        try
        {
            visit.GoTo(stop);
            TimeSpan opening = slowest;
            visit.Return();
            return opening;
        }
        catch (Exception exception) when (exception is InvalidOperationException or TimeoutException)
        {
            Console.Error.WriteLine($"{stop.Name} is left out: {exception.Message}");
            Restart();
            return null;
        }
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
        surface.Dispose();
    }

    private void Draw()
    {
        long begun = Stopwatch.GetTimestamp();
        if (frames++ % drawnEvery == 0 && Display.NeedsDrawing && Display.Prepare(surface.Canvas, Screen.Width, Screen.Height))
            Display.Draw(surface.Canvas, Screen.Width, Screen.Height);
        TimeSpan frame = Game.FrameTime + Stopwatch.GetElapsedTime(begun);
        if (frame > slowest)
            slowest = frame;
    }
}
