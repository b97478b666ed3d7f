namespace Game.Platform.GameServices;

public class GoogleQuestRewardResultVO : BaseVO
{
    public string? questId;

    /// <summary>1 when the reward was given.</summary>
    public int status;
}
