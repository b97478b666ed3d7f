namespace LocalServer.Rewards;

/// <summary>One thing that a table can give.</summary>
/// <param name="Goods">With the highest count, where the count varies.</param>
/// <param name="Chance">How often one draw brings it, 1 for always.</param>
/// <param name="Tier">The group in which previews show it; 1 is the best.</param>
public readonly record struct LootChance(Goods Goods, double Chance, int Tier);
