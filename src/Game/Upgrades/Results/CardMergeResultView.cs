namespace Game.Upgrades.Results;

/// <summary>A card before and after it was fed.</summary>
[StartupView(31, ApplicationFacade.MODULE_CARD_MERGE_RESULT, Template = "Views/Upgrades/EnhanceResult")]
public sealed class CardMergeResultView : UpgradeResultView
{
    private const float HeightWithoutVip = 100;

    public Label originLevel = null!;
    public Label finalLevel = null!;
    public Label originLife = null!;
    public Label finalLife = null!;
    public Label originAttack = null!;
    public Label finalAttack = null!;
    public Slider expBar = null!;
    public Label VIPTips = null!;
    public ViewObject VIPInfo = null!;

    /// <summary>Takes the place of <see cref="VIPInfo"/> where there is no VIP.</summary>
    public ViewObject ContentUnderVIPInfo = null!;

    public void SetContent(DeckItemVO before, DeckItemVO after, int expByVip)
    {
        card.SetDecorator(after);
        Write(originLevel, before.level);
        Write(finalLevel, after.level);
        Write(originLife, before.HP);
        Write(finalLife, after.HP);
        Write(originAttack, before.ATK);
        Write(finalAttack, after.ATK);
        expBar.Value = after.EXP == 0 ? 0 : after.exp / (float)after.EXP;

        bool hasVip = ApplicationVO.IsFeatureOn(ApplicationVO.FEATURE_VIP);
        VIPInfo.Active = hasVip;
        ContentUnderVIPInfo.LocalPosition = ContentUnderVIPInfo.LocalPosition with { Y = hasVip ? 0 : HeightWithoutVip };
        if (hasVip)
            VIPTips.Text = MergeProxy.getVipEnhanceTip(PlayerInfoProxy.GetPlayerInfo()?.VIPLV ?? 0, true, expByVip);
    }
}
