namespace Game.Pvp.Drafts;

/// <summary>A combo on offer, or in a slot, which has room for its icon only.</summary>
public sealed class RA_ComboItem : Component, IContentById
{
    public ComboSimpleView icon = null!;
    public ComboDescView? description;

    public void SetContent(int id)
    {
        icon.SetContent(id);
        description?.SetContent(id);
    }
}
