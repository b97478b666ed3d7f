namespace Game.GuildWar.Buildings;

/// <summary>All defenders of the guild.</summary>
[StartupView(122, ApplicationFacade.MODULE_BUILDING_EDIT, KeepsDepth = true)]
public sealed class BuildingEditView : Component
{
    public const string ACTION_CLOSE = "action_close";

    public BuildingEditItem itemPrefab = null!;
    public ScrollPanel mTable = null!;
    public Table mGrid = null!;
    [SetByCode] public IActionHandler? actionHandler;

    private readonly List<BuildingEditItem> mItems = [];

    public void SetContent(GvGBuildingEditVO? reply)
    {
        mItems.ForEach(row => row.Object.DestroyNow());
        mItems.Clear();
        foreach (var defender in reply?.defenders ?? [])
        {
            mItems.Add(itemPrefab.Copy(mGrid.Object));
            mItems[^1].SetContent(defender, mItems.Count);
        }

        mGrid.Reposition();
        mTable.ResetPosition();
    }

    public void RemoveItem(GvGBuildingRemoveDefenderVO reply)
    {
        if (mItems.Find(row => row.data.memUid == reply.memUid) is not { } removed)
            return;

        mItems.Remove(removed);
        removed.Object.DestroyNow();
        mGrid.Reposition();
        mTable.InvalidateBounds();
        mTable.RestrictWithinBounds(instant: true);
        foreach ((int index, var row) in mItems.Index())
            row.SetOrder(index + 1);
    }

    private void OnButtonCloseClick()
    {
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        actionHandler?.handleAction(ACTION_CLOSE);
    }
}
