namespace Game.GuildWar.Buildings;

/// <summary>A building during the battle, with its conqueror once it has fallen.</summary>
public sealed class BuildingOppInfo : Component
{
    public Label mLabelName = null!;
    public Label mLabelconqueror = null!;

    /// <summary>Its parent holds all that tells of the conquest.</summary>
    public Card mPhotoConqueror = null!;

    public GvGBuildingVO? mData { get; private set; }

    public static void Fill(IEnumerable<BuildingOppInfo> widgets, GvGOppBuildingPageVO page)
    {
        foreach (var (widget, building) in widgets.Zip(page.buildings ?? []))
            widget.SetContent(building);
    }

    public void SetContent(GvGBuildingVO building)
    {
        mData = building;
        mLabelName.Text = building.name;
        bool hasFallen = building is { conquerorImgId: >= 1, conquerorName.Length: > 0 };
        mPhotoConqueror.Object.Parent!.Active = hasFallen;
        if (!hasFallen)
            return;
        mPhotoConqueror.setSmallCardId(building.conquerorImgId, isCardId: false);
        mLabelconqueror.Text = building.conquerorName;
    }

    private void OnBuildingClick()
    {
        if (mData != null)
            GVGQuestProxy.Instance?.EnterQuest(mData);
    }
}
