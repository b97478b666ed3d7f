namespace Game.GuildWar.Classes;

/// <summary>A row of the panel of running upgrades.</summary>
public sealed class ClassTalentUpgradeItem : Component
{
    public Label talentName = null!;
    public Label leftTime = null!;
    public Sprite progress = null!;
    public OTA_Texture talentPic = null!;

    public TalentVO? talentInfo { get; private set; }

    public void SetContent(TalentVO talent)
    {
        talentInfo = talent;
        talentName.Text = TalentUtils.NameOf(talent);
        talentPic.SetMiscRes(TalentUtils.PictureOf(talent), poolID: AssetPoolId.GVG_OTHERS);
    }

    public void UpdateProgress(string formatTime)
    {
        leftTime.Text = formatTime;
        progress.FillAmount = talentInfo?.ShareLeft ?? 0;
    }

    public void ClearData() => talentInfo = null;
}
