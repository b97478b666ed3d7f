using SkiaSharp;

namespace Desktop.Tests;

public sealed class WindowTests
{
    private const int Width = 1280;
    private const int Height = 720;

    [Theory]
    [InlineData("GPU", "--gpu")]
    [InlineData("CPU")]
    public void TheWindowShowsWhatTheGameDraws(string drawer, params string[] options)
    {
        // Some things in the gallery move, and each way of drawing rounds in its own way.
        const double mostDifference = 4;

        using var expected = DrawWithoutWindow("Views/Gallery");
        using var screen = new VirtualScreen(Width, Height);
        using var program = new RunningProgram(screen, ["--view", "Views/Gallery", "--times", .. options]);
        program.WaitFor(() => Difference(expected, screen) < mostDifference);
        Assert.Contains($"{Width}x{Height} on the {drawer}", program.Quit());
    }

    [Fact]
    public void TheGameStarts()
    {
        const int coloursOfAPainting = 1000;

        using var screen = new VirtualScreen(Width, Height);
        using var program = new RunningProgram(screen);
        program.WaitFor(() =>
        {
            using var seen = screen.Look();
            return seen.Pixels.Distinct().Count() > coloursOfAPainting;
        });
        program.Quit();
    }

    [Theory]
    [InlineData("")]
    [InlineData("300 200 1800 900 0 0")]
    [InlineData("0 0 1278 695 0 0")]
    public void TheWindowCanBeClosedByItsTitleBar(string leftAt)
    {
        var data = Directory.CreateTempSubdirectory("valmoor-data-");
        File.WriteAllText(Path.Combine(data.FullName, "preferences.json"), $$"""{"window":"{{leftAt}}"}""");
        using var screen = new VirtualScreen(Width, Height, hasWindowManager: true);
        using var program = new RunningProgram(screen, "--view", "Views/Gallery", "--tell", "--data", data.FullName);
        program.WaitFor(() => program.LastWords != "");
        program.Click(Width - 11, 10);
        program.End();
        data.Delete(true);
    }

    [Fact]
    public void AGameWhoseDisplayIsTakenAwayEndsInOrder()
    {
        var data = Directory.CreateTempSubdirectory("valmoor-data-");
        using var screen = new VirtualScreen(Width, Height);
        using var program = new RunningProgram(screen, "--view", "Views/Gallery", "--tell", "--data", data.FullName);
        program.WaitFor(() => program.LastWords != "");
        screen.TakeAway();
        program.End(exitCode: 1);
        Assert.Contains("window", File.ReadAllText(Path.Combine(data.FullName, "preferences.json")));
        // The server's journal goes with its end.
        Assert.Empty(data.GetFiles("*-wal", SearchOption.AllDirectories));
        data.Delete(true);
    }

    /// <summary>The window manager holds it back for a moment, to see whether the window has to come to the front.</summary>
    [Fact]
    public void AQuickClickCountsOnce()
    {
        using var screen = new VirtualScreen(Width, Height, hasWindowManager: true);
        using var program = new RunningProgram(screen, "--view", "Gallery/Numbers", "--tell");
        bool Shows(int number) => program.LastWords.Contains($"""
            "-","{number}","+"
            """);
        program.WaitFor(() => Shows(1));
        program.Tap(722, 482);
        program.WaitFor(() => !Shows(1));
        Assert.True(Shows(2), program.LastWords);
        program.Quit();
    }

    private static SKBitmap DrawWithoutWindow(string view)
    {
        string file = Path.GetTempFileName();
        using var host = GameHost.ForViews(Width, Height);
        host.Show(view);
        host.Step(1);
        host.Shot(file);
        var picture = SKBitmap.Decode(file);
        File.Delete(file);
        return picture;
    }

    /// <summary>By how much of 255 the colours differ on average.</summary>
    private static double Difference(SKBitmap expected, VirtualScreen screen)
    {
        using var seen = screen.Look();
        return expected.Pixels.Zip(
            seen.Pixels, static (a, b) => (Math.Abs(a.Red - b.Red) + Math.Abs(a.Green - b.Green) + Math.Abs(a.Blue - b.Blue)) / 3d).Average();
    }
}
