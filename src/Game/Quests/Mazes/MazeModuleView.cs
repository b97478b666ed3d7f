namespace Game.Quests.Mazes;

/// <summary>The entrance of the mazes or a room of one, below a bar with keys and chests.</summary>
[StartupView(148, MazeMediator.MODULE)]
public sealed class MazeModuleView : Component, IMazeScreen
{
    public MazeTopBar topbar = null!;
    public TweenAlpha fadeInTween = null!;
    public MazeEntrance entranceView = null!;
    public MazeRoom roomView = null!;

    private MazeMapVO mazes = new();
    private MazeEntrance.MazeType curMazeType;

    public event Action<MazeEntrance.MazeType>? OnMazeTypeSelected;

    public event Action<int>? OnMazeRoomMove;

    public bool ShowsRoom => roomView.Object.Active;

    public Vector3 ChestPosition => topbar.ota_chestIcon.Position;

    public void SetMazeContent(MazeEntranceVO entrance)
    {
        FadeIn();
        mazes = entrance.map ?? new MazeMapVO();
        topbar.SetKeys(mazes.gold.itemId, mazes.silver.itemId);
        topbar.SetChestItem(entrance.room?.mazeChests ?? 0);
        if (entrance.room is { } room)
        {
            SetMazeContent(room);
            return;
        }

        ChangeView(showsRoom: false);
        entranceView.SetContent(mazes);
    }

    public void SetMazeContent(MazeRoomVO room)
    {
        curMazeType = room.type;
        ChangeView(showsRoom: true);
        topbar.ota_chestIcon.ShowItem(mazes.Of(curMazeType).chestId);
        roomView.SetContent(room);
    }

    public void FadeIn()
    {
        fadeInTween.SetActive(true);
        fadeInTween.ResetToStart();
        fadeInTween.PlayForward();
    }

    public void MoveUpTopBar(bool isUp) => topbar.MoveUp(isUp);

    public void HideDirections(bool areHidden) => roomView.HideDirections(areHidden);

    protected override void Created()
    {
        fadeInTween.Finished += fade => fade.SetActive(false);
        topbar.OnBuyItem += BuyMazeItem;
        entranceView.OnRoomSelected += MazeSelected;
        roomView.OnDirectionSelect = MazeRoomMoved;
        roomView.mazeEventManager.Screen = this;
    }

    private static void BuyMazeItem(int key) => ApplicationFacade.Instance.SendNotification(
        ApplicationFacade.SHOW_BUY_MULTI_ITEM, new BuyMultiItemMessageVO(key));

    private void ChangeView(bool showsRoom)
    {
        entranceView.SetActive(!showsRoom);
        roomView.SetActive(showsRoom);
        topbar.go_chest.Active = showsRoom;
        topbar.MoveUp(false);
    }

    private void MazeSelected(MazeEntrance.MazeType type)
    {
        if (mazes.Of(type).access > 0)
            OnMazeTypeSelected?.Invoke(type);
        else
            ConfirmationExtension.Tell("not enough times");
    }

    private bool MazeRoomMoved(int door)
    {
        int key = mazes.Of(curMazeType).itemId;
        if (!ItemProxy.IsItemEnough(key, 1, showBuy: false))
        {
            BuyMazeItem(key);
            return false;
        }

        OnMazeRoomMove?.Invoke(door);
        return true;
    }
}
