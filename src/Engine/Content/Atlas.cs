namespace Engine.Content;

/// <summary>A named set of sprites: a folder of the built-in pictures.</summary>
public sealed class Atlas
{
    private readonly string folder;
    private readonly Dictionary<string, Texture?> replaced = new(StringComparer.OrdinalIgnoreCase);
    private string[]? names;
    private Texture? replacement;
    private SheetLayout? layout;

    internal Atlas(string name)
    {
        Name = name;
        folder = name.Length == 0 ? "" : name + "/";
    }

    public string Name { get; }

    /// <summary>The sprites that were really made, in the order of their names.</summary>
    public IReadOnlyList<string> SpriteNames => names ??= ListNames();

    /// <summary>
    /// A sheet with this atlas's <see cref="Layout"/>. All sprites of the atlas show their place on it, on every screen,
    /// until it is taken out again.
    /// </summary>
    public Texture? Replacement
    {
        get => replacement;
        set
        {
            if (replacement == value)
                return;
            foreach (var part in replaced.Values)
                part?.Unload();
            replaced.Clear();
            replacement = value;
            Display.Mark();
        }
    }

    /// <summary>Where each sprite lies on a sheet that has them all.</summary>
    public SheetLayout Layout => layout ??= new SheetLayout(SpriteNames.Select(Find).OfType<SpriteData>());

    public bool Has(string? sprite) => !string.IsNullOrEmpty(sprite) && Pictures.Has(folder + sprite);

    /// <summary>Measures of a sprite that was really made.</summary>
    public SpriteData? Find(string? sprite) => Has(sprite) ? FindOwn(sprite!)?.Data : null;

    public override string ToString() => Name;

    /// <summary>What a sprite of this name shows, also when nobody made it but something fitting can be drawn.</summary>
    internal Texture? FindTexture(string? sprite)
    {
        if (string.IsNullOrEmpty(sprite))
            return null;
        if (replacement is not { IsDiscarded: false })
            return FindOwn(sprite);
        if (!replaced.TryGetValue(sprite, out var part))
            replaced.Add(sprite, part = Layout.Cut(replacement, sprite));
        return part ?? FindOwn(sprite);
    }

    private Texture? FindOwn(string sprite) => Pictures.Find(folder.Length == 0 ? sprite : folder + sprite);

    private string[] ListNames() => (Pictures.Source?.Names ?? [])
        .Where(n => n.StartsWith(folder, StringComparison.OrdinalIgnoreCase))
        .Select(n => n[folder.Length..])
        .Order(StringComparer.Ordinal)
        .ToArray();
}
