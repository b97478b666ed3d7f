using System.Collections;
using System.Globalization;

namespace Game.Vip.Ladder;

/// <summary>The player's VIP level and time, and four tabs.</summary>
[StartupView(93, ApplicationFacade.MODULE_VIP)]
public sealed class VIPMainPage : Component
{
    private const float BarDelay = 0.3f;

    private static readonly Color Running = Color.Parse("#F9D001");

    public Label VIPLV = null!;
    public Label VIPLeftTime = null!;
    public DownCounting VIPCountdown = null!;
    public Label EXPToNextLV = null!;
    public Slider EXPProgress = null!;
    public Sprite VIPLVIcon = null!;
    public VIPSwitchTabsContainer TabsContainer = null!;
    public VipFteDialog fteDialog = null!;

    /// <summary>The seconds in which the bar would fill from empty to full.</summary>
    public float fAnimTime = 0.8f;

    private bool NeedShowSliderAnima = true;
    private float vipExpSliderLastValue;

    public event Action? Closed;

    /// <summary>Two decimals, or none when they are both 0.</summary>
    public static string Get1FractionFloatString(float value)
    {
        string text = value.ToString("0.00", CultureInfo.InvariantCulture);
        return text.EndsWith("00", StringComparison.Ordinal) ? text[..^3] : text;
    }

    /// <summary>The time that is left, red on its last day; or that there is none.</summary>
    public static string TimeText(long secondsLeft, int level) => "[460000]" + (secondsLeft < 1
        ? DataStr.getString(level < 1 ? "vip.chrome.inactivity" : "vip.chrome.expiredDuration")
        : DataStr.getString("vip.chrome.duration") + (secondsLeft <= Utils.secondsPerDay ? "[FF0000]" : "") + Utils.ts2DHM(secondsLeft));

    /// <summary>How far the player is on the way to the next level, from 0 to 1.</summary>
    public static float ProgressOf(PlayerInfo player) => player.VIPEXPOfLV != 0
        ? (player.VIPEXP_RAW - player.VIPEXPOfCurrentLV) / (player.VIPEXPOfLV - player.VIPEXPOfCurrentLV)
        : player is { VIPEXP_RAW: > 0, VIPLV: > 0 } ? 1 : 0;

    public void ShowTab(EVIPTab tab)
    {
        RefreshPlayerStatus();
        TabsContainer.ShowTab((int)tab);
    }

    /// <summary>Lets the bar grow with the next refresh.</summary>
    public void AnimateBar(bool fromEmpty)
    {
        NeedShowSliderAnima = true;
        if (fromEmpty)
            vipExpSliderLastValue = 0;
    }

    private void RefreshPlayerStatus()
    {
        if (PlayerInfoProxy.GetPlayerInfo() is not { } player)
            return;

        SetVIPInfo(player);
        float progress = ProgressOf(player);
        // A record that brings no progress lets the bar go on growing.
        if (!NeedShowSliderAnima && progress == vipExpSliderLastValue)
            return;

        StopRoutines();
        EXPProgress.Value = progress;
        if (NeedShowSliderAnima && Object.Shown)
            StartRoutine(GrowBar(vipExpSliderLastValue, progress));
        NeedShowSliderAnima = false;
        vipExpSliderLastValue = progress;
    }

    protected override void Created()
    {
        Follow(PlayerInfoProxy.GetPlayerInfo, _ => RefreshPlayerStatus());
        VIPCountdown.updateHandler += (_, _) =>
            VIPLeftTime.Text = TimeText(VIPCountdown.timeSecs, PlayerInfoProxy.GetPlayerInfo()?.VIPLV ?? 0);
    }

    /// <summary>The bar may have been growing.</summary>
    protected override void Disabled() => EXPProgress.Value = vipExpSliderLastValue;

    private void SetVIPInfo(PlayerInfo player)
    {
        bool hasTime = player.VIPLeftSecs >= 1;
        VIPLV.Text = DataStr.getString("vip.chrome.level", player.VIPLV);
        VIPCountdown.timeSecs = (int)Math.Clamp(player.VIPLeftSecs, 0, int.MaxValue);
        VIPLeftTime.Text = TimeText(player.VIPLeftSecs, player.VIPLV);
        EXPToNextLV.Text = Get1FractionFloatString(ProgressOf(player) * 100) + "%";
        EXPProgress.Foreground?.Color = hasTime ? Running : Color.White;
        VIPLVIcon.SpriteName = VipBadge.SpriteOf(player.VIPLV, isExpired: !hasTime);
    }

    /// <summary>A goal below the start belongs to a new level and is shown at once.</summary>
    private IEnumerator GrowBar(float start, float goal)
    {
        EXPProgress.Value = start;
        yield return Wait.Seconds(BarDelay);
        float duration = (goal - start) * fAnimTime;
        for (float value = start; value < goal; value += Clock.FrameTime / duration * goal)
        {
            EXPProgress.Value = value;
            yield return null;
        }

        EXPProgress.Value = goal;
    }

    private void OnPrivileges() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.MODULE_VIP_PRIVILEGE);

    private void OnMoreTime() => TabsContainer.Buy.OnSelected(true);

    private void OnClose() => Closed?.Invoke();
}
