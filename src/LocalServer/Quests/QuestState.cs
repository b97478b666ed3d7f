namespace LocalServer.Quests;

/// <summary>What a player has done in one quest.</summary>
public sealed class QuestState
{
    /// <summary>Never more than the quest has, though it can be walked on for its drops.</summary>
    public int Steps { get; set; }

    /// <summary>Those since its end was last reached.</summary>
    public int StepsAgain { get; set; }

    /// <summary>Walked to its end, and its keeper beaten.</summary>
    public bool IsFinished { get; set; }

    /// <summary>The quest's cards that were found here.</summary>
    public List<int> Cards { get; set; } = [];

    /// <summary>The id of the boss that bars the way; 0 before and after.</summary>
    public int Keeper { get; set; }
}
