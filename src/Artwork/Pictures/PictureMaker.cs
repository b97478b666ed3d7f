using System.Collections.Concurrent;
using Artwork.Pictures.Figures;
using Artwork.Pictures.Painters;
using SkiaSharp;

namespace Artwork.Pictures;

/// <summary>
/// Draws the game's pictures from recipes. Any thread may ask; the same name at the same size always gives the same
/// picture. Nothing is kept: whoever shows a picture decides how long it lives.
/// </summary>
public sealed class PictureMaker
{
    public const string RecipeFile = "Pictures.txt";

    /// <summary>Longest side of a picture; a larger request is cut to it.</summary>
    public const int MaxSide = 4096;

    private const int MostGuesses = 5000;

    private readonly RecipeBook book;
    private readonly Action<string> report;
    private readonly ConcurrentDictionary<string, Recipe> guesses = new(StringComparer.OrdinalIgnoreCase);
    private readonly ConcurrentDictionary<int, Look> cards = new();
    private readonly ConcurrentDictionary<string, Look> motifs = new(StringComparer.OrdinalIgnoreCase);
    private readonly ConcurrentDictionary<string, IReadOnlyList<Charts.Spot>> charts = new(StringComparer.OrdinalIgnoreCase);

    /// <param name="folders">Folders whose recipe files are read, at any depth.</param>
    /// <param name="report">Takes mistakes in recipes and names that have none.</param>
    /// <param name="lines">Further recipes, which stand in no file.</param>
    public PictureMaker(IEnumerable<string> folders, Action<string>? report = null, IEnumerable<string>? lines = null)
    {
        this.report = report ?? (_ => { });
        var reader = new RecipeReader(this.report);
        foreach (string? file in folders.SelectMany(RecipeFiles))
            reader.Read(file, File.ReadLines(file));
        reader.Read("recipe", lines ?? []);
        var recipes = reader.Finish();
        book = new RecipeBook(recipes.Where(r => r.Kind != Kinds.CardLook), this.report);
        foreach (var recipe in recipes.Where(r => r.Kind == Kinds.CardLook))
            AddCard(Subject.IdOf(recipe.Pattern), recipe.Look);
    }

    /// <summary>Draws the letters in pictures, in the face of all titles.</summary>
    public SKTypeface Typeface { get; } = SKTypeface.FromFile(Path.Combine(AppContext.BaseDirectory, "Fonts", "Alegreya-ExtraBold.ttf"));

    /// <summary>Names with a recipe of their own; those that only a pattern covers are not listed.</summary>
    public IEnumerable<string> Names => book.Names;

    /// <summary>True for names that a recipe covers, not for those drawn from the name alone.</summary>
    public bool Has(string name) => book.Find(name) != null;

    /// <summary>Sets the look of a card's art, which all its sizes share. Cards without one get a look from their id.</summary>
    public void AddCard(int id, Look look) => cards[id] = look;

    /// <summary>Gives one picture its motif and colour, unless it has a recipe of its own; the rest is up to the pattern for its name.</summary>
    public void AddMotif(string name, Look motif) => motifs[name] = motif;

    /// <summary>Tells a world map where its cities stand.</summary>
    public void AddPlaces(string name, IReadOnlyList<Charts.Spot> places) => charts[name] = places;

    /// <summary>A text that changes when the picture would be drawn differently.</summary>
    public string StateOf(string name)
    {
        var recipe = RecipeFor(name);
        return $"{typeof(PictureMaker).Module.ModuleVersionId} {FigureFiles.State} {name} {recipe.Kind} {recipe.Look} "
            + $"{string.Join(',', recipe.Look.Parts)} {string.Join(',', recipe.Look.Places)} {CardLook(Subject.IdOf(name))}";
    }

    public SpriteInfo Describe(string name)
    {
        var recipe = RecipeFor(name);
        var painter = Kinds.Get(recipe.Kind);
        var size = painter.SizeOf(recipe.Look);
        return new SpriteInfo(name, size.Width, size.Height, painter.BordersOf(recipe.Look), painter.PaddingOf(recipe.Look));
    }

    /// <summary>
    /// Draws a picture, at its natural size or at the one given. Edges, corners and shadows of sliced pictures keep their
    /// measures; <paramref name="scale"/> enlarges those too, for screens with finer pixels.
    /// </summary>
    public SKImage? Make(string name, int width = 0, int height = 0, float scale = 1)
    {
        if (string.IsNullOrWhiteSpace(name) || !(scale > 0))
            return null;

        var recipe = RecipeFor(name);
        var painter = Kinds.Get(recipe.Kind);
        var natural = painter.SizeOf(recipe.Look);
        width = Math.Clamp(width > 0 ? width : (int)MathF.Round(natural.Width * scale), 1, MaxSide);
        height = Math.Clamp(height > 0 ? height : (int)MathF.Round(natural.Height * scale), 1, MaxSide);

        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        if (surface == null)
            return null;

        surface.Canvas.Scale(scale);
        painter.Paint(surface.Canvas, new SKSize(width / scale, height / scale), new Subject(name, recipe.Look, Typeface, CardLook));
        return surface.Snapshot();
    }

    private static IEnumerable<string> RecipeFiles(string folder) =>
        Directory.EnumerateFiles(folder, RecipeFile, SearchOption.AllDirectories).Order(StringComparer.Ordinal);

    private Look? CardLook(int id) => cards.GetValueOrDefault(id);

    private Recipe RecipeFor(string name)
    {
        var recipe = book.Find(name) ?? guesses.GetOrAdd(name, Guess);
        if (charts.TryGetValue(name, out var places))
            return recipe with { Look = recipe.Look with { Places = places } };
        return !book.HasOwn(name) && motifs.TryGetValue(name, out var motif)
            ? recipe with { Look = recipe.Look with { Glyph = motif.Glyph, Hue = motif.Hue, Tone = motif.Tone } }
            : recipe;
    }

    private Recipe Guess(string name)
    {
        // Names may come from anybody who plays on this machine's server.
        if (guesses.Count >= MostGuesses)
            guesses.Clear();
        report($"No recipe for the picture \"{name}\"; drawn from its name");
        return NameReader.Guess(name);
    }
}
