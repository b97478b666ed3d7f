using System.Globalization;
using Host;
using LocalServer;
using LocalServer.Players;
using SkiaSharp;

namespace Tools.Bench;

/// <summary>
/// The game from its start to the open home screen, by real time and with a picture 30 times a second. Says when the screen
/// has its data, and then how many milliseconds the slowest frame of its opening took.
/// </summary>
internal static class BootRun
{
    public const string Verb = "boot";
    public const string Home = "home";

    private const double LongestSeconds = 60;

    // Until what moves in has arrived.
    private const double OpeningSeconds = 1.5;

    /// <param name="words">The folder with what the game has kept from its last run.</param>
    public static int Run(string[] words)
    {
        DataFolder.Path = Path.Combine(words[0], "client");
        // Beside the rest, as in the real program.
        var starting = Task.Run(() => new GameServer(new ServerOptions { DataFolder = Path.Combine(words[0], "server"), Log = _ => { } }));
        Furnishing.Install();
        Furnishing.KeepPictures();
        Furnishing.KeepViews();
        var server = starting.GetAwaiter().GetResult();
        // New players get to the tutorial first. Those who return are left as they are: making a player anew takes longer than all other answers.
        if (!Preferences.Has(PlayerSettingsProxy.NAID))
            server.Trouble.SignInAs = StartingState.Settled;
        using var link = new LocalLink(server);
        Furnishing.Connect(link);
        Preferences.SetInt(PlayerSettingsProxy.IS_AGREE_PRIVACY, 1);
        link.RememberGuest();
        Scenes.LoadNow("LoadingScene");
        if (Play() is not { } slowest)
            return 1;
        Console.WriteLine(slowest.ToString(CultureInfo.InvariantCulture));
        World.Quit();
        return 0;
    }

    private static double? Play()
    {
        using var surface = SKSurface.Create(new SKImageInfo(Screen.Width, Screen.Height));
        double last = Clock.Source.Seconds, drawn = 0, home = double.MaxValue, slowest = 0;
        while (last < LongestSeconds)
        {
            double now = Clock.Source.Seconds;
            World.Step((float)(now - last));
            last = now;
            if (now - drawn >= Clock.NominalFrame)
            {
                drawn = now;
                if (Display.Prepare(surface.Canvas, Screen.Width, Screen.Height))
                    Display.Draw(surface.Canvas, Screen.Width, Screen.Height);
            }

            // While the game loads, frames may take as long as they need.
            if (!World.IsHurried)
                slowest = Math.Max(slowest, (Clock.Source.Seconds - now) * 1000);

            World.EndFrame();
            if (home > now && ApplicationFacade.Instance.RetrieveProxy(HomeProxy.NAME) is HomeProxy { loadInfoVO: not null })
            {
                home = now;
                Console.WriteLine(Home);
            }

            if (now > home + OpeningSeconds)
                return slowest;
            if (!World.IsHurried)
                Thread.Sleep(TimeSpan.FromSeconds(Clock.NominalFrame));
        }

        return null;
    }
}
