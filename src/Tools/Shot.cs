using System.Text.RegularExpressions;
using Host;
using LocalServer.Players;

namespace Tools;

/// <summary>./shot: a picture of a view file or of a module of the running game, without a window.</summary>
internal static partial class Shot
{
    private const string Usage = """
        ./shot NAME FILE.png [WIDTHxHEIGHT] [new|settled|rich]
        NAME: a view file, by its path below a Resources folder without extension ("Views/Gallery"), or the file itself;
              or a module ("module_home"), opened by a signed-in player, who is rich unless you say otherwise
        """;

    /// <summary>Long enough for what moves in to have arrived.</summary>
    private const float SettlingSeconds = 1f;

    private const string Module = "module_";

    public static int Run(string[] args)
    {
        if (args.Length is < 2 or > 4 || !TryReadSize(args.ElementAtOrDefault(2) ?? "1280x720", out int width, out int height)
            || !Enum.TryParse(args.ElementAtOrDefault(3) ?? nameof(StartingState.Rich), ignoreCase: true, out StartingState player))
        {
            Console.Error.WriteLine(Usage);
            return 2;
        }

        try
        {
            return args[0].StartsWith(Module, StringComparison.Ordinal)
                ? OfModule(args[0], args[1], width, height, player)
                : OfView(args[0], args[1], width, height);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine(exception.Message);
            return 1;
        }
    }

    private static int OfView(string name, string file, int width, int height)
    {
        using GameHost host = GameHost.ForViews(width, height);
        host.Show(PathOf(name));
        host.Step(SettlingSeconds);
        host.Shot(file);
        // The picture shows what works; the log has said what doesn't.
        return host.Errors.Count == 0 ? 0 : 1;
    }

    private static int OfModule(string module, string file, int width, int height, StartingState player)
    {
        using GameHost game = PlayedGame.AtHome(width, height, player);
        if (module != ApplicationFacade.MODULE_HOME)
            game.Open(module);
        game.Step(SettlingSeconds * 2);
        game.Shot(file);
        return game.Errors.Count == 0 ? 0 : 1;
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
