using System.Globalization;
using System.IO.Enumeration;
using Artwork.Pictures;
using Engine.Content;
using LocalServer.Cards;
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
    private const string LargeCards = "Cards/360_540/";

    private static readonly string[] CardFolders = ["Cards/126_126/", "Cards/195_293/", LargeCards, "Cards/784_164/"];
    private static readonly string[] FigureNames = ["boss_", "hero_"];

    private readonly string[] names;
    private readonly string[] cards;

    public GamePictures()
    {
        var world = LocalServer.World.World.Load();
        Maker = new PictureMaker([.. Resources.Folders, .. DataFiles.Folders], Console.Error.WriteLine);
        WorldLooks.AddTo(Maker, world);
        CardLook[] once = [.. world.CardLooks.DistinctBy(card => card.Form == 1 ? card.Id : -card.Form)];
        cards = [.. NamesOf(once, LargeCards)];
        names =
        [
            .. Maker.Names, .. NamesOf([.. world.CardLooks], CardFolders), .. NamesOf(once, FigureNames),
            .. world.PictureLooks.Select(look => look.Name),
        ];
    }

    public PictureMaker Maker { get; }

    /// <summary>
    /// The names that match. If none is wanted, each card once, and one card in all its forms, which differ in nothing but their light and mark.
    /// </summary>
    public string[] Find(string[] wanted) => wanted.Length == 0 ? cards : [.. Matching(wanted, names)];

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
            File.WriteAllBytes(file + ".part", data.ToArray());
        File.Move(file + ".part", file);
    });

    /// <summary>Whether a picture shows the card whose id ends its name.</summary>
    public static bool IsOfCard(string name) => CardFolders.Concat(FigureNames).Any(start => name.StartsWith(start, StringComparison.Ordinal));

    private static IEnumerable<string> NamesOf(IReadOnlyCollection<CardLook> cards, params string[] starts) =>
        starts.SelectMany(start => cards.Select(card => start + card.Id.ToString(CultureInfo.InvariantCulture)));
}
