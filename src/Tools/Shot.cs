using System.Text.RegularExpressions;
using Host;
using LocalServer;
using LocalServer.Players;

namespace Tools;

/// <summary>./shot: a picture of a view file, without a window.</summary>
internal static partial class Shot
{
    private const string Usage = """
        ./shot NAME FILE.png [WIDTHxHEIGHT]
        NAME: a view file, by its path below a Resources folder without extension ("Views/Gallery"), or the file itself;
              or a module of the running game ("module_inbox"), as a player with some history sees it
        """;

    private const string ModuleStart = "module_";

    /// <summary>Long enough for what moves in to have arrived.</summary>
    private const float SettlingSeconds = 1f;

    public static int Run(string[] args)
    {
        if (args.Length is < 2 or > 3 || !TryReadSize(args.ElementAtOrDefault(2) ?? "1280x720", out int width, out int height))
        {
            Console.Error.WriteLine(Usage);
            return 2;
        }

        using GameHost? host = args[0].StartsWith(ModuleStart, StringComparison.Ordinal)
            ? OpenModule(args[0], width, height)
            : ShowView(args[0], width, height);
        if (host == null)
        {
            Console.Error.WriteLine($"There is no view file \"{args[0]}\"");
            return 1;
        }

        host.Step(SettlingSeconds);
        host.Shot(args[1]);
        // The picture shows what works; the log has said what doesn't.
        return host.Errors.Count == 0 ? 0 : 1;
    }

    private static GameHost? ShowView(string name, int width, int height)
    {
        GameHost host = GameHost.ForViews(width, height);
        string path = PathOf(name);
        if (!Resources.Has(path))
        {
            host.Dispose();
            return null;
        }

        host.Show(path);
        return host;
    }

    private static GameHost OpenModule(string module, int width, int height)
    {
        var options = new HostOptions { Width = width, Height = height };
        var time = new HandTime(options.Start, options.Zone);
        var server = new GameServer(new ServerOptions { Clock = time.Provider, Seed = 1 });
        server.Trouble.SignInAs = StartingState.Settled;
        var host = new GameHost(options with { Time = time, Server = new LocalLink(server) });
        host.StartGame(isPrivacyAgreed: true);
        host.WaitForHome();
        host.Open(module);
        return host;
    }

    private static string PathOf(string name)
    {
        if (!File.Exists(name))
            return name;
        string file = Path.ChangeExtension(Path.GetFullPath(name), null).Replace('\\', '/');
        const string folder = "/Resources/";
        int start = file.LastIndexOf(folder, StringComparison.Ordinal);
        if (start >= 0)
            return file[(start + folder.Length)..];
        Resources.AddFolder(Path.GetDirectoryName(file)!);
        return Path.GetFileName(file);
    }

    private static bool TryReadSize(string text, out int width, out int height)
    {
        Match match = Size().Match(text);
        width = height = 0;
        return match.Success && int.TryParse(match.Groups[1].Value, out width) && int.TryParse(match.Groups[2].Value, out height);
    }

    [GeneratedRegex(@"^(\d{2,4})x(\d{2,4})$")]
    private static partial Regex Size();
}
