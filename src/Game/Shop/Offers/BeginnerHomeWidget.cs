namespace Game.Shop.Offers;

/// <summary>The way back to the beginner offer, with its time left.</summary>
public sealed class BeginnerHomeWidget : Component
{
    public const string AC_CLICK = "item_click";

    public Label time = null!;

    [SetByCode, NotCopied] public IActionHandler? actionHandler;

    private void OnClick() => actionHandler?.handleAction(AC_CLICK, null, this);
}
