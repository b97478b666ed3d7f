namespace Game.Upgrades.Sale;

/// <summary>What the sale screens' views tell their mediators.</summary>
public static class EvolveConstants
{
    public const string ACTION_CARD_CLICK_TO_SELL = "action_card_click_to_sell";
    public const string ACTION_UPDATE_SELL_STORAGE = "action_update_sell_storage";
}
