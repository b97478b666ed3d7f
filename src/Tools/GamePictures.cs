using System.Globalization;
using System.IO.Enumeration;
using Artwork.Pictures;
using Engine.Content;
using LocalServer.Content;
using LocalServer.World;
using SkiaSharp;

namespace Tools;

/// <summary>
/// The pictures of the game and of its server. ./sheet --since compiles this file with an earlier commit's code too, so it does
/// without all that is new.
/// </summary>
internal sealed class GamePictures
{
    private static readonly string[] cardFolders = ["Cards/126_126/", "Cards/195_293/", "Cards/360_540/", "Cards/784_164/"];

    private readonly string[] names;

    public GamePictures()
    {
        var world = LocalServer.World.World.Load();
        Maker = new PictureMaker([.. Resources.Folders, .. DataFiles.Folders], Console.Error.WriteLine);
        WorldLooks.AddTo(Maker, world);
        var cards = cardFolders.SelectMany(folder => world.CardLooks.Select(card => folder + card.Id.ToString(CultureInfo.InvariantCulture)));
        names = [.. Maker.Names, .. cards, .. world.PictureLooks.Select(look => look.Name)];
    }

    public PictureMaker Maker { get; }

    public string[] Find(string[] wanted) => [.. Matching(wanted, names)];

    public static IEnumerable<string> Matching(string[] wanted, string[] known) => wanted
        .SelectMany(pattern => pattern.Contains('*') ? known.Where(name => FileSystemName.MatchesSimpleExpression(pattern, name)) : [pattern])
        .Distinct();

    /// <summary>Paints each picture into a file of its name, unless there is one.</summary>
    public void Save(string folder, string[] wanted) => Find(wanted).AsParallel().ForAll(name =>
    {
        string file = Path.Combine(folder, name + ".png");
        if (File.Exists(file) || Maker.Make(name) is not { } picture)
            return;
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        using (picture)
        using (var pixels = picture.PeekPixels())
        using (var data = pixels.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, 1))!)
            File.WriteAllBytes(file, data.ToArray());
    });
}
