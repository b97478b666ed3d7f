namespace Engine.Content;

/// <summary>The built-in pictures: one shared texture for each name, and atlases, which are folders of them.</summary>
public static class Pictures
{
    private static readonly Dictionary<string, Texture?> Textures = new(StringComparer.OrdinalIgnoreCase);
    private static readonly Dictionary<string, Atlas> Atlases = new(StringComparer.OrdinalIgnoreCase);
    private static IPictureSource? source;

    /// <summary>Draws them. Setting it forgets what an earlier one drew.</summary>
    public static IPictureSource? Source
    {
        get => source;
        set
        {
            source = value;
            foreach (var texture in Textures.Values)
                texture?.Unload();
            Textures.Clear();
            Atlases.Clear();
            Sprites = new Atlas("");
            Resources.ForgetTextures();
            Display.Mark();
        }
    }

    /// <summary>The atlas of sprites that name none.</summary>
    public static Atlas Sprites { get; private set; } = new("");

    /// <summary>Whether somebody really made this picture; a fitting one may be shown all the same.</summary>
    public static bool Has(string name) => source?.Has(name) ?? false;

    /// <summary>The texture of this name; null only when not even a fitting one can be drawn.</summary>
    public static Texture? Find(string? name)
    {
        if (string.IsNullOrEmpty(name) || source == null)
            return null;
        if (!Textures.TryGetValue(name, out var texture))
            Textures.Add(name, texture = Texture.FromSource(source, name));
        return texture;
    }

    /// <summary>The atlas of all pictures whose names begin with this one and a slash; null when there are none.</summary>
    public static Atlas? FindAtlas(string? name)
    {
        if (string.IsNullOrEmpty(name))
            return null;
        if (Atlases.TryGetValue(name, out var known))
            return known;
        var atlas = new Atlas(name);
        if (atlas.SpriteNames.Count == 0)
            return null;
        Atlases.Add(name, atlas);
        return atlas;
    }
}
