using LocalServer.Social.Post;

namespace LocalServer.Quests;

/// <summary>How far the player has come on the world map.</summary>
public sealed class QuestLog
{
    /// <summary>By quest id; only those that were begun.</summary>
    public Dictionary<string, QuestState> Quests { get; set; } = [];

    /// <summary>The maps whose reward was taken.</summary>
    public List<string> ClaimedMaps { get; set; } = [];

    /// <summary>The map that was finished last, until its list of areas has said so.</summary>
    public string? JustFinished { get; set; }

    /// <summary>To read; <see cref="Begin"/> gives the state to change.</summary>
    public QuestState this[Quest quest] => Quests.GetValueOrDefault(quest.Id) ?? new QuestState();

    public QuestState Begin(Quest quest) => Quests[quest.Id] = this[quest];

    public bool HasFinished(QuestMap map) => map.Quests.All(quest => this[quest].IsFinished);

    /// <summary>Finished, and every card found.</summary>
    public bool HasCompleted(QuestMap map) => map.Quests.All(quest => this[quest].IsFinished && this[quest].Cards.Count >= quest.Cards.Count);

    /// <summary>The finished quests of a map and the one after them.</summary>
    public IEnumerable<Quest> Reached(QuestMap map) => map.Quests.Take(map.Quests.TakeWhile(quest => this[quest].IsFinished).Count() + 1);

    public void Finish(Player player, Quest quest)
    {
        Begin(quest).IsFinished = true;
        player.Did(Deed.QuestFinished, subject: quest.Map.Number);
        player.Did(Deed.QuestWalked);
        if (quest.Next != null)
            return;
        player.Did(Deed.MapFinished, subject: quest.Map.Number);
        JustFinished = quest.MapId;
        if (quest == Quest.All[^1])
            Mail.Notify(player, "tale_over").SenderKey = "npc.name.1";
    }

    /// <summary>A step on a finished road. Its end is reached again after as many as it has.</summary>
    public void StepAgain(Player player, Quest quest)
    {
        var state = Begin(quest);
        state.StepsAgain = (state.StepsAgain + 1) % quest.Steps;
        if (state.StepsAgain == 0)
            player.Did(Deed.QuestWalked);
    }

    /// <summary>What was finished today counts for the day's task, as it did before roads counted again.</summary>
    [TakesOver("Tallies.QuestFinished")]
    public static void TakeOver(EarlierDay day) => day.Player.Did(Deed.QuestWalked, day.Player.Tally(Deed.QuestFinished, DeedSpan.Day));

    /// <summary>The rich player has walked all but the last map of each set that their level opens, and may claim the first.</summary>
    [StartsWith(StartingState.Rich)]
    public static void TravelFar(Player player)
    {
        int level = player.Section<Progress>().Level;
        foreach (var map in QuestMap.All.Where(map => map.Level <= level).GroupBy(map => map.Set).SelectMany(set => set.SkipLast(1)))
        {
            foreach (var quest in map.Quests)
            {
                var found = map.Number == 0 ? quest.Cards : quest.Cards.Skip(1);
                player.Section<QuestLog>().Quests[quest.Id] = new QuestState { Steps = quest.Steps, IsFinished = true, Cards = [.. found] };
            }
        }
    }
}
