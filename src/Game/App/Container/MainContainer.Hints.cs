namespace Game.App.Container;

// Short messages that belong to no screen.
public partial class MainContainer
{
    private const int HintStep = 30;
    private const int HintMargin = 8;
    private const float HintSeconds = 4;

    private static readonly Color freshHint = Color.Parse("#C6F7A0");
    private static readonly Color fadedHint = freshHint.WithAlpha(0.6f);

    public Label[] hintMsg = [];

    /// <summary>Lies behind the hints, which stand on whatever a screen has there.</summary>
    public Sprite? hintGround;

    /// <summary>Holds both.</summary>
    public ViewObject? hintStrip;

    private readonly HashSet<Component> hintHolders = [];

    /// <summary>The newest first.</summary>
    private readonly List<Label> shownHints = [];

    /// <summary>
    /// Shows a message; older ones rise to make room, and the oldest goes when all labels are taken. The same one again only
    /// stays longer.
    /// </summary>
    public void ShowHintMsg(ServerTipMsg msg)
    {
        string text = DataStr.getString(msg.key ?? "", msg.est?.ToArray<object?>());
        if (shownHints is [var newest, ..] && newest.Text == text)
        {
            Fade(newest);
            return;
        }

        if (Array.Find(hintMsg, label => !shownHints.Contains(label)) is not { } label)
        {
            if (shownHints.Count == 0)
                return;
            label = shownHints[^1];
            shownHints.Remove(label);
        }

        foreach (Label older in shownHints)
            older.LocalPosition += new Vector3(0, HintStep, 0);
        label.Text = text;
        shownHints.Insert(0, label);
        label.LocalPosition = Vector3.Zero;
        label.SetActive(true);
        Fade(label);
        FitHintGround();
    }

    /// <summary>The end of a hint's fading.</summary>
    public void FadeOutHintMsg(TweenColor fade)
    {
        fade.SetActive(false);
        shownHints.RemoveAll(label => label.Object == fade.Object);
        FitHintGround();
    }

    /// <summary>Offers to move to another world.</summary>
    public void ShowServerMigration(int tarWorldId, ConfirmCallback callback)
    {
        string world = WorldName(tarWorldId);
        new ConfirmationVO(DataStr.getString("RoleMigration.Bulletin.01", world, world), "", ConfirmationVO.BUTTON_OK_CANCEL, callback)
        {
            okKey = DataStr.getString("RoleMigration.Button.01"),
            cancelKey = DataStr.getString("RoleMigration.Button.02"),
            frameType = 1,
        }.ShowConfirmView();
    }

    /// <summary>Tells that the player's data has to move to another world.</summary>
    public void ShowForceServerMigration(int tarWorldId, ConfirmCallback callback) =>
        new ConfirmationVO(DataStr.getString("DataMigration.help", WorldName(tarWorldId)), "", ConfirmationVO.BUTTON_OK, callback) { frameType = 1 }
            .ShowConfirmView();

    public void ShowGoogleQuestToast(string msg) => AddView("Views/GoogleQuestToast")?.Get<GoogleQuestToast>()!.SetContent(msg);

    private static string WorldName(int world) => DataStr.getString("world.name." + Utils.IntToString(world));

    /// <summary>While anybody holds them, hints are neither seen nor do they fade.</summary>
    internal void HoldHints(Component holder, bool holds)
    {
        hintHolders.RemoveWhere(static other => !other.IsAlive());
        if (holds)
            hintHolders.Add(holder);
        else
            hintHolders.Remove(holder);
        hintStrip?.Active = hintHolders.Count == 0;
    }

    private void FitHintGround()
    {
        hintGround?.SetActive(shownHints.Count > 0);
        if (shownHints.Count == 0)
            return;
        float width = shownHints.Max(hint => hint.PixelSize.X);
        float height = shownHints[^1].LocalPosition.Y + HintStep + HintMargin;
        hintGround?.LocalScale = new Vector3(width + 2 * HintStep, height, 1);
        // The strip hangs from the upper edge of the screen.
        hintStrip?.LocalPosition = hintStrip.LocalPosition with { Y = (Screen.Height + HintStep) / 2 - height };
    }

    private void Fade(Label label)
    {
        var fade = label.Object.GetOrAdd<TweenColor>();
        fade.From = freshHint;
        fade.To = fadedHint;
        fade.Duration = HintSeconds;
        fade.Receiver = this;
        fade.FinishedMethod = nameof(FadeOutHintMsg);
        fade.ResetToStart();
        fade.PlayForward();
    }
}
