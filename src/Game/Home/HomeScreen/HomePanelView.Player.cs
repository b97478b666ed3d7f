using System.Globalization;

namespace Game.Home.HomeScreen;

// The player's name, level, card and VIP.
public partial class HomePanelView
{
    private const int LevelBallHeight = 160;
    private const int SilverVip = 4;
    private const int GoldenVip = 7;

    private static readonly Vector3 levelPos1 = new(-65, -48, -1);
    private static readonly Vector3 levelPos2 = new(-33, -44, -1);
    private static readonly Color vipActiveColor = Color.Parse("#F9D001");
    private static readonly Color VipExpiredColor = Color.Parse("#8A8796");

    public Label userLevel = null!;
    public Label? userName;

    /// <summary>Stands in one place beside the VIP block and in another without it.</summary>
    public ViewObject? userLevelObj;

    /// <summary>Filled as far as the player has come towards the next level.</summary>
    public Panel levelBall = null!;
    public Card LeadAvatar = null!;

    public ViewObject? VIPInfo;
    public Sprite VIPLVIcon = null!;
    public Sprite VIPBorder = null!;
    public Slider VIPSlider = null!;
    public Sprite VIPSliderSprite = null!;
    public Label VIPLabel = null!;
    public ViewObject? VIPFteShine;

    public bool IsVIPHighLightAnimating { get; private set; }

    public float VIPHighLightAnimatingTime { get; private set; }

    public void UpdatePlayerInfo()
    {
        if (PlayerInfoProxy.GetPlayerInfo() is not { } player)
            return;
        userLevel.Text = Utils.IntToString(player.level);
        Utils.SetLabel(userName, player.name);
        if (ButtonsChainMenu.Object.GetAll<OTA_Texture>(hiddenToo: true).FirstOrDefault() is { } flag)
            FlagItem.Show(flag, player.flagId);
        levelBall.ClipSize = levelBall.ClipSize with { Y = MathF.Max(ExperienceOf(player) * LevelBallHeight, 1) };
        if (player.leaderCard is { } leader)
            LeadAvatar.setSmallCardId(leader.imgID, isCardId: false, leader.IsFoil);
        AniBackground.ShowHero();
        Utils.SetTexture(secretaryIcon, FormattableString.Invariant($"FTE/head_{player.clan}"), topLeft: false, makePixelPerfect: false);

        bool hasVip = ApplicationVO.IsFeatureOn(ApplicationVO.FEATURE_VIP);
        if (VIPInfo != null)
            VIPInfo.Active = hasVip;
        if (hasVip)
            ShowVip(player);
        if (userLevelObj != null)
            userLevelObj.LocalPosition = hasVip ? levelPos1 : levelPos2;
        UpdateMonthlyCard();
        UpdateDailyReward();
    }

    /// <summary>Lets the VIP badge shine, for some seconds if given.</summary>
    public void SetVIPHighLight(bool active, float seconds)
    {
        if (VIPFteShine == null || !TutorialState.IsOver(Lesson.Vip) || !Object.Shown)
            return;
        if (!active)
        {
            VIPFteShine.Active = IsVIPHighLightAnimating;
            return;
        }

        VIPFteShine.Active = true;
        foreach (var shine in VIPFteShine.GetAll<TweenColor>(hiddenToo: true))
        {
            shine.From = Color.White.WithAlpha(0);
            shine.To = Color.White;
            shine.ResetToStart();
            shine.PlayForward();
        }

        if (seconds <= 0)
            return;
        IsVIPHighLightAnimating = true;
        VIPHighLightAnimatingTime = Clock.RealTime + seconds;
    }

    public void StopVIPHighLight()
    {
        IsVIPHighLightAnimating = false;
        if (VIPFteShine != null)
            VIPFteShine.Active = false;
    }

    private static float ExperienceOf(PlayerInfo player) =>
        player.nextExp == player.lastExp ? 1 : Math.Clamp((player.exp - player.lastExp) / (float)(player.nextExp - player.lastExp), 0, 1);

    private void ShowVip(PlayerInfo player)
    {
        bool hasNext = player.VIPEXPOfLV != 0;
        if (hasNext)
            VIPSlider.Value = (player.VIPEXP_RAW - player.VIPEXPOfCurrentLV) / (player.VIPEXPOfLV - player.VIPEXPOfCurrentLV);
        else
            VIPSlider.Value = player is { VIPEXP_RAW: > 0, VIPLV: > 0 } ? 1 : 0;
        float percent = MathF.Round(VIPSlider.Value * 100, 2);
        VIPLabel.Text = percent.ToString(percent == MathF.Truncate(percent) ? "0" : "0.00", CultureInfo.InvariantCulture) + "%";

        bool isExpired = player.VIPLeftSecs < 1;
        VIPBorder.SetActive(player.VIPLV > 0);
        VIPLVIcon.SpriteName = VipBadge.SpriteOf(player.VIPLV, isExpired);
        if (player.VIPLV == 0)
            return;
        VIPSliderSprite.Color = isExpired ? VipExpiredColor : vipActiveColor;
        VIPBorder.SpriteName = "vip_avatar_border" + (isExpired ? "_grey" : player.VIPLV switch
        {
            < SilverVip => "_cu",
            < GoldenVip => "_silver",
            _ => "_gold",
        });
    }
}
