namespace Engine.Drawing;

/// <summary>Drawing layers by name. A camera's mask has the bit of each layer that it draws.</summary>
public static class Layers
{
    private static readonly List<string> names = ["Default"];

    public const int Default = 0;

    /// <summary>The number of a layer; a new name gets the next one.</summary>
    public static int Find(string name)
    {
        int index = names.IndexOf(name);
        if (index >= 0)
            return index;
        names.Add(name);
        return names.Count - 1;
    }

    internal static string NameOf(int layer) => names[layer];

    public static int Mask(params ReadOnlySpan<string> layers)
    {
        int mask = 0;
        foreach (string name in layers)
            mask |= 1 << Find(name);
        return mask;
    }
}
