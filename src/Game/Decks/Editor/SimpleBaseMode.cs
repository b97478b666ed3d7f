namespace Game.Decks.Editor;

/// <summary>For a feature that reads the slots itself when it hears <see cref="COMMON_SAVE"/>.</summary>
[EditMode(DeckEditMode.SimpleBase)]
public sealed class SimpleBaseMode : PartyEditMode
{
    public const string COMMON_SAVE = "menu_option_common_save";

    public override void Save(string? followUp)
    {
        SendNotification(ApplicationFacade.POP_MODULE_STACK);
        SendNotification(COMMON_SAVE);
    }
}
