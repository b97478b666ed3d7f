namespace Game.Quests.Maps;

public class CityBaseVO
{
    /// <summary>Map set and number, such as "0_3"; of an event's map, the event's id.</summary>
    public string? id;

    public string? mapType;

    /// <summary>"normal" or "dream": the quest mode of an activity on the home screen.</summary>
    public string? eventModel;

    // From the top left corner of the world map's picture, y growing downwards.
    public int x;
    public int y;

    public bool locked;

    /// <summary>0 and 2 cities, 1 and 3 cities of a guild boss.</summary>
    public int imageType;

    /// <summary>Seconds left of a timed map when the record arrived.</summary>
    public int countdown = -1;

    /// <summary>When the record arrived.</summary>
    [NotOnWire] public float fixTime;

    public int realCountdown => countdown - (int)(Clock.RealTime - fixTime);
}
