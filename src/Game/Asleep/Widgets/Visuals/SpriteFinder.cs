namespace Game.Asleep.Widgets.Visuals;

/// <summary>Tells developers where in a view the sprites or objects of a name are.</summary>
public sealed class SpriteFinder : Component
{
    private const int maxLevel = 8;

    /// <summary>Its text is looked for.</summary>
    public Label? lb_keywords;

    private string Keyword => lb_keywords.OrNone()?.Text ?? "";

    public void FindSpriteClick() =>
        Tell(Below(static thing => thing.Get<Sprite>()?.SpriteName ?? ""));

    public void FindObjectClick() => Tell(Below(static thing => thing.Name));

    /// <summary>The names on the way to an object, at most the last eight.</summary>
    public static string DumpNodePath(ViewObject t) => Utils.DumpNodePath(t, maxLevel);

    private IEnumerable<ViewObject> Below(Func<ViewObject, string> nameOf)
    {
        if (Keyword.Length == 0 || Object.Parent is not { } parent)
            return [];
        return All(parent).Where(thing => nameOf(thing).Contains(Keyword, StringComparison.OrdinalIgnoreCase));
    }

    private static IEnumerable<ViewObject> All(ViewObject place) =>
        place.Children.SelectMany(static child => All(child).Prepend(child));

    private static void Tell(IEnumerable<ViewObject> found)
    {
        foreach (var thing in found)
            VDebug.Info(DumpNodePath(thing));
    }
}
