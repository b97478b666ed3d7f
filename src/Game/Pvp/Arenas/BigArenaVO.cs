namespace Game.Pvp.Arenas;

/// <summary>The arenas that are open together.</summary>
public sealed class BigArenaVO : BaseVO
{
    public int bigArenaId;
    public string? bigArenaName;
    public string? bigDesc;
    public List<SmallArenaVO>? children;

    /// <summary>Seconds in which battles still bring the special item; negative when they don't.</summary>
    public int specialItemCountdown = -1;

    public int specialItemId;
    public MightPool? mightPool;

    public void FixData() => children?.ForEach(arena => arena.FixData());
}
