namespace Game.Assets.Textures;

/// <summary>Puts textures into widgets and frees them again.</summary>
public static class TextureHelper
{
    /// <summary>Shows a texture with the widget's material, or with a plain one if it has none or a new one is asked for.</summary>
    public static void SetTexture(Picture? ut, Texture? tex, bool bResetMaterial = false)
    {
        if (ut == null || tex == null)
            return;
        if (bResetMaterial || ut.Material == null)
            ut.Material = Material.Find(Material.Tinted);
        ut.Texture = tex;
    }

    /// <summary>Takes the texture out of the widget and frees its memory; whoever else shows it loads it again.</summary>
    public static void UnloadTexture(Picture? ut)
    {
        if (ut?.Texture is not { } texture)
            return;
        texture.Unload();
        ut.Texture = null;
    }
}
