namespace Game.Vip.Celebrations;

/// <summary>The new level between two wings, and what it unlocks. All of it moves by itself as it appears.</summary>
[StartupView(94, ApplicationFacade.MODULE_VIP_LEVEL_UP_ANIM)]
public sealed class VIPLevelUpAnimView : Component
{
    public Sprite CurrentLevel = null!;
    public Label unlockVIPDescLabel = null!;

    public event Action? onClickHandler;

    public void SetContent(int level)
    {
        CurrentLevel.SpriteName = VipBadge.SpriteOf(level);
        unlockVIPDescLabel.Text = DataStr.getString("vip.intro.des.lv" + Utils.IntToString(level));
    }

    private void OnTap() => onClickHandler?.Invoke();
}
