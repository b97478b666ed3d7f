using Engine.Text;
using LocalServer.Players.Daily;
using LocalServer.World;

namespace LocalServer.Players;

/// <summary>The texts of achievements and daily quests, from their tables in each language.</summary>
public sealed class GoalBook : IWorldBook
{
    private static readonly string[] Steps = ["I", "II", "III", "IV", "V"];

    public void AddTexts(TextBook texts)
    {
        var chains = Rows("achievements", texts).ToDictionary(row => row.Choice<Deed>("deed"));
        foreach (var (achievement, step) in Achievement.All.GroupBy(one => one.Goal.Deed).SelectMany(chain => chain.Zip(Steps)))
        {
            var row = chains[achievement.Goal.Deed];
            string key = $"achievement.{achievement.Id:0000}";
            texts.Add($"{key}.name", $"{row["name"]} {step}");
            texts.Add($"{key}.exp", row["goal"].Replace("{0}", Numerals.Write(achievement.Goal.Total)));
            texts.Add($"{key}.tips", row["tip"]);
        }

        var quests = Rows("dailyQuests", texts).ToDictionary(row => row.Number("id"));
        foreach (int id in DailyQuest.All.Select(quest => quest.Id))
        {
            texts.Add($"dailyquest.name.{id}", quests[id]["name"]);
            texts.Add($"dailyquest.goal.{id}", quests[id]["goal"] + ": {0}/{1}");
            texts.Add($"dailyquest.desc.{id}", quests[id]["line"]);
        }
    }

    private static IEnumerable<DataRow> Rows(string table, TextBook texts) =>
        DataRow.Read(DataFiles.PathOf("Players", $"{table}.{texts.Language}.table"));
}
