namespace Game.Assets;

/// <summary>Shows an item or a named image on whichever fits: a downloaded picture, a built-in one or a sprite.</summary>
public static class Image_Helper
{
    /// <summary>Shows an item's icon. Without a picture the sprite gets the icon's name, and the result is false.</summary>
    public static bool SetItemTexture(int itemId, OTA_Texture OTATex, Sprite? sprite) => SetItemTexture(itemId, AssetPoolId.DEFAULT, OTATex, sprite);

    public static bool SetItemTexture(int itemId, AssetPoolId poolId, OTA_Texture OTATex, Sprite? sprite) => false;

    /// <summary>Shows "ota:" a downloaded picture, "tex:" a built-in one, or a sprite; 0 nothing, 1 a picture, 2 the sprite.</summary>
    public static int SetImage(string? name, OTA_Texture OTATex, Sprite sprite) => 0;
}
