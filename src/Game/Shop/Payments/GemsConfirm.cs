namespace Game.Shop.Payments;

/// <summary>Asks whether something is worth its gems. A part for screens; its "+" leads to the gem shop.</summary>
public sealed class GemsConfirm : Component
{
    private const string Gems = "gems";

    public Label costLabel = null!;
    public Label descLabel = null!;
    public PictureButton buyButton = null!;

    /// <summary>Shown to a player who has too few.</summary>
    public ViewObject addButton = null!;

    /// <summary>Only for "gems" is there a shop to send the player to.</summary>
    public string costType = Gems;

    private bool isAffordable;
    private Action? confirmed;

    public void SetContent(int cost, string description, Action callback)
    {
        isAffordable = PlayerInfoProxy.Instance?.GetResourceByName(Gems) >= cost;
        costLabel.Text = (isAffordable ? "[00ff00]" : "[ff0000]") + Utils.IntToString(cost) + "[-]";
        descLabel.Text = description;
        buyButton.isEnabled = isAffordable;
        addButton.Active = !isAffordable && costType == Gems;
        confirmed = callback;
        SetActive(true);
    }

    public void OnAddClick()
    {
        // Closed either way, for after a purchase it would go on saying that the player can't pay.
        SetActive(false);
        if (isAffordable)
            confirmed?.Invoke();
        else if (costType == Gems)
            ProxyManager.GetProxy<PaymentProxy>()?.Payouts();
    }

    public void OnCloseClick() => SetActive(false);
}
