namespace Game.Ui.Dialogs;

/// <summary>Asks the player for a line of text.</summary>
public sealed class SingleInputVO(string? description, string? defaultValue, int maxChar, InputResultCallBack? callBack)
{
    public string? description = description;
    public int maxChar = maxChar;
    public InputResultCallBack? inputResultCallBack = callBack;
    public string? defaultValue = defaultValue;
}
