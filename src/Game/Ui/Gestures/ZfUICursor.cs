namespace Game.Ui.Gestures;

/// <summary>The pointer of the tutorial: it follows the finger and holds the marks that screens hang on it.</summary>
public sealed class ZfUICursor : Component
{
    private const float Depth = -100f;
    private const float TutorialDepth = -370f;

    /// <summary>Told of each new mark, or of none.</summary>
    public static Action<ViewObject?>? CursorSetHandler;

    /// <summary>Told of each mark that is taken off.</summary>
    public static Action<ViewObject>? CursorClearHandler;

    public static float SCursorZ;

    /// <summary>Where marks hang; by default here.</summary>
    public ViewObject? m_cursorRoot;

    private static ZfUICursor? instance;

    public static ZfUICursor? Instance => instance.OrNone();

    /// <summary>Hangs a mark on the pointer in place of the ones before; none takes them off.</summary>
    public static void SetCursor(ViewObject? go)
    {
        ClearCursor();
        if (go != null && Instance is { } cursor)
        {
            SCursorZ = TutorialState.IsOnScreen ? TutorialDepth : 0;
            CardBrowser.bCouldNotBeShown = TutorialState.IsOnScreen;
            cursor.Follow();
            go.SetParent(cursor.Root);
            go.LocalPosition = new Vector3(0, 0, SCursorZ);
            go.LocalScale = go.LocalScale with { Z = 1 };
            Pointer.Carried = go;
        }

        CursorSetHandler?.Invoke(go);
    }

    public static void ClearCursor()
    {
        if (Instance is not { } cursor)
            return;
        foreach (var mark in cursor.Root.Children)
        {
            CursorClearHandler?.Invoke(mark);
            mark.Destroy();
        }
    }

    private ViewObject Root => m_cursorRoot.IsAlive() ? m_cursorRoot : Object;

    protected override void Created() => instance = this;

    protected override void Frame()
    {
        // Each move has the whole screen drawn again, so it rests while it holds nothing.
        if (Root.Children.Count > 0)
            Follow();
    }

    private void Follow()
    {
        var pointer = new Vector2(Math.Clamp(Pointer.Position.X, 0, Screen.Width), Math.Clamp(Pointer.Position.Y, 0, Screen.Height));
        var place = GetInParents<UiRoot>()?.Camera is { } camera
            ? Object.Parent!.ToLocalPoint(camera.ToWorld(pointer))
            : new Vector3(pointer - new Vector2(Screen.Width, Screen.Height) / 2, 0);
        LocalPosition = place with { Z = Depth };
    }
}
