namespace Game.Battle.Versus;

/// <summary>The price of a fight, wherever it is shown, checked or paid.</summary>
public static class BattleCost
{
    /// <summary>The mana that it takes with a party of this cost.</summary>
    /// <param name="limit">The most that this fight costs; 0 or less for no limit.</param>
    public static int ManaFor(int partyCost, int limit) => limit > 0 ? Math.Min(limit, partyCost) : partyCost;
}
