namespace Game.Player;

public sealed class UnlockConditionExtra
{
    public int type;
    public int subtype;
}
