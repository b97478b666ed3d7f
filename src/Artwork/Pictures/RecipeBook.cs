namespace Artwork.Pictures;

/// <summary>Finds the recipe for a name, whatever its letter case.</summary>
internal sealed class RecipeBook
{
    private readonly Dictionary<string, Recipe> exact = new(StringComparer.OrdinalIgnoreCase);
    private readonly List<Recipe> patterns = [];

    public RecipeBook(IEnumerable<Recipe> recipes, Action<string> report)
    {
        foreach (var recipe in recipes)
        {
            if (recipe.IsPattern) patterns.Add(recipe);
            else if (!exact.TryAdd(recipe.Pattern, recipe))
                report($"{recipe.Source}: \"{recipe.Pattern}\" has a recipe already, in {exact[recipe.Pattern].Source}");
        }
        patterns.Sort((a, b) => b.Precision.CompareTo(a.Precision));
    }

    public IEnumerable<string> Names => exact.Keys;

    public Recipe? Find(string name) =>
        exact.TryGetValue(name, out var recipe) ? recipe : patterns.Find(p => p.Matches(name));
}
