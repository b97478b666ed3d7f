using LocalServer.Cards;
using LocalServer.World;

namespace LocalServer.Players;

/// <summary>Something to be proud of. Its texts are "achievement.ID.name", ".exp" and ".tips", with four digits.</summary>
/// <param name="After">The achievement that comes before it; 0 for the first of a chain.</param>
internal sealed record Achievement(int Id, int After, AchievementMeasure Measure, int Total, Goods[] Rewards)
{
    public static IReadOnlyList<Achievement> All { get; } = [.. DataRow.Read(DataFiles.PathOf("Players", "achievements.table"))
        .Select(row => new Achievement(
            row.Number("id"), row.Number("after"), row.Choice<AchievementMeasure>("measure"), row.Number("total"), Goods.List(row["rewards"])))];

    public int Progress(Player player) => Math.Min(Total, Measure switch
    {
        AchievementMeasure.Level => player.Section<Progress>().Level,
        AchievementMeasure.Cards => player.Section<Handbook>().Cards.Count,
        AchievementMeasure.Mornings => player.Section<LoginBonus>().DaysTaken,
        AchievementMeasure.CardLevel => player.Section<CardCollection>().Cards.Select(c => c.Level).DefaultIfEmpty().Max(),
        _ => 0,
    });
}
