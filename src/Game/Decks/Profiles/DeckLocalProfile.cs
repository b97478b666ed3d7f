namespace Game.Decks.Profiles;

/// <summary>What the text of the saved parties holds.</summary>
public sealed class DeckLocalProfile
{
    public List<DeckProfileOption?>? options = [];
}
