namespace Game.Asleep.Widgets;

public static class ViewObjectExtension
{
    /// <summary>The names of all objects above and its own, outermost first and without a gap.</summary>
    public static string GetNameFromRoot(this ViewObject thing) =>
        thing.Parent is { } parent && parent != World.Root ? parent.GetNameFromRoot() + thing.Name : thing.Name;
}
