namespace Game.Home.EventCentre;

public sealed class EventItemInfo
{
    public int id;
    public string? start;
    public string? end;
    public int downCount;

    /// <summary>When the event ends, in seconds since 1970; follows from <see cref="leftSec"/> when that is given.</summary>
    public long endTime;

    /// <summary>Seconds that were left when the reply was made.</summary>
    public long leftSec;

    public string? name;
    public string? content;

    /// <summary>The picture on the home screen.</summary>
    public string? img1;

    /// <summary>The picture in the list.</summary>
    public string? img2;

    /// <summary>The banner.</summary>
    public string? img3;

    public List<RewardVO>? rewards;

    /// <summary>The module that the event leads to.</summary>
    public string? direct;

    /// <summary>What that module is given; also the name by which others select the event.</summary>
    public string? posID;

    public bool isAlways;
    public List<ArenaReqVO>? limit;

    /// <summary>Set for an event that rewards spending.</summary>
    public EventConsumptionInfo? consumptionInfo;

    /// <summary>Something can be claimed there.</summary>
    public bool HasGift => !IsOver && consumptionInfo is { HasGift: true };

    /// <summary>Nothing says that it still runs.</summary>
    public bool IsOver => !isAlways && endTime < Utils.getUnixTime_UTC_NOW();
}
