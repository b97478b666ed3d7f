namespace Game.GuildWar.Buildings;

/// <summary>A building of the player's guild, in which they may post their party.</summary>
public sealed class BuildingOwnInfo : Component
{
    public Label mLabelName = null!;
    public Label mLabelCount = null!;

    private GvGOwnBuildingPageVO? mData;

    public GvGBuildingVO? mBuilding { get; private set; }

    public void SetContent(GvGOwnBuildingPageVO page, GvGBuildingVO building)
    {
        (mData, mBuilding) = (page, building);
        mLabelName.Text = building.name;
        mLabelCount.Text = GuildTexts.Fraction(building.num, building.defender);
    }

    private static void Refuse(int code) => ConfirmationExtension.Tell("error." + Utils.IntToString(code));

    private void OnBuildingClick()
    {
        if (mData == null || mBuilding == null)
            return;

        if (mData.myBuindingIdx >= 0 && mData.myBuindingIdx != mBuilding.id)
            Refuse(ServerErrorCode.GVG_DEPLOYED_OTHER);
        else if (mData.myBuindingIdx < 0 && mBuilding.num >= mBuilding.defender)
            Refuse(ServerErrorCode.GVG_BUILDING_DEPLOY_FULL);
        else
            NewGvGProxy.Instance?.RequestGvGParty(mBuilding.id);
    }
}
