using System.Text.Json.Serialization;

namespace LocalServer.Players;

/// <summary>The player's level and what it took to get there.</summary>
public sealed class Progress
{
    private const int PointsPerLevel = 3;

    /// <summary>The client's celebration shows this many rewards, the items first, and none without an item.</summary>
    private const int MostShown = 3;

    public int Level { get; set; } = 1;

    /// <summary>All experience ever gained.</summary>
    public int Experience { get; set; }

    /// <summary>Points that the player may still put into stamina or mana.</summary>
    public int FreePoints { get; set; }

    /// <summary>The level before this action raised it; 0 when it didn't. The client celebrates a rise once.</summary>
    [JsonIgnore]
    public int RisenFrom { get; private set; }

    /// <summary>What the levels of this action have brought.</summary>
    [JsonIgnore]
    public List<Goods> Rewards { get; } = [];

    /// <summary>Whoever counts levels begins with the first.</summary>
    [StartsWith(StartingState.New)]
    public static void Begin(Player player) => player.Did(Deed.LevelReached, player.Section<Progress>().Level);

    /// <summary>Only levels that were earned bring rewards.</summary>
    internal void Gain(Player player, int experience)
    {
        // Whoever rose while levels took less goes on from where their level begins now.
        Experience = Purse.Sum(Math.Max(Experience, PlayerLevel.At(Level).Experience), experience);
        int level = Level;
        while (level < PlayerLevel.Highest && Experience >= player.World.ExperienceOfLevel(level + 1))
            level++;
        int before = Level;
        Rise(player, level - before);
        for (int reached = before + 1; reached <= level; reached++)
            Rewards.AddRange(player.GiveLoot(reached % 10 == 0 ? "level.tenth" : reached % 5 == 0 ? "level.fifth" : "level.plain"));
    }

    internal void Rise(Player player, int levels)
    {
        levels = Math.Min(levels, PlayerLevel.Highest - Level);
        if (levels <= 0)
            return;
        if (RisenFrom == 0)
            RisenFrom = Level;
        var (before, after) = (PlayerLevel.At(Level), PlayerLevel.At(Level + levels));
        Level = after.Level;
        Experience = Math.Max(Experience, after.Experience);
        FreePoints += levels * PointsPerLevel;

        player.Section<CardCollection>().Limit += after.CardRoom - before.CardRoom;
        player.Give(
            Goods.Of(PlayerValue.MaxStamina, after.MaxStamina - before.MaxStamina),
            Goods.Of(PlayerValue.MaxMana, after.MaxMana - before.MaxMana));
        player.Did(Deed.LevelReached, Level);
        // Only now, for VIP's share of the limits grows with them.
        player.Section<Vigour>().Refill(player);
    }

    [AddsTo(SharedRecord.PlayerInfo)]
    public static void AddTo(Player player, JsonObject info)
    {
        var progress = player.Section<Progress>();
        info["level"] = progress.Level;
        int next = player.World.ExperienceOfLevel(progress.Level + 1);
        // On the highest level experience goes on growing, and the bar stays full.
        info["exp"] = Math.Min(progress.Experience, next);
        info["lastExp"] = player.World.ExperienceOfLevel(progress.Level);
        info["nextExp"] = next;
        info["points"] = progress.FreePoints;
        info["maxSquad"] = PlayerLevel.At(progress.Level).Squads;
        if (progress.RisenFrom > 0)
            info["levelup"] = Rise(
                PlayerLevel.At(progress.RisenFrom), PlayerLevel.At(progress.Level), RewardRecord.Set(player.World, progress.ShownRewards()));
    }

    /// <summary>With cards among them only as many items as leave room for these.</summary>
    private Goods[] ShownRewards()
    {
        var all = Goods.Sum(Rewards).ToLookup(goods => goods.Type == GoodsType.Card);
        int cards = all[true].Count();
        return [.. all[false].Take(cards == 0 ? int.MaxValue : Math.Max(1, MostShown - cards)), .. all[true]];
    }

    private static JsonObject Rise(PlayerLevel before, PlayerLevel after, JsonObject rewards) => new()
    {
        ["maxCardChange"] = after.CardRoom - before.CardRoom,
        ["pointsChange"] = (after.Level - before.Level) * PointsPerLevel,
        ["APChange"] = after.MaxStamina - before.MaxStamina,
        ["BPChange"] = after.MaxMana - before.MaxMana,
        ["rewards"] = rewards,
    };
}
