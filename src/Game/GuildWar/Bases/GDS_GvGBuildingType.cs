namespace Game.GuildWar.Bases;

public sealed class GDS_GvGBuildingType
{
    public int type;

    // Text keys.
    public string? name;
    public string? desc;

    public int destroy_pts;

    /// <summary>Pictures: first the damaged building, then the sound one of level 0, 1, 2 ...</summary>
    public List<string>? modelsName;
}
