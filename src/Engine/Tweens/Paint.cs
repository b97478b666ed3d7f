namespace Engine.Tweens;

/// <summary>The colour in which an object is seen: its own widget's, or else that of all widgets below it.</summary>
internal sealed class Paint(ViewObject thing)
{
    private readonly List<Widget> widgets = [];

    public Color Color
    {
        get => thing.GetInChildren<Widget>(hiddenToo: true)?.Color ?? Color.White;
        set
        {
            foreach (var widget in FindWidgets())
                widget.Color = value;
        }
    }

    /// <summary>A panel fades all that is below it and leaves the widgets' own alphas as they are.</summary>
    public float Alpha
    {
        get => OwnPanel?.Alpha ?? Color.A;
        set
        {
            if (OwnPanel is { } panel)
            {
                panel.Alpha = value;
                return;
            }

            foreach (var widget in FindWidgets())
                widget.Alpha = value;
        }
    }

    private Panel? OwnPanel => thing.Get<Widget>() == null ? thing.Get<Panel>() : null;

    // Asked anew each time, for children may have come since.
    private List<Widget> FindWidgets()
    {
        widgets.Clear();
        if (thing.Get<Widget>() is { } own)
            widgets.Add(own);
        else
            thing.GetAll(widgets, hiddenToo: true);
        return widgets;
    }
}
