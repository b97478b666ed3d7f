namespace Game.Cards.Sorting;

/// <summary>Opens or closes the sort panels of the list on screen.</summary>
[CommandFor(23, ApplicationFacade.MENU_OPTION_DECK_EDITOR_SORT)]
public sealed class SortCardsCommand : SimpleCommand
{
    /// <summary>The deck editor has a sort panel of its own.</summary>
    private const string SortInDeckEditor = "menu_option_deck_editor_sort_new";

    public override void Execute(INotification notification)
    {
        if (ProxyManager.GetProxy<ModuleStackProxy>()?.PeekModule() == ApplicationFacade.MODULE_NEW_DECK_EDITOR)
        {
            SendNotification(SortInDeckEditor);
            return;
        }

        foreach (var panel in MainContainer.instance?.Object.GetAll<SortSelector>() ?? [])
            panel.Toggle();
    }
}
