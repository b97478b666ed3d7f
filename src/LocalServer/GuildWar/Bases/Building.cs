using System.Text.Json.Serialization;

namespace LocalServer.GuildWar.Bases;

/// <summary>A building of a guild's base.</summary>
public sealed class Building
{
    private const int UpgradesPerLevel = 4;

    /// <summary>Requests name it by this; it stays when the building is moved.</summary>
    public int Index { get; set; }

    public int Type { get; set; }

    public int Column { get; set; }

    public int Row { get; set; }

    public Dictionary<UpgradeKind, Construction> Works { get; set; } = [];

    [JsonIgnore]
    public BuildingKind Kind => BuildingKind.All[Type];

    public int LevelAt(long now) => Math.Min(1 + Works.Values.Sum(work => work.LevelAt(now)) / UpgradesPerLevel, BuildingKind.HighestLevel);

    /// <summary>What an upgrade gives; 0 for one that the building doesn't have.</summary>
    public int Bonus(UpgradeKind upgrade, long now) => (Works.GetValueOrDefault(upgrade)?.LevelAt(now) ?? 0) * BaseUpgrade.All[upgrade].Step;

    public int LifeAt(long now) => Kind.Life * (100 + Bonus(UpgradeKind.Health, now)) / 100;

    public int PostsAt(bool forDefenders, long now) => forDefenders ? Kind.Defenders + Bonus(UpgradeKind.Slots, now) : Kind.Attackers;

    /// <summary>A copy that later donations and moves leave as it is.</summary>
    public Building Frozen(long now) => new()
    {
        Index = Index, Type = Type, Column = Column, Row = Row,
        Works = Works.ToDictionary(work => work.Key, work => new Construction { Paid = work.Value.LevelAt(now) }),
    };

    /// <summary>As maps show it.</summary>
    public JsonObject ToJson(long now, int life, int attackers, int defenders) => new()
    {
        ["index"] = Index, ["id"] = Index, ["type"] = Type, ["level"] = LevelAt(now), ["xPosition"] = Column, ["yPosition"] = Row,
        ["attackSlotCount"] = attackers, ["attackSlotMax"] = PostsAt(forDefenders: false, now),
        ["defendSlotCount"] = defenders, ["defendSlotMax"] = PostsAt(forDefenders: true, now),
        ["LifePoint"] = life, ["LifePointMax"] = LifeAt(now),
    };

    /// <summary>With those who are posted in it.</summary>
    public JsonObject ToDetail(Turn turn, int life, IReadOnlyCollection<Soldier> crew)
    {
        var detail = ToJson(turn.Now, life, Standing(defenders: false), Standing(defenders: true));
        (detail["lp"], detail["maxLp"]) = (life, LifeAt(turn.Now));
        (detail["attackSlot"], detail["attackSlotNum"]) = (Posts(defenders: false), Standing(defenders: false));
        (detail["defendSlot"], detail["defendSlotNum"]) = (Posts(defenders: true), Standing(defenders: true));
        return detail;

        int Standing(bool defenders) => crew.Count(soldier => soldier.Post.IsDefender == defenders && soldier.Life > 0);

        JsonArray Posts(bool defenders) =>
            Wire.List(crew.Where(soldier => soldier.Post.IsDefender == defenders).Select(soldier => soldier.ToJson(turn)));
    }
}
