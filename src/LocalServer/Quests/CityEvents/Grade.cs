using LocalServer.World;

namespace LocalServer.Quests.CityEvents;

/// <summary>A score of the city event that pays a reward as soon as it is reached.</summary>
public sealed record Grade(int Score, Goods Reward)
{
    private static readonly Grade[] Listed =
        [.. DataRow.Read(DataFiles.PathOf("Quests", "cityEventGrades.table")).Select(
            row => new Grade(row.Number("score"), Goods.Parse(row["reward"])))];

    /// <summary>The first grade above this score. The last one of the table comes again and again, as far apart as the last two.</summary>
    public static Grade Above(int score)
    {
        if (Array.Find(Listed, grade => grade.Score > score) is { } listed)
            return listed;
        int gap = Listed[^1].Score - Listed[^2].Score;
        return Listed[^1] with { Score = score + gap - (score - Listed[^1].Score) % gap };
    }
}
