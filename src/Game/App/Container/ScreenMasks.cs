namespace Game.App.Container;

/// <summary>
/// Two masks dim the screen behind dialogs and keep touches from what lies there: the single one follows its last caller, the
/// counted one stays while anybody wants it.
/// </summary>
internal sealed class ScreenMasks(Sprite? single, Sprite? counted)
{
    private const float Depth = -400;
    private const float DepthWithMenu = -90;
    private const float CountedDepth = -250;
    private const float FirstAlpha = 0.3f;
    private const float UsualAlpha = 0.6f;

    private readonly HashSet<object> users = [];

    /// <summary>The view that the single mask ends with.</summary>
    private Component? owner;

    /// <summary>What follows when a tap has closed the masks; none while taps do nothing.</summary>
    private Action? closed;

    public bool AreShown => single.OrNone() is { Object.Active: true } || counted.OrNone() is { Object.Active: true };

    public void ShowSingle(
        bool show, bool withMenu = false, Action? closed = null, ViewObject? coveredBy = null, float alpha = UsualAlpha, Component? owner = null)
    {
        this.closed = closed;
        if (!single.IsAlive())
            return;
        this.owner = show ? owner : null;
        single.SetActive(show);
        single.Alpha = alpha;
        if (show)
            single.LocalPosition = single.LocalPosition with { Z = DepthOf(single, withMenu, coveredBy) };
    }

    public void Count(object user, bool show, float fadeIn, float alpha, Action? closed)
    {
        this.closed = closed;
        // A view that was destroyed without saying so must not leave the screen dark.
        users.RemoveWhere(static u => u is Component { } view && !view.IsAlive());
        if (show)
            users.Add(user);
        else
            users.Remove(user);
        if (!counted.IsAlive())
            return;

        Tween.StopAll(counted.Object);
        counted.Alpha = fadeIn > 0 ? FirstAlpha : alpha;
        counted.SetActive(users.Count > 0);
        counted.LocalPosition = new Vector3(0, 0, CountedDepth);
        if (fadeIn > 0)
            Tween.Fade(counted.Object, alpha, fadeIn);
    }

    /// <summary>A tap on either mask.</summary>
    public void Tap()
    {
        if (closed == null)
            return;
        single.OrNone()?.SetActive(false);
        counted.OrNone()?.SetActive(false);
        closed();
    }

    public void EndOrphan()
    {
        if (owner != null && !(owner.IsAlive() && owner.Object.Shown))
            ShowSingle(false);
    }

    private static float DepthOf(Sprite mask, bool withMenu, ViewObject? coveredBy)
    {
        if (!coveredBy.IsAlive())
            return withMenu ? DepthWithMenu : Depth;
        float depth = mask.Object.Parent!.ToLocalPoint(coveredBy.Position).Z;
        return withMenu ? depth - 0.5f : depth + 10;
    }
}
