namespace Game.Asleep.Developer;

/// <summary>What only developers see and run.</summary>
public sealed class DevelopHost : BaseSceneSingleton<DevelopHost>, IRelease
{
    private const int LabelSize = 24;

    private Action? DrawHandler;

    /// <summary>Calls before every drawing in development builds.</summary>
    public static void SubscribeGUI(Action action)
    {
        if (Versions.isDevelop)
            Instance.DrawHandler += action;
    }

    /// <summary>Runs at once in development builds and not at all in others.</summary>
    public static void ExecuteWithDevelop(Action action)
    {
        if (Versions.isDevelop)
            action();
    }

    /// <summary>A new red label under an object; none outside development builds.</summary>
    public static Label? AddLabel(ViewObject container)
    {
        if (!Versions.isDevelop)
            return null;
        var label = new ViewObject("DevelopLabel", container) { Layer = container.Layer }.Add<Label>();
        label.LocalScale = new Vector3(LabelSize, LabelSize, 1);
        label.LocalPosition = new Vector3(0, 0, -10);
        label.Color = Color.Parse("#FF0000");
        label.OutlineColor = Color.Black;
        label.OutlineWidth = 1;
        return label;
    }

    public void Release() => DrawHandler = null;

    protected override void LateFrame()
    {
        if (Versions.isDevelop)
            DrawHandler?.Invoke();
    }
}
