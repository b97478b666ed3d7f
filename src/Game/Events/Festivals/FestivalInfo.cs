namespace Game.Events.Festivals;

/// <summary>The festival that is on.</summary>
public sealed class FestivalInfo
{
    public int id;
    public int left_sec;

    /// <summary>1 for Halloween, 2 for Christmas.</summary>
    public int type;
}
