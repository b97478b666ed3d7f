namespace Game.Player.Points;

/// <summary>The limit of stamina or mana, before and after the points that the player is putting into it.</summary>
public sealed class PointDispatchRowPush : Component
{
    private static readonly Color Raised = new(0.56f, 0.88f, 0.48f);

    public Label InitialPointsLabel = null!;
    public Label AdjustedPointsLabel = null!;
    public Label PointsTitle = null!;
    public Label PointsDescription = null!;
    public Sprite Icon = null!;
    public PictureButton Plus = null!;
    public PictureButton Minus = null!;

    /// <summary>A beat of a held button; the first comes with the press.</summary>
    [SetByCode, NotCopied] public Action? PlusPressed;
    [SetByCode, NotCopied] public Action? MinusPressed;
    [SetByCode, NotCopied] public Action? Released;

    public enum RowType { APRowType, BPRowType }

    [SetByCode, NotCopied] public int InitialPoints { get; set; }

    public void SetType(RowType type)
    {
        string kind = type == RowType.APRowType ? "ap" : "bp";
        Icon.SpriteName = $"chrome_{kind}_icon";
        PointsTitle.Text = DataStr.getString($"levelup.assigned.{kind}title");
        PointsDescription.Text = DataStr.getString($"levelup.assigned.{kind}description");
    }

    public void ShowChange(int added, bool canAdd)
    {
        InitialPointsLabel.Text = Utils.IntToString(InitialPoints);
        AdjustedPointsLabel.Text = Utils.IntToString(InitialPoints + added);
        AdjustedPointsLabel.Color = added > 0 ? Raised : Color.White;
        Plus.isEnabled = canAdd;
        Minus.isEnabled = added > 0;
    }

    protected override void Created()
    {
        Hear(Plus, () => PlusPressed?.Invoke());
        Hear(Minus, () => MinusPressed?.Invoke());
    }

    private void Hear(PictureButton button, Action beat)
    {
        var presser = button.Get<UILongPresser>()!;
        presser.updateHandler += (_, _) => beat();
        presser.OnReleaseHandler += (_, _) => Released?.Invoke();
    }
}
