namespace Game.Cards.Sorting;

/// <summary>Opens or closes the sort panels of the list on screen.</summary>
[CommandFor(23, ApplicationFacade.MENU_OPTION_DECK_EDITOR_SORT)]
public sealed class SortCardsCommand : SimpleCommand
{
    public override void Execute(INotification notification)
    {
        // The deck editor has a sort panel of its own.
        if (ProxyManager.GetProxy<ModuleStackProxy>()?.PeekModule() == ApplicationFacade.MODULE_NEW_DECK_EDITOR)
        {
            SendNotification(ApplicationConstants.MENU_OPTION_DECK_EDITOR_SORT_NEW);
            return;
        }

        foreach (var panel in MainContainer.instance?.Object.GetAll<SortSelector>() ?? [])
            panel.Toggle();
    }
}
