namespace Game.Decks.Profiles;

/// <summary>What the text of the saved parties holds.</summary>
public class DeckLocalProfile
{
    public List<DeckProfileOption?>? options = [];
}
