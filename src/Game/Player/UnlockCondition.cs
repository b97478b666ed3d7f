namespace Game.Player;

public class UnlockCondition
{
}
