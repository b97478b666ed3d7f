using LocalServer.World;

namespace LocalServer.Pace;

/// <summary>The level at which each feature opens, for refusals and for all that the client shows of it.</summary>
public static class Unlocks
{
    private static readonly Dictionary<Feature, (int Level, int Error)> Table = DataRow.Read(DataFiles.PathOf("Pace", "unlocks.table"))
        .ToDictionary(row => row.Choice<Feature>("feature"), row => (row.Number("level"), row.Number("error")));

    /// <summary>The features that the client knows by a number of the player's record.</summary>
    private static readonly (int Id, Feature Feature)[] Numbered = [(1, Feature.DeckProfiles), (2, Feature.PointReset)];

    /// <summary>The texts that name a feature's level.</summary>
    private static readonly (string Text, Feature Feature)[] Told =
    [
        ("help.arena.text", Feature.Arena),
        ("help.tower.text", Feature.Tower),
        ("help.guild.text", Feature.Guild),
        ("help.equipment.text", Feature.Equipment),
        ("item.desc.15001", Feature.Equipment),
        ("item.desc.33", Feature.Nightmare),
        ("item.desc.34", Feature.Nightmare),
        ("item.desc.1006", Feature.Nightmare),
        ("tips.107", Feature.Wars),
        ("penfriend.guild.1", Feature.Guild),
        ("gvg.guildmainpagebattleground.title.battlecontent", Feature.Wars),
        ("nightmare.mode.locked", Feature.Nightmare),
        ("nightmare.mode.nightmareLine", Feature.Nightmare),
    ];

    public static int LevelOf(Feature feature) => Table[feature].Level;

    public static bool HasUnlocked(this Player player, Feature feature) => player.Section<Progress>().Level >= LevelOf(feature);

    /// <summary>The levels above the first and up to the second that open something.</summary>
    public static IEnumerable<int> Between(int before, int after) =>
        Table.Values.Select(entry => entry.Level).Distinct().Where(level => level > before && level <= after).Order();

    /// <summary>Refuses a player whose level is too low, and tells them which one it takes.</summary>
    public static void Require(this Player player, Feature feature) =>
        Refusal.Unless(player.HasUnlocked(feature), Table[feature].Error, LevelOf(feature));

    [AddsTo(SharedRecord.PlayerInfo)]
    public static void AddToPlayer(Player player, JsonObject info)
    {
        info["arenaLocked"] = !player.HasUnlocked(Feature.Arena);
        info["nightmareOpen"] = player.HasUnlocked(Feature.Nightmare);
        info["unlockData"] = Wire.List(Numbered.Select(entry => new JsonObject
        {
            ["unlockID"] = entry.Id,
            ["unlock"] = player.HasUnlocked(entry.Feature),
            ["conditions"] = new JsonArray(new JsonObject { ["count"] = LevelOf(entry.Feature) }),
        }));
    }

    [AddsTo(SharedRecord.Home)]
    public static void AddToHome(Player player, JsonObject home) => home["LeaderboardLimitedLV"] = LevelOf(Feature.Leaderboards);

    [AddsTables]
    public static void AddTables(World.World world, JsonObject tables)
    {
        tables["unlockLv"] = FormattableString.Invariant(
            $"arena:{LevelOf(Feature.Arena)},guild:{LevelOf(Feature.Guild)},war:{LevelOf(Feature.Wars)},equip:{LevelOf(Feature.Equipment)}");
        tables["towerMapUnlockLimit"] = LevelOf(Feature.Tower);
    }

    [AddsTexts]
    public static void AddTexts(TextBook texts)
    {
        foreach (var (text, feature) in Told)
            texts.Fill(text, LevelOf(feature));
        texts.Fill("help.fairs.text", LevelOf(Feature.Events), LevelOf(Feature.FourthEvent));
    }
}
