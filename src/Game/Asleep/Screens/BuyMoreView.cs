namespace Game.Asleep.Screens;

/// <summary>Makes its button open the gem shop.</summary>
public sealed class BuyMoreView : Component
{
    public void OnBuyClick() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.MODULE_BUY_GEMS);

    protected override void FirstShown() => Utils.BindButtonClickEvent(Object, nameof(OnBuyClick), Object);
}
