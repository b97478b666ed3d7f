namespace Game.MiniGames.SnowballFight;

/// <summary>Which cells a weapon reaches, as a player would draw it. The server alone decides what a throw hits.</summary>
public sealed class AttackRangeController
{
    public const int ATTACK_TYPE_SWORD = SnowballFightProxy.AtkTypeSword;
    public const int ATTACK_TYPE_ARROW = SnowballFightProxy.AtkTypeArrow;
    public const int ATTACK_TYPE_WAND = SnowballFightProxy.AtkTypeWand;

    private const int SwordReach = 2;

    private readonly Dictionary<int, Action<int>> AttackRangeHandlers;

    /// <summary>Emptied and filled again by every call.</summary>
    private readonly List<int> attckRange = [];

    public AttackRangeController() => AttackRangeHandlers = new()
    {
        [ATTACK_TYPE_SWORD] = AddLine,
        [ATTACK_TYPE_ARROW] = AddColumn,
        [ATTACK_TYPE_WAND] = _ => { },
    };

    /// <summary>The board's cells; only their number counts.</summary>
    public int[] Map { get; set; } = [];

    /// <summary>The cells of a row.</summary>
    public int Column { get; set; }

    /// <summary>The cells around a target. Some may lie outside the board or in the next row.</summary>
    public List<int> GetAttackRange(int type, int level, int target)
    {
        attckRange.Clear();
        if (AttackRangeHandlers.TryGetValue(type, out var add))
            add(target);
        else
            Log.Error($"AttackRange Doesn't Have This Type {type} ");
        return attckRange;
    }

    private void AddLine(int target) => attckRange.AddRange(Enumerable.Range(target - SwordReach, 2 * SwordReach + 1));

    private void AddColumn(int target)
    {
        for (int cell = target; cell < Map.Length; cell += Math.Max(1, Column))
            attckRange.Add(cell);
    }

    /// <summary>A place on the board.</summary>
    public record struct Node(int x, int y);
}
