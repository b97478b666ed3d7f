namespace Game.Pvp.Arenas;

/// <summary>An arena with the rivals on offer.</summary>
public sealed class FightingRoomVO : BaseVO
{
    public List<ArenaRivalItemVO>? rivals;
    public SmallArenaVO? smallArena;
    public MightPool? mightPool;

    public void FixData()
    {
        smallArena?.FixData();
        if (smallArena is { battleMaxCount: > 0, battleLeftCount: < 1 })
            rivals?.ForEach(rival => rival.useUpBattleTimes = true);
    }
}
