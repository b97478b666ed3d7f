namespace Game.GuildWar.Results;

/// <summary>Fills with the class experience of an attack, in a second, and starts again at each level that this completes.</summary>
public sealed class ClassLevelBar : Component
{
    public Slider aniProgress = null!;
    public Label oldLevelLabel = null!;
    public Label newLevelLabel = null!;
    public Label addExpLabel = null!;

    private int oldLevel;
    private int oldLevelExp;
    private int sumAddExp;
    private float curAddExp;
    private bool showLvAni;

    public void SetLvData(int level, int experience, int gain)
    {
        (oldLevel, oldLevelExp, sumAddExp, curAddExp, showLvAni) = (level, experience, gain, 0, true);
        Show(0);
        if (gain > 0 && Needed(level) != null)
            SoundHelper.PlaySFX(SoundName.GVG_REWARD_LVBAR);
    }

    public void StopClassLevelAni()
    {
        if (!showLvAni)
            return;
        showLvAni = false;
        SoundHelper.StopSFX(SoundName.GVG_REWARD_LVBAR);
        Show(sumAddExp);
    }

    protected override void Frame()
    {
        if (!showLvAni)
            return;
        if ((curAddExp += Clock.FrameTime * sumAddExp) >= sumAddExp)
            StopClassLevelAni();
        else
            Show((int)curAddExp);
    }

    /// <summary>A level is complete at the experience of the next one, as on the class screen; null at the highest.</summary>
    private static int? Needed(int level) => GDSProxy.Instance.GetClassLevelConfig(level + 1)?.classExp;

    private static string TextOf(int level) => DataStr.getString("vip.chrome.level", level);

    private void Show(int gain)
    {
        (int level, int experience) = (oldLevel, oldLevelExp + gain);
        while (Needed(level) is { } full && experience >= full)
            (level, experience) = (level + 1, experience - full);

        int? needed = Needed(level);
        int counted = needed == null ? gain - experience : gain;
        aniProgress.Value = needed == null ? 1 : (float)experience / needed.Value;
        addExpLabel.Text = counted > 0 ? " + " + Utils.IntToString(counted) : "";
        oldLevelLabel.Text = TextOf(level);
        newLevelLabel.Text = needed == null ? DataStr.getString("gvg.buildingConstruct.btn.max") : TextOf(level + 1);
    }
}
