namespace Game.Towers;

public class BossTowerMapBattleVO
{
}
