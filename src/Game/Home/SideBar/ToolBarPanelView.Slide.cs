namespace Game.Home.SideBar;

// How the column comes and goes.
public partial class ToolBarPanelView
{
    private const string ClipUp = "aniSidebarUp";
    private const string ClipDown = "aniSidebarDown";

    /// <summary>A slide that hasn't ended by then counts as ended, or the bar would stay locked.</summary>
    private const float LongestSlide = 1.5f;

    /// <summary>Frames between the end of a slide and the message about it.</summary>
    private const int MessageDelay = 2;

    /// <summary>Plays the slides; its object is the column.</summary>
    public ClipPlayer aniBar = null!;

    /// <summary>Lies over the buttons while they slide.</summary>
    public TouchBox blocker = null!;

    private Action<ViewObject>? AnimEndCallback;
    private bool bShown;
    private string? aniEndCommand;
    private int nCount;
    private float pingPosition;

    /// <summary>Lets the column slide in with these buttons.</summary>
    public void MoveUp(IReadOnlyList<ToolBarItemVO>? items)
    {
        aniBar.LocalScale = Vector3.One;
        SetContent(items ?? []);
        ShowEffect();
        BeginSlide(ClipUp);
        SetTouch(true);
    }

    /// <summary>Takes the column away: at once, or sliding and with a call at the end.</summary>
    public void MoveDown(bool now, Action<ViewObject>? callback = null)
    {
        if (now)
        {
            HideNow();
        }
        else
        {
            AnimEndCallback = callback;
            BeginSlide(ClipDown);
        }

        foreach (var tool in toolList)
            tool.SetResponseButton(false);
        SetTouch(false);
    }

    /// <summary>What slides are reported as: "sideBarShown", or else "sideBarHidden".</summary>
    public void ShowPanel(bool show) => bShown = show;

    /// <summary>The end of both clips.</summary>
    public void OnAniEnd()
    {
        aniEndCommand = bShown ? ApplicationFacade.SIDE_BAR_SHOWN : ApplicationFacade.SIDE_BAR_HIDDEN;
        nCount = 0;
        blocker.On = false;
        CancelCall(EndLateSlide);
        ScrollToPing();
        var callback = AnimEndCallback;
        AnimEndCallback = null;
        callback?.Invoke(Object);
    }

    protected override void Frame()
    {
        if (aniEndCommand == null || ++nCount < MessageDelay)
            return;
        string message = aniEndCommand;
        aniEndCommand = null;
        ApplicationFacade.Instance.SendNotification(message);
    }

    private void HideNow() => aniBar.LocalScale = Vector3.Zero;

    private void BeginSlide(string clip)
    {
        blocker.On = true;
        CancelCall(EndLateSlide);
        CallLater(EndLateSlide, LongestSlide);
        aniBar.Play(clip);
    }

    private void EndLateSlide()
    {
        aniBar.Stop();
        OnAniEnd();
    }

    private void SetTouch(bool on)
    {
        foreach (var box in train.Object.GetAll<TouchBox>(hiddenToo: true))
            box.On = on;
    }

    /// <summary>Lights up where the player goes on.</summary>
    private void ShowEffect()
    {
        foreach (var tool in toolList)
            tool.ShowCircleLight(tool.data is { } item && (item.tag == "next" || IsFirstQuest(item)));
    }

    private static bool IsFirstQuest(ToolBarItemVO item) =>
        item is { moduleName: ApplicationFacade.MODULE_ENTER_QUEST, tag: "questModeNormal" }
        && PlayerInfoProxy.Instance is not { cur_region: > 0 };
}
