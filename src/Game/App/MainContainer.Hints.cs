namespace Game.App;

// Short messages that belong to no screen.
public partial class MainContainer
{
    private const int HintStep = 30;
    private const float HintSeconds = 4;

    private static readonly Color freshHint = new(67 / 255f, 1, 0);
    private static readonly Color fadedHint = freshHint.WithAlpha(0.6f);

    /// <summary>Slots that are used in turn.</summary>
    public Label[] hintMsg = [];

    private int nextHintIndex;
    private int currHintCount;

    /// <summary>Shows a message; older ones rise to make room, and the oldest goes when all slots are taken.</summary>
    public void ShowHintMsg(ServerTipMsg msg)
    {
        if (hintMsg.Length == 0)
            return;
        for (int age = 1; age <= currHintCount; age++)
            HintOfAge(age).LocalPosition += new Vector3(0, HintStep, 0);

        Label label = hintMsg[nextHintIndex];
        if (currHintCount == hintMsg.Length)
            currHintCount--;
        label.Text = DataStr.getString(msg.key ?? "", msg.est?.ToArray<object?>());
        label.LocalPosition = Vector3.Zero;
        label.SetActive(true);
        Fade(label);
        nextHintIndex = (nextHintIndex + 1) % hintMsg.Length;
        currHintCount++;
    }

    /// <summary>The oldest hint has faded.</summary>
    public void FadeOutHintMsg()
    {
        if (currHintCount == 0)
            return;
        HintOfAge(currHintCount).SetActive(false);
        currHintCount--;
    }

    /// <summary>Offers to move to another world.</summary>
    public void ShowServerMigration(int tarWorldId, ConfirmCallback callback)
    {
        string world = WorldName(tarWorldId);
        Ask(new ConfirmationVO(DataStr.getString("RoleMigration.Bulletin.01", world, world), "", ConfirmationVO.BUTTON_OK_CANCEL, callback)
        {
            okKey = DataStr.getString("RoleMigration.Button.01"),
            cancelKey = DataStr.getString("RoleMigration.Button.02"),
            frameType = 1,
        });
    }

    /// <summary>Tells that the player's data has to move to another world.</summary>
    public void ShowForceServerMigration(int tarWorldId, ConfirmCallback callback) =>
        Ask(new ConfirmationVO(DataStr.getString("DataMigration.help", WorldName(tarWorldId)), "", ConfirmationVO.BUTTON_OK, callback)
        {
            frameType = 1,
        });

    public void ShowGoogleQuestToast(string msg) => AddView("Views/GoogleQuestToast")?.Send("SetContent", msg);

    private static string WorldName(int world) => DataStr.getString("world.name." + Utils.IntToString(world));

    private static void Ask(ConfirmationVO question) => Send(ApplicationFacade.SHOW_CONFIRMATION, question);

    /// <summary>1 for the newest hint.</summary>
    private Label HintOfAge(int age) => hintMsg[(nextHintIndex + hintMsg.Length - age) % hintMsg.Length];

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
