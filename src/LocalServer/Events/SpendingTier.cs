using LocalServer.World;

namespace LocalServer.Events;

/// <summary>A reward for spending this much in one edition of an event.</summary>
internal sealed record SpendingTier(int Id, int Event, int Amount, Goods[] Rewards)
{
    public static IReadOnlyList<SpendingTier> All { get; } = [.. DataRow.Read(DataFiles.PathOf("Events", "spending.table"))
        .Select(row => new SpendingTier(row.Number("id"), row.Number("event"), row.Number("amount"), Goods.List(row["rewards"])))];
}
