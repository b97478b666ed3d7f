using System.Globalization;
using Artwork.Pictures.Beasts;
using Artwork.Pictures.Painters;
using Artwork.Pictures.People;
using Artwork.Pictures.Scenes;
using SkiaSharp;

namespace Artwork.Pictures;

/// <summary>
/// Reads recipe lines: <c>NAME[,NAME...] KIND option=value ...</c> or <c>NAME = OTHER option=value ...</c>, which takes
/// another recipe's kind and look. A line with a mistake is reported with its file and number and left out.
/// </summary>
public sealed class RecipeReader(Action<string> report)
{
    private const StringSplitOptions Split = StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries;

    private readonly List<Recipe> recipes = [];
    private readonly List<(string[] Words, string Source)> copies = [];

    public void Read(string file, IEnumerable<string> lines)
    {
        int number = 0;
        foreach (string line in lines)
        {
            number++;
            string[] words = line.Split((char[]?)null, Split);
            if (words.Length == 0 || words[0].StartsWith('#'))
                continue;

            string source = $"{file}:{number}";
            if (words.Length > 1 && words[1] == "=")
                copies.Add((words, source));
            else
                Try(source, () => Add(words, source));
        }
    }

    /// <summary>Everything read so far. Copies come last, so that they may name a recipe of a later file.</summary>
    public IReadOnlyList<Recipe> Finish()
    {
        foreach (var (words, source) in copies)
            Try(source, () => AddCopy(words, source));
        copies.Clear();
        return recipes;
    }

    private void Add(string[] words, string source)
    {
        if (words.Length < 2)
            throw new FormatException("a recipe needs a name and a kind");
        if (!Kinds.Has(words[1]))
            throw new FormatException($"there is no kind \"{words[1]}\"; use one of {Kinds.Names}");

        Add(words[0], words[1].ToLowerInvariant(), Apply(new Look(), words.Skip(2)), source);
    }

    private void AddCopy(string[] words, string source)
    {
        if (words.Length < 3)
            throw new FormatException("a name is missing after =");
        var original = recipes.Find(r => r.Pattern.Equals(words[2], StringComparison.OrdinalIgnoreCase))
            ?? throw new FormatException($"there is no recipe \"{words[2]}\" to copy");

        Add(words[0], original.Kind, Apply(original.Look, words.Skip(3)), source);
    }

    private void Add(string names, string kind, Look look, string source)
    {
        foreach (string name in names.Split(',', Split))
            recipes.Add(new Recipe(name, kind, look, source));
    }

    private void Try(string source, Action read)
    {
        try
        {
            read();
        }
        catch (FormatException mistake)
        {
            report($"{source}: {mistake.Message}");
        }
    }

    private static Look Apply(Look look, IEnumerable<string> options)
    {
        foreach (string option in options)
        {
            int at = option.IndexOf('=');
            if (at < 1)
                throw new FormatException($"\"{option}\" is not of the form option=value");
            look = Apply(look, option[..at], option[(at + 1)..]);
        }

        return look;
    }

    private static Look Apply(Look look, string option, string value) => option.ToLowerInvariant() switch
    {
        "glyph" => look with { Glyph = Glyph(value) },
        "second" => look with { Second = Glyph(value) },
        "hue" => look with { Hue = Number(value), Tone = null },
        "tone" => look with { Tone = Tone.Find(value) == null ? throw Unknown("tone", value, Tone.Names) : value },
        "size" => look with { Size = Size(value) },
        "state" => look with { State = Choice<PictureState>(value) },
        "frame" => look with { Frame = Choice<PictureFrame>(value) },
        "turn" => look with { Turn = Number(value) },
        "stars" => look with { Stars = (int)Number(value) },
        "clan" => look with { Clan = (int)Number(value) },
        "text" => look with { Text = value.Replace('_', ' ') },
        "parts" => look with { Parts = Parts(value) },
        _ => throw new FormatException(
            $"there is no option \"{option}\"; use glyph, second, hue, tone, size, state, frame, turn, stars, clan, text or parts"),
    };

    private static string Glyph(string value) =>
        Glyphs.Has(value) || Cast.Lines.ContainsKey(value) || Bestiary.Lines.ContainsKey(value)
            || BuildingFigure.Has(value) || WaysideFigure.Has(value)
            ? value
            : throw new FormatException($"there is no glyph \"{value}\"");

    private static float Number(string value) =>
        float.TryParse(value, CultureInfo.InvariantCulture, out float number) && float.IsFinite(number)
            ? number
            : throw new FormatException($"\"{value}\" is no number");

    private static SKSizeI Size(string value)
    {
        string[] sides = value.Split('x');
        int width = (int)Number(sides[0]);
        int height = sides.Length == 1 ? width : (int)Number(sides[1]);
        if (sides.Length > 2 || width is < 1 or > PictureMaker.MaxSide || height is < 1 or > PictureMaker.MaxSide)
            throw new FormatException($"\"{value}\" is no size such as 128 or 220x56");
        return new SKSizeI(width, height);
    }

    private static T Choice<T>(string value) where T : struct, Enum =>
        Enum.TryParse<T>(value, ignoreCase: true, out var choice) && Enum.IsDefined(choice)
            ? choice
            : throw Unknown(typeof(T).Name, value, string.Join(", ", Enum.GetNames<T>()).ToLowerInvariant());

    private static string[] Parts(string value)
    {
        string[] parts = value.Split(',', Split);
        foreach (string part in parts)
        {
            if (!SceneParts.Has(part))
                throw Unknown("part", part, SceneParts.Names);
        }

        return parts;
    }

    private static FormatException Unknown(string what, string value, string choices) =>
        new($"there is no {what} \"{value}\"; use one of {choices}");
}
