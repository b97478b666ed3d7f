using System.Text.RegularExpressions;

namespace Artwork.Sounds;

/// <summary>
/// Makes sounds by name, whatever its letter case, from recipes in the files "Sounds.txt":
/// <code>
/// ui_treasury_collect_{one,all} room=0.2: coin E6 B6 every=0.07 + thud C3 volume=0.3
/// mus_name tempo=90:
///     chords Dm C Bb A
///     harp each 0 1 2 3
/// </code>
/// The recipe files of this project describe all that a recipe can say.
/// </summary>
public sealed partial class SoundMaker : ISoundSource
{
    public const string RecipeFile = "Sounds.txt";

    /// <summary>Where the game finds these sounds among its resources.</summary>
    private const string Folder = "Sound/";

    // Steps of a scale in which everything goes with everything.
    private static readonly int[] FamilySteps = [0, 2, 4, 7, 9, 12, 14, 16];

    private readonly Dictionary<string, SoundRecipe> recipes = new(StringComparer.OrdinalIgnoreCase);
    private readonly Action<string> report;

    /// <param name="folders">Folders whose recipe files are read, at any depth.</param>
    /// <param name="report">Takes mistakes in recipes, which are left out, and names that have none.</param>
    public SoundMaker(IEnumerable<string> folders, Action<string>? report = null)
    {
        this.report = report ?? (_ => { });
        foreach (string file in folders.SelectMany(RecipeFiles))
            Read(file, File.ReadLines(file));
    }

    /// <summary>The names of all sounds that have a recipe.</summary>
    public IReadOnlyCollection<string> Names => recipes.Keys;

    IEnumerable<string> ISoundSource.Names => Names.Select(name => Folder + name);

    /// <summary>The sound of this name, or none. Its samples are made when they are first needed.</summary>
    public SoundClip? Make(string name)
    {
        if (recipes.TryGetValue(name, out var recipe))
            return new SoundClip(name, recipe.Channels, recipe.Frames, recipe.Make);

        report($"No recipe for the sound \"{name}\"; it stays silent");
        return null;
    }

    SoundClip? ISoundSource.Make(string path) =>
        path.StartsWith(Folder, StringComparison.OrdinalIgnoreCase) ? Make(path[Folder.Length..]) : null;

    private static IEnumerable<string> RecipeFiles(string folder) =>
        Directory.EnumerateFiles(folder, RecipeFile, SearchOption.AllDirectories).Order(StringComparer.Ordinal);

    // Indented lines belong to the recipe above them.
    private void Read(string file, IEnumerable<string> lines)
    {
        var recipe = new List<string>();
        int number = 0, start = 0;
        foreach (string line in lines.Select(line => Comment().Replace(line, "")))
        {
            number++;
            if (string.IsNullOrWhiteSpace(line))
                continue;

            if (!char.IsWhiteSpace(line[0]))
            {
                Add(recipe, $"{file}:{start}");
                recipe.Clear();
                start = number;
            }

            recipe.Add(line);
        }

        Add(recipe, $"{file}:{start}");
    }

    private void Add(List<string> lines, string source)
    {
        if (lines.Count == 0)
            return;

        try
        {
            int colon = lines[0].IndexOf(':');
            if (colon < 0)
                throw new FormatException("a colon is missing after the name");

            var head = new Phrase(lines[0][..colon]);
            string[] names = Spell(head.Instrument);
            for (int i = 0; i < names.Length; i++)
            {
                SoundRecipe recipe = lines.Count > 1
                    ? new MusicRecipe(head, [.. lines.Skip(1).Select(line => new Phrase(line))])
                    : new EffectRecipe(
                        head, lines[0][(colon + 1)..].Split(" + ").Select(text => new Phrase(text)), FamilySteps[i % FamilySteps.Length]);
                if (!recipes.TryAdd(names[i], recipe))
                    report($"{source}: \"{names[i]}\" has a recipe already");
            }
        }
        catch (FormatException mistake)
        {
            report($"{source}: {mistake.Message}");
        }
    }

    // "a_{b,c}" stands for "a_b" and "a_c".
    private static string[] Spell(string pattern)
    {
        var braces = Braces().Match(pattern);
        return braces.Success ? [.. braces.Groups[1].Value.Split(',').Select(part => Braces().Replace(pattern, part))] : [pattern];
    }

    [GeneratedRegex(@"(^|\s)#.*")]
    private static partial Regex Comment();

    [GeneratedRegex(@"\{(.*?)\}")]
    private static partial Regex Braces();
}
