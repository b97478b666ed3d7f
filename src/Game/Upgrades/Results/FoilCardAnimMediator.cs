namespace Game.Upgrades.Results;

[StartupMediator(48, ApplicationFacade.MODULE_FOIL_CARD_ANIM)]
public sealed class FoilCardAnimMediator(FoilCardAnimView view) : UpgradeCardAnimMediator("FoilCardAnimMediator", view, SoundName.ON_CARDAWAKENING)
{
    public override string GetModuleName() => ApplicationFacade.MODULE_FOIL_CARD_ANIM;
}
