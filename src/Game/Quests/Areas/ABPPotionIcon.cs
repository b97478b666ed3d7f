namespace Game.Quests.Areas;

/// <summary>The sign beside a cost in stamina or mana, as the current quest mode has them.</summary>
public sealed class ABPPotionIcon : Component
{
    public Sprite normalPotion = null!;
    public ItemIcon nightmarePotion = null!;

    /// <summary>Shows the stamina that a step takes.</summary>
    public void ShowCost(Label amount, int stamina)
    {
        SetContent(isAP: true);
        amount.Text = "-" + Utils.IntToString(stamina);
    }

    public void SetContent(bool isAP)
    {
        bool isNightmare = PlayerSettingsProxy.IsNightmareQuest;
        normalPotion.SetActive(!isNightmare);
        normalPotion.SpriteName = isAP ? "chrome_ap_icon" : "chrome_bp_icon";
        if (isNightmare)
            nightmarePotion.ShowItem(isAP ? UseItemConfirmationVO.napItemID : UseItemConfirmationVO.nbpItemID);
        else
            nightmarePotion.Clear();
    }
}
