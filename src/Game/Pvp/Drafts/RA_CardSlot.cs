namespace Game.Pvp.Drafts;

/// <summary>The place of a picked card; empty for the id 0.</summary>
public sealed class RA_CardSlot : Component, IContentById
{
    public Card card = null!;

    public void SetContent(int id)
    {
        card.SetActive(id != 0);
        card.SetContent(id);
    }
}
