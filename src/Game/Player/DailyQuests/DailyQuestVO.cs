namespace Game.Player.DailyQuests;

/// <summary>Answer of "DailyService.getinfo": today's quests.</summary>
public partial class DailyQuestVO : BaseVO;
