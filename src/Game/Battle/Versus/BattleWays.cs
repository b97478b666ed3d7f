using System.Reflection;

namespace Game.Battle.Versus;

/// <summary>A class with static methods that have <see cref="FightsAttribute"/> or <see cref="RetreatsFromAttribute"/>.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class BattlesAttribute : Attribute;

/// <summary>The method takes a <see cref="BattleOrder"/> and sends the request for this kind of battle.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class FightsAttribute(BattleKind kind) : Attribute
{
    public BattleKind Kind => kind;
}

/// <summary>
/// The method takes the <see cref="VersusVO"/> and runs when the player retreats from this kind of battle. It has to see to it
/// that the versus screen closes. Kinds without one simply close it.
/// </summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class RetreatsFromAttribute(BattleKind kind) : Attribute
{
    public BattleKind Kind => kind;
}

/// <summary>What the modes do when the player fights or retreats. Each declares its own in its folder.</summary>
public static class BattleWays
{
    private static readonly MethodInfo[] Methods = typeof(BattleWays).Assembly.GetTypes()
        .Where(static type => type.IsDefined(typeof(BattlesAttribute)))
        .SelectMany(static type => type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic))
        .ToArray();

    private static readonly Dictionary<BattleKind, Action<BattleOrder>> Fights = Collect<FightsAttribute, BattleOrder>(static entry => entry.Kind);
    private static readonly Dictionary<BattleKind, Action<VersusVO>> Retreats = Collect<RetreatsFromAttribute, VersusVO>(static entry => entry.Kind);

    /// <summary>Sends the request of the battle's mode. When no mode has declared one, the order fails.</summary>
    public static void Fight(BattleOrder order)
    {
        if (Fights.TryGetValue(order.Versus.Kind, out var fight))
        {
            fight(order);
            return;
        }

        Log.Error($"Nobody fights a battle of the kind {order.Versus.Kind}");
        order.Failed();
    }

    /// <summary>False when the battle's mode has no retreat of its own.</summary>
    public static bool Retreat(VersusVO versus)
    {
        if (!Retreats.TryGetValue(versus.Kind, out var retreat))
            return false;

        retreat(versus);
        return true;
    }

    private static Dictionary<BattleKind, Action<T>> Collect<TEntry, T>(Func<TEntry, BattleKind> kindOf) where TEntry : Attribute => Methods
        .SelectMany(
            method => method.GetCustomAttributes<TEntry>().Select(entry => KeyValuePair.Create(kindOf(entry), method.CreateDelegate<Action<T>>())))
        .ToDictionary();
}
