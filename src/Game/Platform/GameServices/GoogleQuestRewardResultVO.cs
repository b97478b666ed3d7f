namespace Game.Platform.GameServices;

public sealed class GoogleQuestRewardResultVO : BaseVO
{
    public string? questId;

    /// <summary>1 when the reward was given.</summary>
    public int status;
}
