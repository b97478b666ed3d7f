namespace Game.Player;

public class OtherInfoVO
{
}
