namespace Game.Decks.Editor;

/// <summary>Opens the deck editor on the party in the workspace, as the body of "module_new_deck_editor".</summary>
public sealed class DeckEditVO
{
    public static readonly DeckEditVO NormalFullEdit = new() { editMode = DeckEditMode.SimpleBase, locked = [false, false, false] };

    public DeckEditMode editMode;

    /// <summary>The squad that is shown first.</summary>
    public int editor;

    /// <summary>The squads that may not be edited; by default those that aren't open.</summary>
    public bool[]? locked;
}
