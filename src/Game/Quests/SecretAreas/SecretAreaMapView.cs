namespace Game.Quests.SecretAreas;

/// <summary>The court with the player's token, which walks from cell to cell, and the strip of what was gathered.</summary>
[StartupView(134, ApplicationFacade.MODULE_SECRET_AREA_MAP)]
public sealed class SecretAreaMapView : Component
{
    private const float paddingTop = 80;
    private const float paddingRight = 156;
    private const float paddingBottom = 10;
    private const float margin = 20;
    private const float NearlyOne = 0.08f;
    private const float moveTime = 0.3f;
    private const float waitTime = 0.2f;

    public Label labelTip = null!;
    public Label labelItemNum = null!;
    public ItemIcon otaItemIcon = null!;
    public ViewObject infoRoot = null!;
    public Sprite infoGround = null!;
    public SecretAreaSlots gains = null!;

    /// <summary>Tells newcomers what to do, until they have found something.</summary>
    public ViewObject hint = null!;

    public SecretAreaMapPopup popupView = null!;
    public SecretAreaMapBuilder mapBuilder = null!;
    public SecretAreaMapObject player = null!;

    /// <summary>Darkness from the path's window to the screen's edges, for path and court go on there.</summary>
    public Sprite leftFade = null!;
    public Sprite rightFade = null!;

    [SetByCode] public IActionHandler? actionHandler;

    private readonly Queue<int> movePath = new();
    private Tween? playerMove;
    private int ticket;

    public bool isMoving { get; private set; }

    /// <param name="repos">The token is put on the record's cell; else it keeps its own.</param>
    public void SetContent(SecretAreaMapVO board, bool repos)
    {
        mapBuilder.Build(board);
        StopPlayerMove(repos, board.cur_pos);
        mapBuilder.CenterMapPanel(player.mapIndex);
        labelTip.Text = DataStr.getString("SecretArea.window.02", $"{board.lose_times}/{board.can_lose}");
        ticket = board.ticket_id;
        otaItemIcon.ShowItem(ticket);
        gains.Show(board.drops);
        hint.Active = gains.Cells.Count == 0;
    }

    /// <summary>Walks over free cells, and to an object only if that was tapped. A treasure out of reach shows what it holds.</summary>
    public void MovePlayerTo(int target)
    {
        movePath.Clear();
        int step = Math.Sign(target - player.mapIndex);
        for (int cell = player.mapIndex; cell != target;)
        {
            cell += step;
            if (cell != target && mapBuilder.GetObject(cell) != null)
                break;
            movePath.Enqueue(cell);
        }

        if (!movePath.Contains(target) && mapBuilder.GetObject(target) is { type: SecretAreaMapObjectType.Treasure } treasure)
        {
            movePath.Clear();
            actionHandler?.handleAction(SecretAreaConstants.AC_MAP_PREVIEW_TREASURE, treasure.data);
        }
        else if (!isMoving)
        {
            DoPlayerMove();
        }
    }

    /// <param name="repos">The token jumps to its cell; else it ends its step.</param>
    public void StopPlayerMove(bool repos) => StopPlayerMove(repos, player.mapIndex);

    protected override void Created() => labelItemNum.Counts(() => ticket);

    protected override void FirstShown() => AdjustUI();

    protected override void Enabled() => player.SetPlayerIcon();

    protected override void Disabled() => StopPlayerMove(repos: true);

    private void StopPlayerMove(bool repos, int index)
    {
        movePath.Clear();
        if (!repos)
            return;
        playerMove?.Stop();
        isMoving = false;
        if ((mapBuilder.GetCell(index) ?? mapBuilder.GetCell(0)) is not { } cell)
            return;
        player.mapIndex = cell.mapIndex;
        player.StandOn(cell.LocalPosition);
    }

    private void DoPlayerMove()
    {
        isMoving = false;
        if (!movePath.TryPeek(out int next))
            return;
        if (movePath.Count == 1 && mapBuilder.GetObject(next) is { } met)
        {
            bool isExit = met.type == SecretAreaMapObjectType.Export;
            actionHandler?.handleAction(isExit ? SecretAreaConstants.AC_MAP_SETTLEMENT : SecretAreaConstants.AC_MAP_MOVE_EVENT, met.data);
            return;
        }

        if (mapBuilder.GetCell(next) is not { } cell)
            return;
        isMoving = true;
        player.mapIndex = movePath.Dequeue();
        cell.ShowReach(isWalked: true, isBarred: false);
        var place = SecretAreaMapObject.PlaceOn(cell.LocalPosition);
        playerMove = Tween.Move(player.Object, place, moveTime)
            .OnDone(() => playerMove = Tween.Move(player.Object, place, waitTime).OnDone(DoPlayerMove));
        SoundHelper.PlaySFX(SoundName.BOSS_TOWER_MOVE);

        // The path is longer than the window, and the board can't be dragged.
        mapBuilder.CenterMapPanel(next);
    }

    /// <summary>Makes the board as large as the room between the bars allows, and the strip below it as wide.</summary>
    private void AdjustUI()
    {
        float width = Screen.Width - paddingRight;
        var strip = infoGround.LocalScale;
        float free = Screen.Height - paddingTop - paddingBottom - strip.Y * width / strip.X;
        var board = new Vector2(mapBuilder.mapColumn, mapBuilder.mapRow) * mapBuilder.cellLength;
        float scale = Math.Min((width - margin) / board.X, (free - margin) / board.Y);

        // Pictures at their own size and on whole pixels are much quicker to draw.
        if (MathF.Abs(scale - 1) < NearlyOne)
            scale = 1;
        mapBuilder.LocalScale = new Vector3(scale, scale, 1);
        mapBuilder.LocalPosition = new Vector3(
            MathF.Round((width - scale * board.X) / 2), MathF.Round(-paddingTop - (free - scale * board.Y) / 2), 0);
        float stripScale = scale * board.X / strip.X;
        infoRoot.LocalScale = new Vector3(stripScale, stripScale, 1);
        infoRoot.LocalPosition = new Vector3(width / 2, paddingBottom - Screen.Height, infoRoot.LocalPosition.Z);

        float left = mapBuilder.LocalPosition.X, right = left + scale * board.X;

        // On a narrow screen it would be no more than a line along the edge.
        leftFade.SetActive(left > margin);
        leftFade.LocalScale = new Vector3(left, Screen.Height, 1);
        rightFade.LocalScale = new Vector3(Screen.Width - right, Screen.Height, 1);
        rightFade.LocalPosition = rightFade.LocalPosition with { X = right };
    }
}
