namespace Game.Events.Forests;

public sealed class ForestExploreVO
{
    /// <summary>The second at which it started.</summary>
    public int updateStatuesTime;

    public int status;

    /// <summary>The item strings of what has been gathered so far.</summary>
    public string? reward;

    [NotOnWire] public long FinishedTime;
    [NotOnWire] public string? forestType;

    public List<BaseItemVO> BaseItemRewards => field ??= ItemHelper.ConvertToBaseItemVoArray(reward) ?? [];
}
