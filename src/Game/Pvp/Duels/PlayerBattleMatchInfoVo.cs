namespace Game.Pvp.Duels;

public class PlayerBattleMatchInfoVo : BaseVO
{
    public List<PlayerBattleSingleMatchInfoVo>? games;
}
