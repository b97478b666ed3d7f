namespace Game.Towers;

public class TowerMapClaimRet
{
}
