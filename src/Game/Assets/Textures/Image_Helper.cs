namespace Game.Assets.Textures;

/// <summary>Shows an item or a named image on whichever fits: a downloaded picture, a built-in one or a sprite.</summary>
public static class Image_Helper
{
    private const string Downloaded = "ota:";
    private const string BuiltIn = "tex:";

    public static bool SetItemTexture(int itemId, OTA_Texture OTATex, Sprite? sprite) => SetItemTexture(itemId, AssetPoolId.DEFAULT, OTATex, sprite);

    /// <summary>Shows an item's icon. When there is no picture of it, the sprite gets its name and the result is false.</summary>
    public static bool SetItemTexture(int itemId, AssetPoolId poolId, OTA_Texture OTATex, Sprite? sprite)
    {
        string icon = ResourcePathConfig.GetItemIcon(itemId);
        if (ResourcePathConfig.IsOTAItem(itemId))
        {
            OTATex.SetMiscRes(icon, poolID: poolId);
            return true;
        }

        var picture = Resources.Texture(icon);
        OTATex.ShowLocal(picture, keepsMaterial: true);
        if (picture == null && sprite != null)
            sprite.SpriteName = $"item_{itemId}";
        return picture != null;
    }

    /// <summary>
    /// Shows "ota:" and a name as a downloaded picture, "tex:" and a path as a built-in one, anything else as a sprite.
    /// </summary>
    /// <returns>0 when nothing is shown, 1 for a picture, 2 for the sprite.</returns>
    public static int SetImage(string? name, OTA_Texture OTATex, Sprite sprite)
    {
        if (string.IsNullOrEmpty(name))
            return 0;

        if (name.StartsWith(Downloaded, StringComparison.Ordinal))
        {
            OTATex.SetMiscRes(name[Downloaded.Length..].Trim());
            return 1;
        }

        if (name.StartsWith(BuiltIn, StringComparison.Ordinal))
        {
            OTATex.ShowLocal(Resources.Texture(name[BuiltIn.Length..].Trim()), keepsMaterial: true);
            return 1;
        }

        sprite.SpriteName = name.Trim();
        return sprite.IsValid ? 2 : 0;
    }
}
