namespace Game.Quests;

/// <summary>A floor of a boss tower.</summary>
public sealed class GDS_Floor
{
    public int towerId;
    public int floorId;
    public int orderId;

    /// <summary>The floor's <see cref="BossTowerMapVO"/> as JSON.</summary>
    public string? data;

    public string? battleBg;
    public string? vsBg;
    public string? soundName;
    public int difficultyLevel;
}
