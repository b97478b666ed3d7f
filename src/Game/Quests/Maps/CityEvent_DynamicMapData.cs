namespace Game.Quests.Maps;

/// <summary>Details of a special map on the world map.</summary>
public sealed class CityEvent_DynamicMapData
{
    public string? name;
    public string? cityIconName;
    public string? eventIconName;

    /// <summary>Seconds until the map disappears, when the record arrived.</summary>
    public int hideCountdown;

    /// <summary>Seconds before disappearing during which the countdown already shows zero.</summary>
    public int hideDurtion = 60;

    public int starCount;
    public int starTotal;

    /// <summary>1 when only the countdown disappears, not the map.</summary>
    public int dontHide;

    /// <summary>When the record arrived.</summary>
    [NotOnWire] public float fixTime;

    public int realHideCountdown => hideCountdown - (int)(Clock.RealTime - fixTime);
}
