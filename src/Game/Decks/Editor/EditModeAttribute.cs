namespace Game.Decks.Editor;

/// <summary>Says which mode a <see cref="PartyEditMode"/> serves.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class EditModeAttribute(DeckEditMode mode) : Attribute
{
    public DeckEditMode Mode => mode;
}
