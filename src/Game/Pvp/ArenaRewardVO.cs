namespace Game.Pvp;

public class ArenaRewardVO
{
}
