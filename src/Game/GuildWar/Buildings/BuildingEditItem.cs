namespace Game.GuildWar.Buildings;

/// <summary>A defender in the leader's list.</summary>
public sealed class BuildingEditItem : Component
{
    public Label mLabelId = null!;
    public Label mLabelName = null!;
    public Label mLabelRank = null!;
    public Label mLabelBuilding = null!;
    public OTA_Texture mTexClass = null!;

    public GvGBuildingDefenderVO data { get; private set; } = new();

    public void SetContent(GvGBuildingDefenderVO defender, int order)
    {
        data = defender;
        SetOrder(order);
        mLabelName.Text = defender.name;
        mLabelRank.Text = DeckRankUtil.GetDeckRank(defender.deckRank);
        mLabelBuilding.Text = defender.buildingName;
        mTexClass.SetMiscRes(ClassesMediator.GetSmallClassSpriteName(defender.classId));
    }

    public void SetOrder(int order) => mLabelId.Text = Utils.IntToString(order);

    private void OnButtonRemoveClick() => NewGvGProxy.Instance?.RemoveDefender(data.buildingId, data.memUid);
}
