namespace Game.Vip.Gifts;

/// <summary>The weekly gift of one level.</summary>
public sealed class VIPWeeklyGiftPack : Component
{
    public Label TitleLabel = null!;
    public Sprite VIPIconForLVs = null!;
    public ViewObject SelectedMark = null!;

    /// <summary>Those beyond the pack's rewards stay empty.</summary>
    public List<CommonReward> cells = [];

    private int MyLevel;

    public void SetContent(int playerLevel, VIPGiftPackData pack)
    {
        MyLevel = pack.LV;
        TitleLabel.Text = DataStr.getString(playerLevel < pack.LV ? "vip.gift.text.requiredlevel" : "vip.gift.text.level", pack.LV);
        SelectedMark.Active = pack.bClaimed;
        VIPIconForLVs.SpriteName = VipBadge.SpriteOf(pack.LV);
        foreach ((int index, var cell) in cells.Index())
        {
            cell.SetActive(pack.Items != null);
            cell.SetContentCustomly(pack.Items?.ElementAtOrDefault(index));
        }
    }

    public void OnClaimed(int playerLevel) => SelectedMark.Active |= playerLevel >= MyLevel;
}
