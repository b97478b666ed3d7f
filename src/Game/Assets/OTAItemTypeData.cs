namespace Game.Assets;

/// <summary>An item of a reward that is shown with downloaded art.</summary>
public partial class OTAItemTypeData
{
    public int type;
    public int subtype;
    public string? name;
    public string? desc;
    public string? fix_icon;
}
