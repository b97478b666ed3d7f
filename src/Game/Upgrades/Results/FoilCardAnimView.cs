namespace Game.Upgrades.Results;

/// <summary>Sparks gather, and the card steps out of them with its new shine.</summary>
[StartupView(51, ApplicationFacade.MODULE_FOIL_CARD_ANIM, Template = "Views/Upgrades/FoilAnimation")]
public sealed class FoilCardAnimView : UpgradeCardAnimView;
