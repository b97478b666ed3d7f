namespace Game.Home.Bars;

/// <summary>A count of cards against its maximum, and the player's VIP level.</summary>
public sealed class DeckStatus : Component
{
    public Label lb_cardNum = null!;
    public Sprite? vip_icon;

    /// <summary>"28/170", red from the maximum on.</summary>
    public static string CountOf(int current, int maximum) =>
        $"{(current >= maximum ? "[FF0000]" : "")}{Utils.IntToString(current)}/{Utils.IntToString(maximum)}";

    /// <summary>The cards that the player has.</summary>
    public void UpdateCardNum()
    {
        lb_cardNum.Text = "";
        if (PlayerInfoProxy.GetPlayerInfo() is { } player)
            SetValue(player.curCard, player.maxCard);
    }

    /// <summary>The cards of the catalog that the player has had.</summary>
    public void UpdateCatalogNum() => SetValue(ProxyManager.GetProxy<MergeProxy>()?.GetCatalogNum());

    public void UpdateCatalogGroupNum() => SetValue(ProxyManager.GetProxy<MergeProxy>()?.GetCatalogGroupNum());

    public void SetValue(int current, int maximum) => Utils.SetLabel(lb_cardNum, CountOf(current, maximum));

    protected override void Created()
    {
        if (vip_icon != null)
            Follow(static () => PlayerInfoProxy.GetPlayerInfo() is { } player ? (player.VIPLV, player.VIPLeftSecs < 1) : default, ShowVipLevel);
    }

    private void ShowVipLevel((int Level, bool IsExpired) vip)
    {
        vip_icon!.SpriteName = VipBadge.SpriteOf(vip.Level, vip.IsExpired);
        vip_icon.SetActive(vip.Level > 0 && ApplicationVO.IsFeatureOn(ApplicationVO.FEATURE_VIP));
    }

    private void SetValue(int[]? totalAndCollected)
    {
        if (totalAndCollected is [var total, var collected])
            SetValue(collected, total);
    }
}
