using System.Globalization;
using System.Text.RegularExpressions;
using LocalServer.Players;
using LocalServer.World;
using Tour;

namespace Tools;

/// <summary>./shot: a picture of a stop of the tour, a view file or a module of the running game, without a window.</summary>
internal static partial class Shot
{
    private const string Usage = """
        ./shot NAME FILE.png [WIDTHxHEIGHT] [de] [new|settled|rich]
        NAME: a stop of the tour ("catalog.groups");
              or a view file, by its path below a Resources folder without extension ("Views/Gallery"), or the file itself;
              or a module ("module_home"), opened by a signed-in player, who is rich unless you say otherwise
        ./shot --all FOLDER [WIDTHxHEIGHT] [de] [WORD ...]
              all stops, or those with one of these words in their names, and contact sheets of them
        ./shot --list
        """;

    /// <summary>Long enough for what moves in to have arrived.</summary>
    private const float SettlingSeconds = 1f;

    private const string Module = "module_";

    public static int Run(string[] args)
    {
        if (args is ["--list"])
        {
            Console.WriteLine(string.Join('\n', Stop.All.Select(stop => stop.Name)));
            return 0;
        }

        List<string> words = [.. args.Skip(2)];
        var options = TakeOptions(words);
        var player = StartingState.Rich;
        if (args.Length < 2 || (args[0] != "--all" && !words.TrueForAll(word => Enum.TryParse(word, ignoreCase: true, out player))))
        {
            Console.Error.WriteLine(Usage);
            return 2;
        }

        try
        {
            bool isRight = args[0] == "--all" ? TourShots.TakeAll(args[1], options, words) : Take(
                args[0], options with { Picture = args[1] }, player);
            return isRight ? 0 : 1;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine(exception.Message);
            return 1;
        }
    }

    private static bool Take(string name, TourOptions options, StartingState player)
    {
        if (Stop.Find(name) is { } stop)
            return TourShots.Take(stop, options);
        if (!name.StartsWith(Module, StringComparison.Ordinal))
            return OfView(name, options);
        var plan = new StopAttribute(name) { Player = player, GoesHome = false };
        return TourShots.Take(new Stop(plan, typeof(Shot), visit => OpenModule(visit.Game, name)), options);
    }

    private static bool OfView(string name, TourOptions options)
    {
        using var host = GameHost.ForViews(options.Width, options.Height);
        host.Show(PathOf(name));
        host.Step(SettlingSeconds);
        host.Shot(options.Picture!);
        // The picture shows what works; the log has said what doesn't.
        return host.Errors.Count == 0;
    }

    private static void OpenModule(GameHost game, string module)
    {
        if (module == ApplicationFacade.MODULE_HOME)
            return;
        game.Open(module);
        game.Step(SettlingSeconds);
        if (ProxyManager.GetProxy<ModuleStackProxy>()!.PeekModule() == ApplicationFacade.MODULE_HOME)
            throw new InvalidOperationException("No screen opened");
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

    /// <summary>Takes size and language out of the words.</summary>
    private static TourOptions TakeOptions(List<string> words)
    {
        var options = new TourOptions();
        foreach (string word in words.ToArray())
        {
            if (Size().Match(word) is { Success: true } size)
                options = options with { Width = Number(size.Groups[1]), Height = Number(size.Groups[2]) };
            else if (TextBook.Languages.Contains(word))
                options = options with { Language = word };
            else
                continue;
            words.Remove(word);
        }

        return options;

        static int Number(Group digits) => int.Parse(digits.Value, CultureInfo.InvariantCulture);
    }

    [GeneratedRegex(@"^(\d{2,4})x(\d{2,4})$")]
    private static partial Regex Size();
}
