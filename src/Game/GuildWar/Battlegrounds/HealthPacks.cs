namespace Game.GuildWar.Battlegrounds;

/// <summary>The question before a health potion is drunk.</summary>
public static class HealthPacks
{
    private const int UsualLimit = 200;

    /// <summary>A potion can be drunk below this many life points.</summary>
    public static int Limit => GvGProxy.Instance?.BattleGroundVO?.heathPackLimit ?? UsualLimit;

    /// <param name="canDrink">Without it the player is only told the rule.</param>
    public static void Offer(bool canDrink) => new ConfirmationVO(
        DataStr.getString("gvg.usePotion.text.info", Limit), "", canDrink ? ConfirmationVO.BUTTON_OK_CANCEL : ConfirmationVO.BUTTON_OK,
        yes =>
        {
            if (yes && canDrink)
                GvGProxy.Instance?.UseHealthPack();
        }).ShowConfirmView();
}
