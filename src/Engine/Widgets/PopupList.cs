using System.Diagnostics.CodeAnalysis;
using System.Numerics;

namespace Engine.Widgets;

/// <summary>
/// Shows one of several texts; a click opens the list of them below it, or above where the screen ends. Stands on a
/// container.
/// </summary>
public class PopupList : Component
{
    // Nearer than what lies around the list.
    private const float Depth = -50f;
    private const float Margin = 12f;

    public List<string> Items = [];

    /// <summary>Shows the selection.</summary>
    public Label? Caption;

    /// <summary>What a line of the open list looks like: something with a label. By default a copy of the caption.</summary>
    public ViewObject? ItemTemplate;

    /// <summary>Lies behind the open list, as large as that is.</summary>
    public Widget? Backdrop;

    /// <summary>Points down, and up while the list is open.</summary>
    public ViewObject? Arrow;

    /// <summary>From line to line; 0 for what the texts need.</summary>
    public float LineHeight;

    /// <summary>Of the line under the pointer.</summary>
    public Color HighlightColor = new(1f, 0.88f, 0.54f);

    /// <summary>Whose method of the name <see cref="Method"/> hears of changes, with the new text; by default the list's own object.</summary>
    public Component? Receiver;

    [Calls(nameof(Receiver))] public string Method = "OnSelectionChange";

    [Copied] private string selection = "";
    private ViewObject? open;
    private int openedAt;

    /// <summary>Raised when the selection really changed, by the player or by code.</summary>
    public event Action<string>? Changed;

    [AllowNull]
    public string Selection
    {
        get => selection;
        set
        {
            value ??= "";
            if (selection == value)
                return;
            selection = value;
            if (!wasCreated)
                return;
            ShowSelection();
            Changed?.Invoke(value);
            (Receiver.OrNone()?.Object ?? Object).Send(Method, value);
        }
    }

    public bool IsOpen => open.IsAlive();

    public void Open()
    {
        var template = ItemTemplate.IsAlive() ? ItemTemplate : Caption.OrNone()?.Object;
        if (IsOpen || Items.Count == 0 || template == null)
            return;
        openedAt = Pointer.ReleaseCount;
        open = new ViewObject("Open list", Object) { Layer = Object.Layer, LocalPosition = new Vector3(0, 0, Depth) };
        var lines = Items.ConvertAll(item => MakeLine(item, template));
        Place(lines);
        TurnArrow(180);
    }

    public void Close()
    {
        open?.Destroy();
        open = null;
        TurnArrow(0);
    }

    /// <summary>What a click does: opens or closes the list.</summary>
    public virtual void OnClick()
    {
        if (IsOpen)
            Close();
        else
            Open();
    }

    protected internal override void Created()
    {
        // Both are there to be copied.
        if (ItemTemplate.IsAlive())
            ItemTemplate.Active = false;
        if (Backdrop.IsAlive())
            Backdrop.SetActive(false);
        if (selection.Length > 0)
            ShowSelection();
    }

    protected internal override void Disabled() => Close();

    /// <summary>A touch elsewhere closes the list, once it had its own effect: it may have been the button that does so.</summary>
    protected internal override void Frame()
    {
        if (!IsOpen || openedAt == Pointer.ReleaseCount)
            return;
        openedAt = Pointer.ReleaseCount;
        if (!Pointer.LastHit.IsAlive() || !Pointer.LastHit.IsUnder(Object))
            Close();
    }

    private ViewObject MakeLine(string item, ViewObject template)
    {
        var line = new ViewObject(item, open) { Layer = Object.Layer };
        var look = template.CopyInPlace(line);
        look.Active = true;
        var events = TouchEvents.Of(line);
        events.Clicked += _ =>
        {
            Selection = item;
            Close();
        };
        if (look.GetInChildren<Label>(hiddenToo: true) is not { } label)
            return line;
        label.Text = item;
        var color = label.Color;
        events.Hover = (_, over) => label.Color = over ? HighlightColor : color;
        return line;
    }

    private void Place(List<ViewObject> lines)
    {
        var widest = Box2.Empty;
        foreach (var line in lines)
            widest = widest.With(Bounds.Of(line));
        float height = LineHeight > 0 ? LineHeight : widest.Height * 1.4f;
        float step = FitsBelow(widest.Bottom - height * lines.Count) ? -height : height;
        var all = Box2.Empty;
        for (int i = 0; i < lines.Count; i++)
        {
            float y = step > 0 ? step * (lines.Count - i) : step * (i + 1);
            lines[i].LocalPosition = new Vector3(0, y, -1);
            var box = lines[i].Add<TouchBox>();
            box.Size = new Vector3(widest.Width + Margin * 2, height, 0);
            box.Center = new Vector3(widest.Center, 0);
            all = all.With(Box2.Around(widest.Center + new Vector2(0, y), new Vector2(widest.Width + Margin * 2, height)));
        }

        if (!Backdrop.IsAlive())
            return;
        var backdrop = Backdrop.CopyInPlace(open);
        backdrop.Fill(all);
        backdrop.SetActive(true);
        backdrop.Object.GetOrAdd<TouchBox>();
    }

    private bool FitsBelow(float lowest) =>
        HitTesting.CameraOf(Object) is not { } camera || camera.ToScreen(Object.ToWorldPoint(new Vector3(0, lowest, 0))).Y >= 0;

    private void TurnArrow(float angle)
    {
        if (Arrow.IsAlive())
            Arrow.LocalAngles = new Vector3(0, 0, angle);
    }

    private void ShowSelection()
    {
        if (Caption.IsAlive())
            Caption.Text = selection;
    }
}
