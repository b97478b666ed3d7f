namespace Game.Siege.Marches;

/// <summary>The other castles with their states, from which a marching player picks a new goal.</summary>
public class CastleMinimap : Component
{
    private const float FadeSeconds = 1;

    public ViewObject okBtn = null!;
    public ViewObject tipLable = null!;
    public Grid grid = null!;
    public CastleMinimapItem itemPrefab = null!;

    private readonly List<CastleMinimapItem> itemList = [];
    private CastleMinimapItem? choosedItem;

    public event Action<string>? Chosen;

    public void SetContent(CastleBaseStatusVO states, string reachedCastleId)
    {
        SetActive(true);
        List<CastleInfoVO>? others = states.castles?.FindAll(castle => Utils.IntToString(castle.castleId) != reachedCastleId);
        Utils.SetListContent(itemPrefab, grid.Object, itemList, others, (_, item, castle) =>
        {
            item.SetContent(castle);
            TouchEvents.Of(item).Click = _ => ItemClicked(item);
        });
        grid.Reposition();
        ItemClicked(null);
    }

    private void ItemClicked(CastleMinimapItem? chosen)
    {
        choosedItem = chosen;
        itemList.ForEach(item => item.highBG.Active = item == chosen);
        okBtn.Active = chosen != null;
        tipLable.Active = chosen == null;
    }

    private void OnOKClicked()
    {
        Chosen?.Invoke(choosedItem!.CastleID);
        if (MainContainer.instance is { } container)
            container.StartRoutine(container.FadeInAndOut(FadeSeconds));
        OnClose();
    }

    private void OnClose() => SetActive(false);
}
