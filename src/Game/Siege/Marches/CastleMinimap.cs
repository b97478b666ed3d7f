namespace Game.Siege.Marches;

/// <summary>A small map of the other castles with their states, on which a marching player picks a new goal.</summary>
public sealed class CastleMinimap : Component
{
    private const float FadeSeconds = 1;

    public ViewObject okBtn = null!;
    public ViewObject tipLable = null!;
    public ViewObject land = null!;
    public OTA_Texture picture = null!;
    public ViewObject marcherFigure = null!;
    public CastleMinimapItem itemPrefab = null!;

    /// <summary>How large it is compared with the map for which the castles' places are given.</summary>
    public float mapScale;

    private readonly List<CastleMinimapItem> itemList = [];
    private CastleMinimapItem? choosedItem;

    public event Action<string>? Chosen;

    public void SetContent(CastleBaseStatusVO states, CastleMarcher marcher)
    {
        SetActive(true);
        picture.SetMiscRes("castle_siege_world_map");
        marcherFigure.LocalPosition = PlaceOf(marcher.curRoute.MarcherPosition, marcherFigure.LocalPosition.Z);
        var others = states.castles?.FindAll(castle => Utils.IntToString(castle.castleId) != marcher.ReachedCastleID);
        Utils.SetListContent(itemPrefab, land, itemList, others, (_, item, castle) =>
        {
            var site = CastleSiegeProxy.castleSiegeDataPack?.Find(Utils.IntToString(castle.castleId));
            item.SetContent(castle, site);
            item.LocalPosition = PlaceOf(site?.Place() ?? Vector2.Zero, 0);
            TouchEvents.Of(item).Click = _ => ItemClicked(item);
        });
        ItemClicked(null);
    }

    protected override void Disabled() => picture.UnloadAsset();

    private Vector3 PlaceOf(Vector2 point, float depth) => new(point * mapScale, depth);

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
