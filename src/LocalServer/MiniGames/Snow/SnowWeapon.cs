namespace LocalServer.MiniGames.Snow;

/// <summary>A weapon on offer. The player must own its cards, which are not used up, or pay for a ready-made one.</summary>
/// <param name="Id">From 1 to 999; the client adds 1000 to the ids of those that it buys.</param>
public sealed record SnowWeapon(int Id, SnowWeapon.Kind Type, int[] Cards)
{
    private const int LastId = 999;

    public enum Kind { Sword = 1, Arrow, Wand, Shield, Health }

    /// <summary>Damage, shield points or hit points.</summary>
    public static int PowerOf(Kind type) => type switch
    {
        Kind.Arrow => 40,
        Kind.Shield or Kind.Health => 15,
        _ => 30,
    };

    public static int NextId(int last) => last % LastId + 1;

    public JsonObject ToJson() => new() { ["id"] = Id, ["type"] = (int)Type, ["cards"] = Wire.List(Cards) };
}
