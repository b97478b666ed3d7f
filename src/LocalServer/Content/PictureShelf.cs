using System.Collections.Concurrent;
using Artwork.Pictures;
using Engine.Content;
using SkiaSharp;

namespace LocalServer.Content;

/// <summary>
/// Bundles of one picture each, drawn by the recipes of their names. Recipes that only the server needs are in the files
/// "Pictures.txt" of the Data folders, under the path of their bundle: "misc/event_spring". A name with pictures below it,
/// such as "AntiCheatAtlas/1", is a sheet of them, laid out as the game's atlas of that name.
/// </summary>
internal sealed class PictureShelf : IShelf
{
    private const string AtlasEnd = "Atlas";

    /// <summary>A small copy of a crest's picture bears its name with this ending.</summary>
    private const string SmallEnd = "_s";

    private static readonly string[] Folders = ["card", "boss", "quest", "npc", "misc", "scene460", "crest", "atlas"];

    /// <summary>How the art of cards is named in downloads and in recipes, by size.</summary>
    private static readonly (string Download, string Recipe)[] CardSizes =
    [
        ("card/card_s1_", "Cards/126_126/"),
        ("card/card_s2_", "Cards/195_293/"),
        ("card/card_s3_", "Cards/360_540/"),
        ("card/card_big_", "Cards/640_960/"),
        ("card/card_s5_", "Cards/784_164/"),
        ("misc/card_figure_", "Cards/figures/"),
        ("misc/card_left_", "Cards/left/"),
    ];

    private readonly PictureMaker maker;
    private readonly ConcurrentDictionary<string, BundlePlan?> plans = new();

    /// <summary>Picture names as they are spelt, by the path that a client asks for.</summary>
    private readonly Dictionary<string, string> names = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>The pictures below each name that has some.</summary>
    private readonly ILookup<string, string> sheets;

    public PictureShelf(PictureMaker maker, World.World world)
    {
        this.maker = maker;
        foreach (var card in world.CardLooks)
        {
            foreach (var (download, recipe) in CardSizes)
                names[download + card.Id] = recipe + card.Id;
            names[$"boss/boss_{card.Id}"] = $"boss_{card.Id}";
        }

        foreach (var look in world.PictureLooks.Where(look => !look.Name.Contains('/')))
            names["misc/" + look.Name] = look.Name;
        sheets = maker.Names.Where(name => name.Contains('/')).ToLookup(name => name[..name.LastIndexOf('/')], StringComparer.OrdinalIgnoreCase);
        foreach (string name in maker.Names)
        {
            string folder = name.Split('/')[0];
            if (Folders.Contains(folder))
                names[name] = name;
            else if (folder.EndsWith(AtlasEnd, StringComparison.Ordinal) && sheets.Contains(folder))
                names["atlas/" + folder] = folder;
        }
    }

    public IEnumerable<string> Paths => names.Keys;

    public BundlePlan? Find(string path) => names.ContainsKey(path) ? plans.GetOrAdd(path, MakePlan) : MakePlan(path);

    private BundlePlan? MakePlan(string path)
    {
        string[] parts = path.Split('/');
        if (parts.Length != 2 || !Folders.Contains(parts[0]))
            return null;

        bool isSmall = parts[0] == "crest" && path.EndsWith(SmallEnd, StringComparison.OrdinalIgnoreCase);
        if (isSmall)
            path = path[..^SmallEnd.Length];
        string name = names.GetValueOrDefault(path) ?? Guess(path, parts[1]);
        return sheets.Contains(name)
            ? Plan(string.Concat(sheets[name].Select(maker.StateOf)), () => DrawSheet(sheets[name]))
            : Plan($"{maker.StateOf(name)} {isSmall}", () => maker.Make(name, scale: isSmall ? 0.5f : 1)!);

        BundlePlan Plan(string state, Func<SKImage> draw) =>
            new(state, bundle => bundle.AddPicture(name[(name.LastIndexOf('/') + 1)..], state, draw));
    }

    /// <summary>The recipe that fits best when nobody listed the picture.</summary>
    private string Guess(string path, string name) =>
        Array.Find([path, name, "Bg/" + name], maker.Has) ?? name;

    private SKImage DrawSheet(IEnumerable<string> sprites)
    {
        var layout = new SheetLayout(sprites.Select(maker.Describe)
            .Select(info => new SpriteData(info.Name, info.Width, info.Height, default, default)));
        return layout.Draw((canvas, sprite, cell) =>
        {
            using var picture = maker.Make(sprite.Name)!;
            canvas.DrawImage(picture, cell.Left, cell.Top, SKSamplingOptions.Default);
        });
    }
}
