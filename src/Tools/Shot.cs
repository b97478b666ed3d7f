using System.Text.RegularExpressions;
using Host;
using LocalServer;
using LocalServer.World;

namespace Tools;

/// <summary>./shot: a picture of a view file, without a window.</summary>
internal static partial class Shot
{
    private const string Usage = """
        ./shot NAME FILE.png [WIDTHxHEIGHT]
        NAME: a view file, by its path below a Resources folder without extension ("Views/Gallery"), or the file itself
        """;

    /// <summary>Long enough for what moves in to have arrived.</summary>
    private const float SettlingSeconds = 1f;

    public static int Run(string[] args)
    {
        if (args.Length is < 2 or > 3 || !TryReadSize(args.ElementAtOrDefault(2) ?? "1280x720", out int width, out int height))
        {
            Console.Error.WriteLine(Usage);
            return 2;
        }

        var link = new LocalLink(new GameServer(new ServerOptions()));
        using var host = new GameHost(new HostOptions { Width = width, Height = height, Server = link });
        link.ShareWorld();
        Views.ShowsSamples = true;
        Views.TextSource = new TextBook(TextBook.English).Find;
        string path = PathOf(args[0]);
        if (!Resources.Has(path))
        {
            Console.Error.WriteLine($"There is no view file \"{path}\"");
            return 1;
        }

        host.Show(path);
        host.Step(SettlingSeconds);
        host.Shot(args[1]);
        // The picture shows what works; the log has said what doesn't.
        return host.Errors.Count == 0 ? 0 : 1;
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
