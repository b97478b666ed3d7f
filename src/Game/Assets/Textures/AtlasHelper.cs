namespace Game.Assets.Textures;

/// <summary>Lends atlases to sprites until they are released.</summary>
public static class AtlasHelper
{
    private static readonly Dictionary<string, List<Sprite>> AtlasPool = [];

    /// <summary>Gives a sprite the atlas of this path.</summary>
    public static void SetAtlas(Sprite? sprite, string atlasFullName)
    {
        if (sprite == null || LoadAtlas(atlasFullName) is not { } atlas)
            return;
        sprite.Atlas = atlas;
        if (!AtlasPool.TryGetValue(atlasFullName, out var references))
            AtlasPool[atlasFullName] = references = [];
        references.Add(sprite);
    }

    public static Atlas? LoadAtlas(string fullName)
    {
        var atlas = Pictures.FindAtlas(fullName);
        if (atlas == null)
            Log.Error($"Can't load {fullName} as an Atlas!");
        return atlas;
    }

    /// <summary>Takes the atlas off the sprites that got it here, and frees its pictures.</summary>
    public static void ReleaseAtlas(string fullName)
    {
        if (!AtlasPool.Remove(fullName, out var references))
            return;
        foreach (var sprite in references.Where(sprite => sprite.IsAlive()))
            sprite.Atlas = null;
        foreach (string name in Pictures.FindAtlas(fullName)?.SpriteNames ?? [])
            Pictures.Find($"{fullName}/{name}")?.Unload();
    }
}
