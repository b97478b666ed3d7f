namespace Game.Asleep.Keyboard;

/// <summary>What the platform tells of its text field.</summary>
public sealed class ZInputResult
{
    public ZInputResultAction action = ZInputResultAction.AC_INPUT_DONE;
    public string inputText = "";
    public ZInputExtra? extraData;
}
