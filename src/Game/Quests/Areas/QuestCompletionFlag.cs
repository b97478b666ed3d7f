namespace Game.Quests.Areas;

/// <summary>How things stand with the reward for completing a map.</summary>
public enum QuestCompletionFlag
{
    UnFinished = 0,
    Claimed = 1,
    UnClaimed = 2,
}
