namespace Game.Upgrades.Workshops;

/// <summary>Leaves all workshops and equipment screens that lie on each other, and goes home.</summary>
[CommandFor(22, ApplicationFacade.MENU_OPTION_UPGRADE_BACK)]
public sealed class UpgradeBackCommand : SimpleCommand
{
    public override void Execute(INotification notification)
    {
        HashSet<string> workshops =
        [
            ApplicationFacade.MODULE_EVOLVE_HOME, ApplicationFacade.MODULE_EVOLVE_SELL_CARD, ApplicationFacade.MODULE_CARD_ENHANCE,
            ApplicationFacade.MODULE_CARD_FOIL, ApplicationFacade.MODULE_CARD_EMBED, ApplicationFacade.MODULE_CARD_DECOMPOSE,
            ApplicationFacade.MODULE_EVOLVE_EVOLVE,
            ApplicationFacade.MODULE_EQUIPMENT_FIT, ApplicationFacade.MODULE_EQUIPMENT, ApplicationFacade.MODULE_EQUIPMENT_UPGRADE,
            ApplicationFacade.MODULE_CLASS_VIEW, ApplicationFacade.MODULE_ENTER_EQUIPMENT_RESOLVE,
        ];
        SendNotification(ApplicationFacade.POP_MODULE_STACK_IGNORE, new ModulePopVO { ignores = workshops });
        SendNotification(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_HOME);
    }
}
