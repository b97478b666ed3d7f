namespace Game.Battle.Replays;

public sealed class SaveBattleReplayVO : BaseVO
{
    /// <summary>The slot as it is now.</summary>
    public BattleReplayItemVO? replay;
}
