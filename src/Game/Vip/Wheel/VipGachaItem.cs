namespace Game.Vip.Wheel;

/// <summary>A prize on the wheel, or an item that the exchange asks for.</summary>
public sealed class VipGachaItem : Component
{
    private const float Dimmed = 0.5f;

    public ItemIcon itemIcon = null!;
    public Label qnyLabel = null!;

    /// <summary>Shown when the player holds enough.</summary>
    public ViewObject goldenRing = null!;

    public ViewObject chosenEffect = null!;

    public bool isAmountEnough { get; private set; }

    public void SetContent(QuestRewardNewVO reward, bool onDial)
    {
        itemIcon.Show(reward);
        int owned = reward.extra is { } item ? CommonProxyProvider.ItemProxy?.GetItemCount(item.subtype) ?? 0 : 0;
        isAmountEnough = !onDial && owned >= reward.count;
        goldenRing.Active = isAmountEnough;
        qnyLabel.SetActive(reward.extra != null);
        string count = Utils.IntToString(reward.count);
        qnyLabel.Text = onDial ? "x" + count
            : isAmountEnough ? $"[00FF00]{count}/{count}"
            : $"[FFFFFF]{Utils.IntToString(owned)}/[FF0000]{count}";
    }

    public void showAnimation(bool isChosen) => chosenEffect.Active = isChosen;

    public void SetMask(bool isDimmed) => itemIcon.texture?.Alpha = isDimmed ? Dimmed : 1;
}
