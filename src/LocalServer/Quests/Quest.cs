using System.Globalization;
using LocalServer.Battle;
using LocalServer.World;

namespace LocalServer.Quests;

/// <summary>An area of a map: a road of some steps, or a boss's lair with none. Its name is the text "quest.map.name.ID".</summary>
/// <param name="Id">The map's id, "_" and the area's number.</param>
/// <param name="Cost">Stamina for a step.</param>
/// <param name="Strength">The strength of a party for which its bosses are a match.</param>
public sealed record Quest(string Id, int Steps, int Cost, int Strength)
{
    private const double MutantShare = 1.15;

    public static IReadOnlyList<Quest> All { get; } =
    [
        .. DataRow.Read(DataFiles.PathOf("Quests", "quests.table")).Select(row =>
            new Quest(row["id"], row.Number("steps"), row.Number("cost"), row.Number("strength"))
            {
                Scene = row["scene"],
                Cards = Numbers(row["cards"]),
                Roamers = Numbers(row["roamers"]),
                Keeper = Numbers(row["keeper"]).FirstOrDefault(),
                Prize = row["prize"] == "-" ? [] : Goods.List(row["prize"]),
            }),
    ];

    /// <summary>Names its picture: "quest/quest_" and this.</summary>
    public required string Scene { get; init; }

    /// <summary>The cards that its steps may drop.</summary>
    public required IReadOnlyList<int> Cards { get; init; }

    /// <summary>The bosses that may turn up on the way.</summary>
    public required IReadOnlyList<int> Roamers { get; init; }

    /// <summary>The boss that must be beaten at its end, or 0.</summary>
    public required int Keeper { get; init; }

    /// <summary>What the keeper leaves behind.</summary>
    public required IReadOnlyList<Goods> Prize { get; init; }

    public string MapId => Id[..Id.LastIndexOf('_')];

    public QuestMap Map => QuestMap.All.First(map => map.Id == MapId);

    public bool IsLair => Steps == 0;

    public bool IsNightmare => Map.Set == QuestMap.NightmareSet;

    /// <summary>The following quest of the same map.</summary>
    public Quest? Next => Map.Quests.SkipWhile(quest => quest.Id != Id).Skip(1).FirstOrDefault();

    /// <summary>Shown with its bosses, and the measure of what they pay.</summary>
    public int BossLevel => BossLevelAt(Strength);

    /// <summary>The loot table of its roamers.</summary>
    public string RoamerLoot => IsNightmare ? "quest.roamer.nightmare" : "quest.roamer";

    public static int BossLevelAt(int strength) => (int)Math.Max(1, Math.Sqrt(strength) / 3 - 3);

    public static Quest Named(string id) => All.FirstOrDefault(quest => quest.Id == id) ?? throw new Refusal(ErrorCode.NotThere);

    /// <summary>The quest of an id that a client sent, or a refusal if the player hasn't come so far.</summary>
    public static Quest Open(Player player, string id)
    {
        var quest = Named(id);
        Refusal.Unless(quest.Map.IsOpenTo(player) && player.Section<QuestLog>().Reached(quest.Map).Contains(quest), QuestError.Locked);
        return quest;
    }

    /// <summary>A boss as strong as those of this quest are. It isn't released yet.</summary>
    public Boss BossOf(int kind, double lives = 1)
    {
        var boss = Boss.Of(kind, BossLevel, Strength, lives);
        boss.Place = Id;
        return boss;
    }

    /// <summary>Stronger than its kind usually is, and a little more than a match. It drops twice as much.</summary>
    public Boss MutantOf(int kind)
    {
        var boss = Boss.Of(kind, BossLevel, (int)(Strength * MutantShare));
        (boss.Place, boss.Mutation) = (Id, 2);
        return boss;
    }

    private static int[] Numbers(string cell) =>
        cell == "-" ? [] : [.. cell.Split(' ').Select(number => int.Parse(number, CultureInfo.InvariantCulture))];
}
