namespace Game.Upgrades.Results;

[StartupMediator(44, ApplicationFacade.MODULE_FOIL_RESULT)]
public sealed class FoilResultMediator(EvolveResultView view) : EvolveResultMediator("foil_result_mediator", view)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_FOIL_RESULT;

    public override string GetAnimModule() => ApplicationFacade.MODULE_FOIL_CARD_ANIM;
}
