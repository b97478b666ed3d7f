namespace Game.Pvp;

public class ArenaReqVO
{
}
