namespace Game.GuildWar.Bases;

/// <summary>The guild's choice of a battle time.</summary>
public sealed class GvGGetTimeVO : BaseVO
{
    public int duration;
    public int selectedTimeId;
    public List<GvGTimeVO>? optionalTimes;

    public GvGTimeVO? GetTimeVO(int tid) => optionalTimes?.Find(time => time.timeId == tid);

    public GvGTimeVO? GetCurrentTimeVO() => GetTimeVO(selectedTimeId);
}
