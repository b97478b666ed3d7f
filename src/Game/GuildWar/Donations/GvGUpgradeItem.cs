using System.Globalization;

namespace Game.GuildWar.Donations;

/// <summary>One upgrade: how far its donations have come, what holds it up, or how far its builders are.</summary>
public sealed class GvGUpgradeItem : Component
{
    public OTA_Texture tex = null!;
    public OTA_Texture levelTex = null!;
    public Label NameLabel = null!;
    public Label DespLabel = null!;
    public Label levLabel = null!;
    public Label donateLabel = null!;

    // What has to come first: a level of the guild, or one of another upgrade.
    public ViewObject guildLimit = null!;
    public Label GuildLimitLabel = null!;
    public Label SkillLimitLabel = null!;

    public ViewObject btnGroup = null!;
    public PictureButton btn = null!;
    public Label btnLabel = null!;

    public ViewObject progressGroup = null!;
    public Slider progressSlider = null!;
    public Label progressLabel = null!;
    public Label CountDownLabel = null!;
    public ViewObject CountDownSprite = null!;

    private GvGUpgradeItemInfo m_Info = new();
    private GvGBuildingData m_CurrentBuildingVO = new();

    /// <summary>Per cent, cut after two decimals, so that nearly all never reads as all.</summary>
    public static string PercentOf(float share)
    {
        string text = ((decimal)share * 100).ToString("0.#######", CultureInfo.InvariantCulture);
        int point = text.IndexOf('.');
        return point < 0 ? text : text[..Math.Min(text.Length, point + 3)];
    }

    public static void ShowIcon(OTA_Texture icon, int donateId) =>
        icon.SetMiscRes("GvGBuildingSkill_" + Utils.IntToString(donateId), poolID: AssetPoolId.GVG_BUILDING_SKILL);

    public void SetContent(GvGUpgradeItemInfo info, GvGBuildingData building)
    {
        (m_Info, m_CurrentBuildingVO) = (info, building);
        bool isComplete = info.level == GvGUpgradeItemInfo.HighestLevel;
        ShowIcon(tex, info.donateId);
        BuildingTexts.ShowLevel(levelTex, info.level);
        if (GDSProxy.Instance.GetGvGBuildingUpgrade(info.donateId) is { nameKey: { } name, descKey: { } description })
        {
            NameLabel.Text = DataStr.getString(name);
            DespLabel.Text = DataStr.getString(isComplete ? description + "_max" : description, [.. info.desc ?? []]);
        }

        levLabel.Text = isComplete
            ? DataStr.getString("gvg.buildingConstruct.btn.max")
            : DataStr.getString("gvg.buildingConstruct.text.level", info.level);
        donateLabel.SetActive(!isComplete);
        donateLabel.Text = PercentOf(info.donatedPer) + "%";
        ShowRequirement(info);

        btnGroup.Active = !info.upgradeTag;
        btn.isEnabled = info.enabledonatetag;
        btnLabel.Text =
            DataStr.getString(info.donateId == GvGUpgradeItemInfo.Repair ? "gvg.base.upgradeitem.repair" : "gvg.buildingConstruct.btn.donate");

        progressGroup.Active = info.upgradeTag;
        CountDownLabel.Text = info.leftTime > 0 ? Utils.ts2HM(info.leftTime) : "";
        CountDownSprite.Active = info.leftTime > 0;
        if (info.totaltime != 0)
            progressSlider.Value = (float)(info.totaltime - info.leftTime) / info.totaltime;
        progressLabel.Text = DataStr.getString("gvg.buildingConstruct.text.upgrading", PercentOf(progressSlider.Value));
    }

    public void updateByDonate(GvGDonateVO? donation)
    {
        if (donation?.donateId != m_Info.donateId)
            return;
        (m_Info.upgradeTag, m_Info.goldDonated, m_Info.donatedPer) = (donation.upgradeTag, donation.goldDonated, donation.donatedPer);
        (m_Info.leftTime, m_Info.totaltime) = (donation.leftTime, donation.totaltime);
        SetContent(m_Info, m_CurrentBuildingVO);
        if (m_Info.upgradeTag)
            SoundHelper.PlaySFX(SoundName.GVG_BUILDING_DONATE);
    }

    private void ShowRequirement(GvGUpgradeItemInfo info)
    {
        const string Key = "gvg.buildingConstruct.text.requirement";
        guildLimit.Active = !info.enabledonatetag && info.guildLV != 0;
        GuildLimitLabel.Text = DataStr.getString(Key, "", info.guildLV);
        SkillLimitLabel.SetActive(!info.enabledonatetag && info.guildLV == 0 && info.relyid != 0);
        if (GDSProxy.Instance.GetGvGBuildingUpgrade(info.relyid)?.nameKey is { } other)
            SkillLimitLabel.Text = DataStr.getString(Key, DataStr.getString(other), info.relylevel);
    }

    private void OnClickDonate()
    {
        if (m_Info.enabledonatetag)
            GvGProxy.Instance?.EnterDonate(m_CurrentBuildingVO.index, m_Info.donateId);
    }
}
