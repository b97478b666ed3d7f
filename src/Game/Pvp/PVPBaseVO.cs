namespace Game.Pvp;

public class PVPBaseVO
{
}
