namespace Game.Data;

public class UP_SEEDVO : BaseVO
{
}
