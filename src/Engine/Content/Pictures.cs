namespace Engine.Content;

/// <summary>The built-in pictures: one shared texture for each name, and atlases, which are folders of them.</summary>
public static class Pictures
{
    /// <summary>Draws them. Setting it forgets all textures and atlases.</summary>
    public static IPictureSource? Source { get; set; }

    /// <summary>The atlas of sprites that name none.</summary>
    public static Atlas Sprites { get; } = new("");

    /// <summary>Whether somebody really made this picture; a fitting one may be shown all the same.</summary>
    public static bool Has(string name) => false;

    public static Texture? Find(string name) => null;

    /// <summary>The atlas of all pictures whose names begin with this one and a slash; null when there are none.</summary>
    public static Atlas? FindAtlas(string name) => null;
}
