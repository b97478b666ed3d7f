namespace Game.GuildWar.Buildings;

/// <summary>The rival's land, both guilds' feats and the time that is left.</summary>
[StartupView(121, ApplicationFacade.MODULE_BUILDING_OPP, KeepsDepth = true)]
public sealed class BuildingOppView : Component
{
    public Label mLabelOwnName = null!;
    public Label mLabelOppName = null!;
    public Label mLabelOwnMedal = null!;
    public Label mLabelOppMedal = null!;
    public Label mLabelMineMedal = null!;
    public Label mLabelMineToken = null!;
    public Label mLabelRemain = null!;
    public Slider mSliderMineToken = null!;
    public List<BuildingOppInfo> mBuildings = [];
    public BuildingSelfView mSelfBuildingView = null!;

    private GvGOppBuildingPageVO mData = new();

    public void SetContent(GvGOppBuildingPageVO page)
    {
        mData = page;
        OnGameTick();
        ShowBuildings();
        mLabelOwnName.Text = page.guildName;
        mLabelOppName.Text = page.rivalGuild;
        mLabelOwnMedal.Text = Utils.IntToString(page.ourFeat);
        mLabelOppMedal.Text = Utils.IntToString(page.rivalFeat);
        mLabelMineMedal.Text = Utils.IntToString(page.myFeat);
        mLabelMineToken.Text = Utils.IntToString(page.myMaterials);
        mSliderMineToken.Value = page.fullMaterials > 0 ? page.myMaterials / (float)page.fullMaterials : 0;
        mSelfBuildingView.SetActive(false);
    }

    /// <summary>Minutes and seconds, however many minutes there are.</summary>
    public void OnGameTick()
    {
        int left = mData.remainTime;
        mLabelRemain.Text = FormattableString.Invariant($"{left / 60:00}:{left % 60:00}");
    }

    protected override void Created() => mSelfBuildingView.OnClosed += ShowBuildings;

    // Pictures are only fetched for widgets that are shown.
    protected override void Enabled() => ShowBuildings();

    private void ShowBuildings() => BuildingOppInfo.Fill(mBuildings, mData);
}
