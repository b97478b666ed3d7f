namespace Game.Player.Achievements;

public class AchievementClaimVO : BaseVO
{
    public int ID;
    public bool bClaimSuccessfully;
}
