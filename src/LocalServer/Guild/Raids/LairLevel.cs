namespace LocalServer.Guild.Raids;

/// <summary>A level at which a raid boss or a castle's lord is fought.</summary>
/// <param name="Number">From 1.</param>
/// <param name="Mana">The most that a fight costs.</param>
public sealed record LairLevel(int Number, int Strength, int Mana)
{
    public JsonObject ToJson(bool isLocked) => new() { ["childId"] = Number, ["costLimit"] = Mana, ["locked"] = isLocked };
}
