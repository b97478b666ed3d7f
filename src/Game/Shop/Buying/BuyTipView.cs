namespace Game.Shop.Buying;

/// <summary>Explains how things are bought.</summary>
[StartupView(113, ApplicationFacade.MODULE_BUY_TIP)]
public sealed class BuyTipView : Component
{
    public const string AC_CLOSE = "ac_close";

    [SetByCode] public IActionHandler? actionHandler;

    public void OnCloseClick()
    {
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        actionHandler?.handleAction(AC_CLOSE);
    }
}
