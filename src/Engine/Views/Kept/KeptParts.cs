namespace Engine.Views.Kept;

/// <summary>The objects and components of a template in a fixed order, by which other views refer to them.</summary>
internal static class KeptParts
{
    public static int IndexOf(ViewObject root, object part) => All(root).TakeWhile(other => other != part).Count();

    public static object At(ViewObject root, int index) => All(root).ElementAt(index);

    private static IEnumerable<object> All(ViewObject thing)
    {
        yield return thing;
        foreach (var component in thing.Components)
            yield return component;
        foreach (var inner in thing.Children.Concat(thing.Templates))
        {
            foreach (object part in All(inner))
                yield return part;
        }
    }
}
