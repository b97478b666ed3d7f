namespace Engine.Content;

/// <summary>A named set of sprites.</summary>
public sealed class Atlas
{
    internal Atlas(string name) => Name = name;

    public string Name { get; }

    /// <summary>The sprites that were really made, sorted.</summary>
    public IReadOnlyList<string> SpriteNames => [];

    /// <summary>
    /// A sheet with the same layout that all sprites of the atlas show instead of their own pictures, on every screen,
    /// until it is taken out again.
    /// </summary>
    public Texture? Replacement { get; set; }

    /// <summary>Pictures by name, as from a bundle.</summary>
    public static Atlas FromTextures(string name, IEnumerable<Texture> sprites) => new(name);

    public bool Has(string sprite) => false;

    /// <summary>Measures of a sprite that was really made.</summary>
    public SpriteData? Find(string sprite) => null;
}
