namespace LocalServer.Events;

internal static class CardTables
{
    /// <summary>The loot table of all cards with this many stars.</summary>
    public static string Of(int stars) => FormattableString.Invariant($"cards.{stars}");

    public static int[] IdsOf(int stars) => [.. Loot.Preview(Of(stars)).Select(chance => chance.Goods.Id)];
}
