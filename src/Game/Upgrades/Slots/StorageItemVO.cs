namespace Game.Upgrades.Slots;

/// <summary>Anything that a slot can hold.</summary>
public class StorageItemVO
{
    /// <summary>0 for the normal border, 1 for the golden one.</summary>
    public int borderType;

    /// <summary>The id of this very piece.</summary>
    public int gid;

    /// <summary>Fills what is needed to show the record.</summary>
    public virtual void fixData()
    {
    }
}
