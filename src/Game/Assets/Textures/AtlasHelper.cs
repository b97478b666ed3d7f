namespace Game.Assets.Textures;

/// <summary>Lends atlases to sprites until they are released, and shows an atlas's sprites in a downloaded picture.</summary>
public static class AtlasHelper
{
    private static readonly Dictionary<string, List<Sprite>> AtlasPool = [];

    /// <summary>The pictures that atlases are to be shown with; one that was taken back meanwhile is dropped on arrival.</summary>
    private static readonly Dictionary<Atlas, string> wantedSheets = [];

    /// <summary>Gives a sprite the atlas of this path.</summary>
    public static void SetAtlas(Sprite? sprite, string atlasFullName)
    {
        if (sprite == null || LoadAtlas(atlasFullName) is not { } atlas)
            return;
        sprite.Atlas = atlas;
        if (!AtlasPool.TryGetValue(atlasFullName, out List<Sprite>? references))
            AtlasPool[atlasFullName] = references = [];
        references.Add(sprite);
    }

    public static Atlas? LoadAtlas(string fullName)
    {
        Atlas? atlas = Pictures.FindAtlas(fullName);
        if (atlas == null)
            Log.Error($"Can't load {fullName} as an Atlas!");
        return atlas;
    }

    /// <summary>Takes the atlas off the sprites that got it here, and frees its pictures.</summary>
    public static void ReleaseAtlas(string fullName)
    {
        if (!AtlasPool.Remove(fullName, out List<Sprite>? references))
            return;
        foreach (Sprite sprite in references.Where(sprite => sprite.IsAlive()))
            sprite.Atlas = null;
        foreach (string name in Pictures.FindAtlas(fullName)?.SpriteNames ?? [])
            Pictures.Find($"{fullName}/{name}")?.Unload();
    }

    /// <summary>Shows all sprites of the atlas, on every screen, as their places in a downloaded picture.</summary>
    public static void SetOTATexture(this Atlas atlas, string textureName, string OTAType, AssetPoolId OTAPoolID, string[]? OTAParams = null)
    {
        string url = OTA_Texture.GetOTAResURL(OTAType, textureName, OTAParams);
        wantedSheets[atlas] = url;
        AssetPool.Instance.GetAsset(url, GDSProxy.Instance.GetOTAResVersion(textureName, OTAType), sheet =>
        {
            if (wantedSheets.GetValueOrDefault(atlas) == url)
                atlas.Replacement = sheet;
        }, OTAPoolID);
    }

    public static void RevertOTATexture(this Atlas atlas)
    {
        wantedSheets.Remove(atlas);
        atlas.Replacement = null;
    }
}
