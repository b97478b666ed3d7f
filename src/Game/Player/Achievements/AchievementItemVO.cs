namespace Game.Player.Achievements;

public sealed class AchievementItemVO
{
    private const int IdDigits = 4;
    private const int LargestId = 9999;

    public int ID;

    /// <summary>The achievement that this one follows; 0 for none.</summary>
    public int DependencyAchievementID;
    public int CurrentStep;
    public int TotalStep;
    public List<RewardBaseVO>? Rewards;
    public bool bClaimed;

    /// <summary>Without one the icon follows from the id.</summary>
    public string? imageName;

    public string GetTitle() => TextOf("name");

    public string GetDescription() => TextOf("exp");

    public string GetTips() => TextOf("tips");

    public int GetTotalStep() => TotalStep == 0 ? 100 : TotalStep;

    public bool IsCompleted() => bClaimed || CurrentStep >= TotalStep;

    public bool IsClaimable() => !bClaimed && CurrentStep >= GetTotalStep();

    private string TextOf(string kind)
    {
        if (ID > LargestId)
            Log.Error("The achievement ID is too large, it should be smaller than 10000!");
        string id = Utils.IntToString(ID);
        // No digit of a 0 counts.
        return DataStr.getString($"Achievement.{(ID > 0 ? id.PadLeft(IdDigits, '0') : new string('0', IdDigits) + id)}.{kind}");
    }
}
