using System.Diagnostics.CodeAnalysis;

namespace Engine.Text;

/// <summary>
/// Lets the player type into a label. The label holds exactly the typed text; caret, selection and placeholder are
/// drawn apart. A field of one line shows as much as its label's line width allows and follows the caret.
/// </summary>
public sealed partial class TextField : Component, ISetByPlayer
{
    private static TextField? selected;

    private readonly EditText edit = new();
    private EditView? view;
    [Copied] private string text = "";
    [Copied] private string placeholder = "";

    /// <summary>The player has changed the text since code has set it.</summary>
    private bool isTyped;

    /// <summary>Shows the text; by default the first label at or below the field.</summary>
    [SetByCode] public Label Label = null!;

    /// <summary>Shows the placeholder; without one the field makes a paler label in the place of its own.</summary>
    public Label? PlaceholderLabel;

    /// <summary>How many characters the player may type; 0 for any number.</summary>
    public int MaxLength;

    /// <summary>Shows dots, and gives nothing to the clipboard.</summary>
    public bool IsPassword;

    /// <summary>Enter begins a new line; with Control it submits.</summary>
    public bool IsMultiLine;

    /// <summary>How many of several lines are seen at once; the rest is scrolled by the caret and the wheel. 0 for all.</summary>
    public int VisibleLines;

    /// <summary>The text can be selected and copied only.</summary>
    public bool IsReadOnly;

    /// <summary>Submitting doesn't end typing: in a chat one line follows the other.</summary>
    public bool TakesLineAfterLine;

    /// <summary>Escape leaves the field and reaches the screen as well, unless the player has typed something here.</summary>
    public bool SharesEscape;

    /// <summary>Whoever begins typing here types in place of the old text, not behind it.</summary>
    public bool BeginsAnew;

    /// <summary>The form's button, which Enter clicks.</summary>
    public ViewObject? SubmitButton;

    /// <summary>The field that takes what is typed. One that a question covers gets nothing until that is answered.</summary>
    public static TextField? Selected => selected is { } typing && typing.IsAlive() && !HitTesting.IsCovered(typing.Object) ? typing : null;

    /// <summary>Enter was pressed; the argument is the text.</summary>
    public event Action<string>? Submitted;

    /// <summary>The text changed, by the player or by code.</summary>
    public event Action<string>? Changed;

    /// <summary>The player begins or ends typing here.</summary>
    public event Action<bool>? SelectionChanged;

    [AllowNull]
    public string Text
    {
        get => text;
        set
        {
            if (IsHeld && isTyped)
                return;
            if (text != (value ?? ""))
            {
                edit.Reset(value ?? "");
                TakeText();
            }

            isTyped = false;
        }
    }

    [NotCopied, SetByCode] public bool IsHeld { get; set; }

    /// <summary>What an empty field shows.</summary>
    [AllowNull]
    public string Placeholder
    {
        get => placeholder;
        set
        {
            placeholder = value ?? "";
            ShowText();
        }
    }

    public bool IsSelected => selected == this;

    /// <summary>Begins typing here, unless the field is hidden or off.</summary>
    public void Select()
    {
        if (!IsRunning)
            return;
        Pointer.Select(Object);
        Begin();
    }

    /// <summary>Ends typing here.</summary>
    public void Deselect()
    {
        if (IsSelected && Pointer.Selected == Object)
            Pointer.Select(null);
        End();
    }

    public void Clear() => Text = "";

    public void Submit()
    {
        // First, for what opens now is what the player types into next.
        if (!TakesLineAfterLine)
            Deselect();
        Submitted?.Invoke(text);
        if (SubmitButton.IsAlive() && !Pointer.IsLocked && CanBeTouched(SubmitButton))
            SubmitButton.Send("OnClick");
    }

    protected internal override void Created()
    {
        if (!Label.IsAlive())
            Label = GetInChildren<Label>(hiddenToo: true)!;
        if (!Label.IsAlive())
        {
            Log.Warning($"{this} has no label");
            return;
        }

        view = new EditView(this, Label);
        Label.Editing = view;
        // What players type has no marks.
        Label.Markup = false;
        edit.Reset(text);
        ShowText();
    }

    protected internal override void Frame() => ShowCaret();

    protected internal override void Disabled() => Deselect();

    private void Begin()
    {
        if (IsSelected)
            return;
        selected.OrNone()?.Deselect();
        selected = this;
        if (BeginsAnew)
            edit.SelectAll();
        else
            edit.MoveTo(text.Length);
        ShowText();
        WakeCaret();
        SelectionChanged?.Invoke(true);
    }

    private void End()
    {
        if (!IsSelected)
            return;
        selected = null;
        ShowCaret();
        SelectionChanged?.Invoke(false);
    }

    private void TakeText()
    {
        bool isChanged = text != edit.Text;
        isTyped |= isChanged;
        text = edit.Text;
        ShowText();
        WakeCaret();
        if (isChanged)
            Changed?.Invoke(text);
    }

    private void ShowText()
    {
        // Before its creation a field only keeps what it is told.
        if (view == null || !Label.IsAlive())
            return;
        Label.Text = text;
        if (!PlaceholderLabel.IsAlive())
        {
            if (placeholder.Length == 0 || text.Length > 0)
                return;
            PlaceholderLabel = MakePlaceholder();
        }

        if (placeholder.Length > 0)
            PlaceholderLabel.Text = placeholder;
        PlaceholderLabel.On = text.Length == 0;
    }

    private Label MakePlaceholder()
    {
        var thing = new ViewObject("Placeholder") { Layer = Label.Object.Layer };
        thing.LocalPosition = Label.LocalPosition;
        thing.LocalScale = Label.LocalScale;
        var made = thing.Add<Label>();
        made.Font = Label.Font;
        made.Color = Label.Color.WithAlpha(Label.Color.A * 0.5f);
        made.Pivot = Label.Pivot;
        made.Align = Label.Align;
        made.Depth = Label.Depth;
        made.LineWidth = Label.LineWidth;
        made.MaxLines = IsMultiLine ? 0 : 1;
        thing.SetParent(Label.Object.Parent);
        return made;
    }
}
