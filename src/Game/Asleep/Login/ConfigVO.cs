namespace Game.Asleep.Login;

/// <summary>The settings of the anti-bot quiz.</summary>
public sealed class ConfigVO
{
    public List<int>? questionType;
    public List<List<int>>? answers;
    public int maxWrongCount;
}
