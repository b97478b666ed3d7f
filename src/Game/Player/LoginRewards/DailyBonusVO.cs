namespace Game.Player.LoginRewards;

public sealed class DailyBonusVO
{
    public int day;
    public int qny;
    public int maxDay;

    /// <summary>Seconds until the bonus can be collected. Below 0 it can be, for that many seconds more.</summary>
    public int countDown;

    public RewardVO? reward;
}
