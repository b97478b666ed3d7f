namespace Game.App.Modules;

/// <summary>The busy screen between heavy modules. Downloads show their progress on it.</summary>
public sealed class ModuleTransitionView : Component
{
    private const string Template = "Views/ModuleTransitionView";
    private const float Depth = -400;
    private const float FirstScale = 0.6f;
    private const float ScaleSeconds = 0.1f;

    public DownloadView? m_downloadView;

    /// <summary>Grows when the screen comes.</summary>
    public ViewObject m_target = null!;

    private static ModuleTransitionView? instance;

    /// <summary>None until it was first shown.</summary>
    public static ModuleTransitionView? Instance => instance.OrNone();

    public DownloadView? DownloadView => m_downloadView;

    /// <summary>Shows or hides it, after some milliseconds if wanted.</summary>
    public static void Show(bool _show, int delayMileSeconds = 0)
    {
        instance = instance.OrNone() ?? Make();
        if (instance == null)
            return;
        instance.m_downloadView?.SetActive(false);
        if (delayMileSeconds < 1)
            instance.Apply(_show);
        else
            instance.CallLater(() => instance.Apply(_show), delayMileSeconds / 1000f);
    }

    public static void Hide() => Show(false);

    private static ModuleTransitionView? Make()
    {
        if (MainContainer.instance?.AddView(Template, isShown: false)?.Get<ModuleTransitionView>() is not { } view)
            return null;
        view.LocalPosition = new Vector3(0, 0, Depth);
        return view;
    }

    private void Apply(bool show)
    {
        SetActive(show);
        m_target.LocalScale = new Vector3(FirstScale);
        Tween.Scale(m_target, Vector3.One, ScaleSeconds);
    }
}
