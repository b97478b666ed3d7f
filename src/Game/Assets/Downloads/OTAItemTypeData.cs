namespace Game.Assets.Downloads;

/// <summary>An item of a reward that is shown with downloaded art.</summary>
public partial class OTAItemTypeData
{
    public int type;
    public int subtype;
    public string? name;
    public string? desc;
    public string? fix_icon;

    /// <summary>Fills in what to show for the item.</summary>
    public virtual void fixData()
    {
        string shownName = name ?? "", description = desc ?? "", icon = fix_icon ?? "";
        ResourcePathConfig.ItemPathConfig(type, subtype, ref shownName, ref description, ref icon);
        (name, desc, fix_icon) = (shownName, description, icon);
    }
}
