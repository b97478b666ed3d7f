namespace Game.Pvp.Duels;

public class PlayerBattleMatchInfoVo : BaseVO
{
    public List<PlayerBattleSingleMatchInfoVo>? games;

    /// <summary>Comes along with the player's own reports.</summary>
    public PlayerBattleSinglePlayerInfoVo? userinfo;
}
