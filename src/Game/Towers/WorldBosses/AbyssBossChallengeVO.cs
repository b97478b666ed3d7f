namespace Game.Towers.WorldBosses;

public sealed class AbyssBossChallengeVO : BaseVO
{
    public int battleId;
}
