using Host;
using LocalServer;
using SkiaSharp;

namespace Tools.Bench;

/// <summary>The game from its start to the home screen's data, by real time and with a picture 30 times a second.</summary>
internal static class BootRun
{
    public const string Verb = "boot";
    public const string Home = "home";

    private const double LongestSeconds = 60;

    /// <param name="words">The folder with what the game has kept from its last run.</param>
    public static int Run(string[] words)
    {
        DataFolder.Path = Path.Combine(words[0], "client");
        using var link = new LocalLink(new GameServer(new ServerOptions { DataFolder = Path.Combine(words[0], "server"), Log = _ => { } }));
        Furnishing.Install();
        Web.Transport = link.Transport;
        Connections.Open = link.OpenChat;
        link.Introduce();
        Preferences.SetInt(PlayerSettingsProxy.IS_AGREE_PRIVACY, 1);
        link.RememberGuest();
        Scenes.LoadNow("LoadingScene");
        if (!Play())
            return 1;
        Console.WriteLine(Home);
        World.Quit();
        return 0;
    }

    private static bool Play()
    {
        using SKSurface surface = SKSurface.Create(new SKImageInfo(Screen.Width, Screen.Height));
        double last = Clock.Source.Seconds, drawn = 0;
        while (last < LongestSeconds)
        {
            double now = Clock.Source.Seconds;
            World.Step((float)(now - last));
            last = now;
            if (now - drawn >= Clock.NominalFrame)
            {
                drawn = now;
                Display.Draw(surface.Canvas, Screen.Width, Screen.Height);
            }

            World.EndFrame();
            if (ApplicationFacade.Instance.RetrieveProxy(HomeProxy.NAME) is HomeProxy { loadInfoVO: not null })
                return true;
            if (!World.IsHurried)
                Thread.Sleep(TimeSpan.FromSeconds(Clock.NominalFrame));
        }

        return false;
    }
}
