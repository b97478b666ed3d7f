namespace Game.Decks.Profiles;

/// <summary>The price of a place for a saved party.</summary>
public sealed class DeckOptionCost
{
    /// <summary>"gold" or "gems".</summary>
    public string? costType;

    public int costNum;

    public bool IsGems => costType == "gems";

    public bool IsAffordable => PlayerInfoProxy.Instance?.GetResourceByName(costType) >= costNum;

    /// <summary>Shows the price in green, or in red when the player lacks it.</summary>
    public void Show(Sprite currency, Label amount)
    {
        currency.SpriteName = (Currency.Named(costType) ?? Currency.Gems).Icon;
        amount.Text = $"[{(IsAffordable ? "00ff00" : "ff0000")}]{Utils.IntToString(costNum)}[-]";
    }
}
