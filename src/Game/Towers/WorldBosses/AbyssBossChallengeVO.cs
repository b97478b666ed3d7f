namespace Game.Towers.WorldBosses;

public class AbyssBossChallengeVO : BaseVO
{
    public int battleId;
}
