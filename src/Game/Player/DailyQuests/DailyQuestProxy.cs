namespace Game.Player.DailyQuests;

/// <summary>The daily quests and their rewards.</summary>
[StartupModel(44)]
public partial class DailyQuestProxy() : Proxy(NAME)
{
    public const string NAME = "DailyQuestProxy";
}
