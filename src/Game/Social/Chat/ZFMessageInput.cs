namespace Game.Social.Chat;

/// <summary>The field in which a chat line is typed, with its button. Both work only while the chat is connected.</summary>
public class ZFMessageInput : Component
{
    public TextField InputField = null!;
    public PictureButton SendButton = null!;

    private bool inputEnabled;

    /// <summary>Setting it also empties the field.</summary>
    [SetByCode, NotCopied]
    public bool InputEnabled
    {
        get => inputEnabled;
        set
        {
            TakesTouches = SendButton.isEnabled = inputEnabled = value;
            InputField.Placeholder = DataStr.getString(value ? "chat.Input.Limit_Tip" : "chat.Input.Connect_Tip");
            InputField.Clear();
        }
    }

    /// <summary>Off while the panel moves.</summary>
    [SetByCode, NotCopied]
    public bool TakesTouches
    {
        set => InputField.On = value;
    }
}
