namespace Game.MiniGames.Bingo;

public sealed class CardsBingoCellItem : Component
{
    private const float FlipSeconds = 0.2f;

    private static readonly Color Uncaptured = new(0.5f, 0.5f, 0.5f);

    public ViewObject face = null!;
    public OTA_Texture art = null!;
    public ViewObject openMark = null!;
    public ViewObject doneMark = null!;
    public Label level = null!;

    public event Action<CardsBingoCellItem>? OnCellClick;

    public int Index { get; set; }
    public CardsBingoCellVO CellData { get; private set; } = new();

    public void SetContent(CardsBingoCellVO cell)
    {
        bool isJustCaptured = cell == CellData && cell.IsDone && !doneMark.Active;
        CellData = cell;
        Get<TouchBox>()!.On = true;
        art.SetLatestCardRes(Utils.IntToString(cell.id), Card.CardSizeT.SIZE_126_126);
        level.Text = "T" + Utils.IntToString(GDSProxy.Instance.gds_GetCard(cell.id)?.evolveLevel ?? 1);
        if (!isJustCaptured)
        {
            ShowStatus();
            return;
        }

        SoundHelper.PlaySFX(SoundName.ON_MINIGAME_KEYRECEIVED);
        StartRoutine(CardTurn.Play(face, FlipSeconds, ShowStatus));
    }

    public void TimeUp()
    {
        Get<TouchBox>()!.On = false;
        if (CellData.IsEnable)
            CellData.status = CardsBingoCellVO.CELL_DISABLE;
        ShowStatus();
    }

    /// <summary>Hiding may have ended a flip half way.</summary>
    protected override void Enabled() => face.LocalScale = Vector3.One;

    private void ShowStatus()
    {
        (openMark.Active, doneMark.Active) = (CellData.IsEnable, CellData.IsDone);
        art.texture!.Color = CellData.IsDone ? Color.White : Uncaptured;
    }

    private void OnClick() => OnCellClick?.Invoke(this);
}
