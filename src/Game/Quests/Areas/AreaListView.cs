namespace Game.Quests.Areas;

/// <summary>The areas of a city, a row each.</summary>
public sealed class AreaListView : Component
{
    /// <summary>In these cities the row that leads on is lit, for players who are new.</summary>
    private static readonly string[] FirstCities = ["0_0", "0_1", "0_2"];

    public DScrollList scrollList = null!;
    public AreaListItemView areaListItemPrefab = null!;
    public ViewObject sweepItemPrefabe = null!;
    public ViewObject orderHint = null!;

    public event Action<QuestAreaVO>? listItemClickHandler;

    public event Action? sweepItemClickHandler;

    public void createItems(AreaListVO vo)
    {
        string? furthestCity = vo.maps?.Where(map => map.mapType == MapKinds.City).TakeWhile(map => !map.locked).LastOrDefault()?.id;
        bool lightsFirstRow = vo.id == furthestCity && FirstCities.Contains(vo.id);

        orderHint.Active = vo.type is not (QuestType.cityEvent or QuestType.worldBoss);
        clear();
        foreach ((int index, var area) in (vo.areas ?? []).Index())
        {
            var row = areaListItemPrefab.Copy(Object);
            scrollList.AddItem(row.Object);
            row.SetContent(area, lightsFirstRow && index == 0);
            row.clickHandler += chosen => listItemClickHandler?.Invoke(chosen);
        }

        if (vo.type == QuestType.cityEvent)
            scrollList.AddItem(sweepItemPrefabe.Copy(Object));
        scrollList.ItemsAutoLayout();
        scrollList.ResetPosition();
    }

    public void clear() => scrollList.RemoveAll();

    private void OnSweepClick() => sweepItemClickHandler?.Invoke();
}
