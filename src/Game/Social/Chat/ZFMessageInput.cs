namespace Game.Social.Chat;

/// <summary>
/// The field in which a chat line is typed, with its button. Both work only while the chat is connected; till then the field says so, and
/// keeps what has been typed.
/// </summary>
public sealed class ZFMessageInput : Component
{
    public TextField InputField = null!;
    public PictureButton SendButton = null!;

    private bool inputEnabled;
    private string unsent = "";

    [SetByCode, NotCopied]
    public bool InputEnabled
    {
        get => inputEnabled;
        set
        {
            if (inputEnabled)
                unsent = InputField.Text;
            TakesTouches = SendButton.isEnabled = inputEnabled = value;
            InputField.Placeholder = DataStr.getString(value ? "chat.Input.Limit_Tip" : "chat.Input.Connect_Tip");
            InputField.Text = value ? unsent : "";
        }
    }

    /// <summary>Off while the panel moves.</summary>
    [SetByCode, NotCopied]
    public bool TakesTouches
    {
        set => InputField.On = value;
    }

    public void Clear()
    {
        unsent = "";
        InputField.Clear();
    }
}
