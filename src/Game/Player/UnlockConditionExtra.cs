namespace Game.Player;

public class UnlockConditionExtra
{
    public int type;
    public int subtype;
}
