namespace Artwork.Pictures;

/// <summary>
/// Finds the recipe for a name, whatever its letter case. A name that ends in "_grey" and has none of its own takes that of
/// the plain name, without the colours.
/// </summary>
internal sealed class RecipeBook
{
    private const string Grey = "_grey";

    private readonly Dictionary<string, Recipe> exact = new(StringComparer.OrdinalIgnoreCase);
    private readonly List<Recipe> patterns = [];

    public RecipeBook(IEnumerable<Recipe> recipes, Action<string> report)
    {
        foreach (var recipe in recipes)
        {
            if (recipe.IsPattern)
                patterns.Add(recipe);
            else if (!exact.TryAdd(recipe.Pattern, recipe))
                report($"{recipe.Source}: \"{recipe.Pattern}\" has a recipe already, in {exact[recipe.Pattern].Source}");
        }

        patterns.Sort((a, b) => b.Precision.CompareTo(a.Precision));
    }

    public IEnumerable<string> Names => exact.Keys;

    /// <summary>Whether a recipe was written for this very name.</summary>
    public bool HasOwn(string name) => exact.ContainsKey(name);

    public Recipe? Find(string name)
    {
        if (exact.TryGetValue(name, out var recipe))
            return recipe;
        if (name.EndsWith(Grey, StringComparison.OrdinalIgnoreCase) && Find(name[..^Grey.Length]) is { } plain)
            return plain with { Look = plain.Look with { Tone = "grey", State = PictureState.Disabled } };
        return patterns.Find(p => p.Matches(name));
    }
}
