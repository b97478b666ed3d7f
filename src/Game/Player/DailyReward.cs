namespace Game.Player;

public class DailyReward
{
}
