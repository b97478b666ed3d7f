namespace Game.Events.Forests;

public sealed class MagicForestEntranceVO : BaseVO
{
    public ForestConfigVO config = new();

    /// <summary>The exploration under its forest's type; there is one at most.</summary>
    public Dictionary<string, ForestExploreVO>? forestPlayerInfo;

    public int isPartyNotSaved;

    public ForestExploreVO? CurrentForestPlayerInfo => forestPlayerInfo?.Values.FirstOrDefault();

    public bool IsInExploring => CurrentForestPlayerInfo is { status: > 0 };

    public void Init()
    {
        foreach ((string type, var exploration) in forestPlayerInfo ?? [])
            exploration.forestType = type;
    }
}
