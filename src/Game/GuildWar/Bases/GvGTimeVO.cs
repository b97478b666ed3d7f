namespace Game.GuildWar.Bases;

public sealed class GvGTimeVO
{
    public int timeId;

    /// <summary>Hour of the day in UTC.</summary>
    public int time;
}
