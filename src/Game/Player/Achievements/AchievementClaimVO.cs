namespace Game.Player.Achievements;

public sealed class AchievementClaimVO : BaseVO
{
    public int ID;
    public bool bClaimSuccessfully;
}
