namespace Game.Battle.Replays;

/// <summary>The player's replays.</summary>
public sealed class GetBattleReplayListVO : BaseVO
{
    /// <summary>The filled slots, in any order.</summary>
    public List<BattleReplayItemVO> replays = [];

    /// <summary>The number of slots.</summary>
    public int maxCount;

    [NotOnWire] public BattleReplayEditMode editMode;

    public BattleReplayItemVO? Get(int index) => replays.Find(replay => replay.index == index);

    public void Remove(int index) => replays.RemoveAll(replay => replay.index == index);

    public void Replace(BattleReplayItemVO replay)
    {
        Remove(replay.index);
        replays.Add(replay);
    }
}
