namespace Game.Login.HumanChecks;

/// <summary>A question of the anti-bot quiz: which of six pictures shows what is asked for?</summary>
public sealed class QuestionVO
{
    /// <summary>What is asked for, 1 to 6.</summary>
    public int questionType;

    /// <summary>The picture at each place.</summary>
    public int[] questionIcons = new int[6];
}
