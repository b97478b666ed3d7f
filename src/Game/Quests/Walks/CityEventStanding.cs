namespace Game.Quests.Walks;

/// <summary>The player's score in a city event, and the reward that waits at the next grade.</summary>
/// <param name="ScoreItem">The item in which the event counts.</param>
public sealed record CityEventStanding(int ScoreItem, int Score, int Rank, int GradeScore, QuestRewardNewVO? GradeReward);
