namespace Game.App.Container;

// Two masks dim the screen behind dialogs and keep touches from what lies there: one follows its last caller, the other
// stays while anybody wants it.
public partial class MainContainer
{
    private const float MaskDepth = -400;
    private const float MaskDepthWithMenu = -90;
    private const float CountedMaskDepth = -250;
    private const float FirstAlpha = 0.3f;

    /// <summary>Runs when the player taps a mask that closes on tap.</summary>
    public static Action? mCloseMaskJob;

    public static bool mBCloseOnTap;

    public Sprite? screenMask;
    public Sprite? screenMask_2;

    private readonly HashSet<object> maskUsers = [];

    /// <summary>The view that the single mask ends with.</summary>
    private Component? maskOwner;

    /// <summary>
    /// Shows or hides the single mask: behind <paramref name="CoveredByObj"/> when it is given, else in front of all
    /// modules, or with <paramref name="bShowMenu"/> behind the tool bar. It goes by itself when <paramref name="owner"/> is hidden
    /// or destroyed.
    /// </summary>
    public static void ShowScreenMask(
        bool bShow,
        bool bShowMenu = false,
        bool bCloseOnTap = false,
        Action? OnCloseJob = null,
        ViewObject? CoveredByObj = null,
        float defaultAlpha = 0.6f,
        Component? owner = null)
    {
        mBCloseOnTap = bCloseOnTap;
        mCloseMaskJob = OnCloseJob;
        if (instance?.screenMask.OrNone() is not { } mask)
            return;
        instance.maskOwner = bShow ? owner : null;
        mask.SetActive(bShow);
        mask.Alpha = defaultAlpha;
        if (bShow)
            mask.LocalPosition = mask.LocalPosition with { Z = DepthOfMask(mask, bShowMenu, CoveredByObj) };
    }

    /// <summary>Adds or takes away one user of the counted mask, which is shown while it has any.</summary>
    public static void ShowScreenMaskWithCounter(
        object user, bool bShow, bool bShowMenu = false, float fadeInDuration = 0, float _alpha = 0.7f, Action? _tapAction = null) =>
        instance?.CountMask(user, bShow, fadeInDuration, _alpha, _tapAction);

    /// <summary>A tap on either mask.</summary>
    public void OnScreenMaskTap()
    {
        if (!mBCloseOnTap)
            return;
        screenMask.OrNone()?.SetActive(false);
        screenMask_2.OrNone()?.SetActive(false);
        mCloseMaskJob?.Invoke();
    }

    private void EndOrphanedMask()
    {
        if (HasLeft(maskOwner))
            ShowScreenMask(false);
    }

    private static float DepthOfMask(Sprite mask, bool withMenu, ViewObject? coveredBy)
    {
        if (!coveredBy.IsAlive())
            return withMenu ? MaskDepthWithMenu : MaskDepth;
        float depth = mask.Object.Parent!.ToLocalPoint(coveredBy.Position).Z;
        return withMenu ? depth - 0.5f : depth + 10;
    }

    private void CountMask(object user, bool show, float fadeIn, float alpha, Action? tapAction)
    {
        mBCloseOnTap = tapAction != null;
        mCloseMaskJob = tapAction ?? mCloseMaskJob;
        // A view that was destroyed without saying so must not leave the screen dark.
        maskUsers.RemoveWhere(static u => u is Component { } view && !view.IsAlive());
        if (show)
            maskUsers.Add(user);
        else
            maskUsers.Remove(user);
        if (screenMask_2.OrNone() is not { } mask)
            return;

        Tween.StopAll(mask.Object);
        mask.Alpha = fadeIn > 0 ? FirstAlpha : alpha;
        mask.SetActive(maskUsers.Count > 0);
        mask.LocalPosition = new Vector3(0, 0, CountedMaskDepth);
        if (fadeIn > 0)
            Tween.Fade(mask.Object, alpha, fadeIn);
    }
}
