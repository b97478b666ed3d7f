namespace Game.MiniGames.SnowballFight;

/// <summary>The edition in force and the names that follow from it, and how chosen weapons are written down.</summary>
public static class SnowballFightUtils
{
    /// <summary>An empty place among the chosen weapons.</summary>
    public const int NoWeapons = 0;

    /// <summary>Added to the id of a weapon that is to be bought.</summary>
    public const int BuyWeaponsOffset = 1000;

    private const string AtlasFolder = "Atlas/SnowFight/";
    private const string DefaultAtlas = "SnowMan1";

    public static EditionConfig? SnowFightEditionConfig { get; set; }

    private static EditionConfig Edition => SnowFightEditionConfig ?? new EditionConfig();

    public static string GetWeaponSpriteName(int type) => Edition.weaponType + Utils.IntToString(type);

    public static string GetMonsterSpriteName(int level) => Edition.monsterType + Utils.IntToString(level);

    public static string GetSnowFieldTexture(int level) => Edition.floorType + Utils.IntToString(level);

    public static Atlas? GetMonsterAnimationAtlas(int level) => GetAtlas(Edition.animationAtlas + Utils.IntToString(level));

    public static Atlas? GetAtlas(string name) => Pictures.FindAtlas(AtlasFolder + name) ?? Pictures.FindAtlas(AtlasFolder + DefaultAtlas);

    public static AnimationState? GetAnimationState(int state) => Edition.animState?.ElementAtOrDefault(state);

    public static int RemoveWeaponIdOffset(int id) => IsBought(id) ? id - BuyWeaponsOffset : id;

    public static bool IsBought(int id) => id >= BuyWeaponsOffset;

    public static int CalculateWeaponsCount(int[]? slots) => slots?.Count(id => id != NoWeapons) ?? 0;
}
