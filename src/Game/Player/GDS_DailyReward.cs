namespace Game.Player;

public class GDS_DailyReward
{
}
