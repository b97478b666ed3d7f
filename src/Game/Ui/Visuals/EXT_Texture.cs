namespace Game.Ui.Visuals;

/// <summary>Shows a built-in picture by its path, and can free it while hidden.</summary>
public sealed class EXT_Texture : Picture
{
    public string? texturePath;

    /// <summary>Loads the picture each time it appears and frees it when it disappears.</summary>
    public bool autoRelease;

    private Texture? t;

    /// <summary>Shows the picture of a path, or nothing. A hidden widget that frees its picture loads it when it appears.</summary>
    public void setTexturePath(string? path, bool autoSize = false)
    {
        texturePath = path;
        if (autoRelease && !IsRunning)
            return;
        t = Load();
        setTexture(t, autoSize);
    }

    public void setTexture(Texture? texture, bool autoSize = false)
    {
        if (texture == null)
            Material = null;
        Texture = texture;
        if (autoSize && texture != null)
            MakePixelPerfect();
    }

    /// <summary>Frees the memory of the picture that came by its path.</summary>
    public void releaseTexture() => t?.Unload();

    /// <summary>Paints plainly again, after a special material.</summary>
    public void creatNewMaterial() => Material = Material.Find(Material.Tinted);

    protected override void Created()
    {
        if (!autoRelease && texturePath != null && Texture == null)
            setTexturePath(texturePath);
    }

    protected override void Enabled()
    {
        if (autoRelease && !string.IsNullOrEmpty(texturePath))
            setTexture(Load());
    }

    protected override void Disabled()
    {
        if (autoRelease && !string.IsNullOrEmpty(texturePath))
            TextureHelper.UnloadTexture(this);
    }

    private Texture? Load() => string.IsNullOrEmpty(texturePath) ? null : Resources.Texture(texturePath);
}
