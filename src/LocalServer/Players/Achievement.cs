using LocalServer.World;

namespace LocalServer.Players;

/// <summary>Something to be proud of. Its texts are "achievement.ID.name", ".exp" and ".tips", with four digits.</summary>
/// <param name="After">The achievement that comes before it; 0 for the first of a chain.</param>
internal sealed record Achievement(int Id, int After, Goal Goal, Goods[] Rewards)
{
    public static IReadOnlyList<Achievement> All { get; } = [.. DataRow.Read(DataFiles.PathOf("Players", "achievements.table"))
        .Select(row => new Achievement(row.Number("id"), row.Number("after"), Goal.Read(row, DeedSpan.Ever), Goods.List(row["rewards"])))];
}
