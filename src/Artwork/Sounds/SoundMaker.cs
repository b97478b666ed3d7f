using System.Text.RegularExpressions;

namespace Artwork.Sounds;

/// <summary>
/// Makes sounds by name from recipes, which are lines of text:
/// <code>
/// ui_treasury_collect_{one,all} room=0.2: coin E6 B6 every=0.07 + thud C3 volume=0.3
/// mus_name tempo=90:
///     chords Dm C Bb A
///     harp each 0 1 2 3
/// </code>
/// Sounds.txt tells all that a recipe can say.
/// </summary>
public sealed partial class SoundMaker
{
    // Steps of a scale in which everything goes with everything.
    private static readonly int[] FamilySteps = [0, 2, 4, 7, 9, 12, 14, 16];

    private readonly Dictionary<string, SoundRecipe> recipes = [];

    /// <summary>The names of all sounds that have a recipe.</summary>
    public IReadOnlyCollection<string> Names => recipes.Keys;

    /// <summary>Reads more recipes; a later one replaces an earlier one of the same name.</summary>
    /// <exception cref="FormatException">Tells the recipe that can't be understood.</exception>
    public void Read(IEnumerable<string> lines)
    {
        var recipe = new List<string>();
        foreach (string line in lines.Select(line => Comment().Replace(line, "")).Where(line => !string.IsNullOrWhiteSpace(line)))
        {
            if (!char.IsWhiteSpace(line[0]))
            {
                Add(recipe);
                recipe.Clear();
            }

            recipe.Add(line);
        }

        Add(recipe);
    }

    /// <summary>The sound of this name, or none. Its samples are made when they are first needed.</summary>
    public SoundClip? Make(string name) =>
        recipes.TryGetValue(name, out var recipe) ? new SoundClip(name, recipe.Channels, recipe.Frames, recipe.Make) : null;

    private void Add(List<string> lines)
    {
        if (lines.Count == 0)
            return;

        try
        {
            int colon = lines[0].IndexOf(':');
            if (colon < 0)
                throw new FormatException("A colon is missing after the name.");

            var head = new Phrase(lines[0][..colon]);
            var names = Spell(head.Instrument);
            for (int i = 0; i < names.Length; i++)
            {
                recipes[names[i]] = lines.Count > 1
                    ? new MusicRecipe(head, [.. lines.Skip(1).Select(line => new Phrase(line))])
                    : new EffectRecipe(head, lines[0][(colon + 1)..].Split(" + ").Select(text => new Phrase(text)), FamilySteps[i % FamilySteps.Length]);
            }
        }
        catch (FormatException e)
        {
            throw new FormatException($"{lines[0]} {e.Message}", e);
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
