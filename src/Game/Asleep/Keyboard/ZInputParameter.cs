namespace Game.Asleep.Keyboard;

/// <summary>How a text field looks and behaves. The platform gets the fields by their names.</summary>
public sealed class ZInputParameter
{
    private static int s_guid;

    public int x;
    public int y;
    public int width;
    public int height;
    public string text = "";

    /// <summary>-1 for wherever it would be.</summary>
    public int cursorIndex = -1;

    public string hintText = "";
    public ZIMType iosIMType = ZIMType.IM_NATIVE;
    public ZIMType androidIMType = ZIMType.IM_NATIVE;

    /// <summary>-1 for any number.</summary>
    public int maxChars = -1;

    public int fontSize;

    /// <summary>Colours have alpha in front.</summary>
    public uint fontColor = 0xff000000;

    public uint cursorColor = 0xff0000ff;
    public uint backgroundColor = 0xffffffff;
    public bool singleLine = true;
    public ZKeyboardType inputType = ZKeyboardType.TypeDefault;
    public ZIMAction inputAction = ZIMAction.AC_DEFAULT;
    public ZTextAlign textAlign = ZTextAlign.AUTO;
    public int keepKeyboardDistance;
    public bool keepPosition;
    public bool finishWhileTouchOut = true;
    public bool finishWhileClickDone = true;
    public bool clearAfterClickDone = true;
    public bool isPassword;
    public bool autoCorrect = true;

    public ZInputParameter()
    {
    }

    public ZInputParameter(int x, int y, int width, int height) => setKeyboardRect(x, y, width, height);

    /// <summary>Tells one field's settings from another's; the platform doesn't get it.</summary>
    public int Guid { get; } = s_guid++;

    public void setKeyboardRect(int x, int y, int width, int height) =>
        (this.x, this.y, this.width, this.height) = (x, y, width, height);

    public void setKeyboardRect(Box2 rect) => setKeyboardRect((int)rect.Left, (int)rect.Bottom, (int)rect.Width, (int)rect.Height);

    public bool isUsingNative() => androidIMType == ZIMType.IM_NATIVE;

    public string jsonString() => ZBJsonWriter.Serialize(this);
}
