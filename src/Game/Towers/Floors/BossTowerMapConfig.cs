namespace Game.Towers.Floors;

public static class BossTowerMapConfig
{
    /// <summary>The only tower.</summary>
    public const int towerId = 1;

    /// <summary>Of a cell, in the board's units.</summary>
    public const float width = 100, height = 100;

    /// <summary>The state of a cell where nothing is left to do.</summary>
    public const int INTERACTED_STATE = 1;

    public const string PLAYERSETTINGS_RECORD = "BOSSTOWERMAP_RECORD";
    public const string PLAYERSETTINGS_SEPARATOR = "|";
}
