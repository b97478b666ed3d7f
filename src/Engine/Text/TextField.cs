using System.Diagnostics.CodeAnalysis;

namespace Engine.Text;

/// <summary>
/// Lets the player type into a label. The label holds exactly the typed text; caret, selection and placeholder are
/// drawn apart.
/// </summary>
public class TextField : Component
{
    [Copied] private string text = "";

    public Label Label = null!;
    public Label? PlaceholderLabel;
    public string Placeholder = "";

    /// <summary>In characters; 0 for any length.</summary>
    public int MaxLength;

    public bool IsPassword;
    public bool IsMultiLine;
    public bool IsReadOnly;

    /// <summary>The field that takes what is typed.</summary>
    public static TextField? Selected { get; private set; }

    /// <summary>Enter was pressed; the argument is the text.</summary>
    public event Action<string>? Submitted;

    /// <summary>The text changed, by the player or by code.</summary>
    public event Action<string>? Changed;

    /// <summary>The player starts or ends typing here.</summary>
    public event Action<bool>? SelectionChanged;

    [AllowNull]
    public string Text
    {
        get => text;
        set
        {
            text = value ?? "";
            Changed?.Invoke(text);
        }
    }

    public bool IsSelected => Selected == this;

    /// <summary>Starts typing here.</summary>
    public void Select()
    {
        Selected = this;
        SelectionChanged?.Invoke(true);
    }

    public void Deselect()
    {
        Selected = null;
        SelectionChanged?.Invoke(false);
    }

    public void Clear() => Text = "";

    /// <summary>What Enter does in a field of one line.</summary>
    public void Submit() => Submitted?.Invoke(text);
}
