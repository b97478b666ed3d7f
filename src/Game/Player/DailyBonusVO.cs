namespace Game.Player;

public class DailyBonusVO
{
}
