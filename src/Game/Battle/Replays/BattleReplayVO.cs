namespace Game.Battle.Replays;

/// <summary>A stored battle, with the background and the music that it was first seen with.</summary>
public sealed class BattleReplayVO : BaseVO
{
    public BattleInfoVO? battle;

    /// <summary>A series.</summary>
    public List<BattleInfoVO>? battles;

    /// <summary>The path of a built-in picture, or the name of a downloaded one.</summary>
    public string? bg;

    public string? music;
}
