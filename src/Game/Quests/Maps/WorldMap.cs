namespace Game.Quests.Maps;

/// <summary>The drawn land that the player drags about, with an item for each map on it.</summary>
public sealed class WorldMap : Component
{
    private const float LongestWait = 4;
    private const float FadeSeconds = 1.5f;
    private const float ZoomSeconds = 0.8f;
    private static readonly Vector3 CloseUp = new(1.2f, 1.2f, 1);

    public ScrollPanel panel = null!;

    /// <summary>Zooms around the middle of the screen.</summary>
    public ViewObject mapRoot = null!;

    public OTA_Texture picture = null!;
    public ViewObject itemsRoot = null!;
    public MapListItemView itemTemplate = null!;
    public ViewObject normalDecoration = null!;
    public ViewObject nightmareDecoration = null!;

    private readonly List<MapListItemView> items = [];
    private bool isWaiting;

    public event Action<QuestMapVO>? Tapped;

    /// <summary>All that were ever made; those without a map are hidden.</summary>
    public IReadOnlyList<MapListItemView> Items => items;

    private Vector2 Size => new(picture.LocalScale.X, picture.LocalScale.Y);

    public void SetContent(List<QuestMapVO> maps, string? focus)
    {
        nightmareDecoration.Active = PlayerSettingsProxy.IsNightmareQuest;
        normalDecoration.Active = !nightmareDecoration.Active;
        Utils.SetListContent(itemTemplate, itemsRoot, items, maps, (_, item, map) =>
        {
            item.clickHandler = tapped => Tapped?.Invoke(tapped);
            item.SetContent(map);
        });
        Centre(MapFocus.Find(maps, focus));
    }

    protected override void Created() =>
        panel.bounds = Box2.Around(new Vector2(picture.LocalPosition.X + Size.X / 2, picture.LocalPosition.Y - Size.Y / 2), Size);

    protected override void Enabled()
    {
        if (GDSProxy.Instance.gdsVO == null)
            return;
        isWaiting = true;
        itemsRoot.Active = false;
        CallLater(Reveal, LongestWait);
        picture.SetMiscRes(PlayerSettingsProxy.IsNightmareQuest ? "nightmare_WorldMap" : "WorldMap", callback: _ => Reveal());
        MainContainer.SetCameraBackGround(Color.Black);
    }

    protected override void Disabled()
    {
        CancelCall(Reveal);
        picture.UnloadAsset();
    }

    /// <summary>As far as the picture's edges allow; without a map its top left corner is shown.</summary>
    private void Centre(QuestMapVO? map)
    {
        var screen = new Vector2(Screen.Width, Screen.Height);
        var room = Vector2.Max(Size - screen, Vector2.Zero);
        var corner = map == null ? Vector2.Zero : Vector2.Clamp(new Vector2(map.x - Screen.Width / 2, map.y - Screen.Height / 2), Vector2.Zero, room);
        panel.ResetPosition();
        panel.MoveRelative(new Vector2(-corner.X, corner.Y));
    }

    private void Reveal()
    {
        if (!isWaiting)
            return;
        isWaiting = false;
        picture.SetActive(true);
        itemsRoot.Active = true;
        picture.texture!.Color = Color.Black;
        Tween.Tint(picture.Object, Color.White, FadeSeconds);
        mapRoot.LocalScale = CloseUp;
        Tween.Scale(mapRoot, Vector3.One, ZoomSeconds);
    }
}
