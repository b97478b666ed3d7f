namespace Game.Player;

public class UnlockConditionExtra
{
}
