namespace Game.Decks.Editor;

/// <summary>For a feature that reads the slots itself when it hears <see cref="ApplicationConstants.MENU_OPTION_COMMON_SAVE"/>.</summary>
[EditMode(DeckEditMode.SimpleBase)]
public sealed class SimpleBaseMode : PartyEditMode
{
    public override void Save(string? followUp)
    {
        SendNotification(ApplicationFacade.POP_MODULE_STACK);
        SendNotification(ApplicationConstants.MENU_OPTION_COMMON_SAVE);
    }
}
