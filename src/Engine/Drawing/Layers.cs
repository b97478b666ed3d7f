namespace Engine.Drawing;

/// <summary>Drawing layers by name. A camera's mask has the bit of each layer that it draws.</summary>
public static class Layers
{
    private static readonly List<string> Names = ["Default"];

    public const int Default = 0;

    /// <summary>The number of a layer; a new name gets the next one.</summary>
    public static int Find(string name)
    {
        int index = Names.IndexOf(name);
        if (index >= 0)
            return index;
        Names.Add(name);
        return Names.Count - 1;
    }

    internal static string NameOf(int layer) => Names[layer];

    public static int Mask(params ReadOnlySpan<string> layers)
    {
        int mask = 0;
        foreach (string name in layers)
            mask |= 1 << Find(name);
        return mask;
    }
}
