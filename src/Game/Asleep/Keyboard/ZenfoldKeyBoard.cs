namespace Game.Asleep.Keyboard;

/// <summary>The device's own keyboard, where there is one; elsewhere nothing happens and nothing was typed.</summary>
public static class ZenfoldKeyBoard
{
    public const int IME_ACTION_NONE = 1;
    public const int IME_ACTION_GO = 2;
    public const int IME_ACTION_SEARCH = 3;
    public const int IME_ACTION_SEND = 4;
    public const int IME_ACTION_NEXT = 5;
    public const int IME_ACTION_DONE = 6;

    public const int TEXT_ALIGN_LEFT = 0;
    public const int TEXT_ALIGN_CENTER = 0;

    public const int AXIS_SPECIFIED = 1;
    public const int AXIS_PULL_BEFORE = 2;
    public const int AXIS_PULL_AFTER = 4;
    public const int AXIS_CLIP = 8;
    public const int AXIS_X_SHIFT = 0;
    public const int AXIS_Y_SHIFT = 4;

    public const int TOP = (AXIS_SPECIFIED | AXIS_PULL_BEFORE) << AXIS_Y_SHIFT;
    public const int BOTTOM = (AXIS_SPECIFIED | AXIS_PULL_AFTER) << AXIS_Y_SHIFT;
    public const int LEFT = (AXIS_SPECIFIED | AXIS_PULL_BEFORE) << AXIS_X_SHIFT;
    public const int RIGHT = (AXIS_SPECIFIED | AXIS_PULL_AFTER) << AXIS_X_SHIFT;
    public const int CENTER_VERTICAL = AXIS_SPECIFIED << AXIS_Y_SHIFT;
    public const int FILL_VERTICAL = TOP | BOTTOM;
    public const int CENTER_HORIZONTAL = AXIS_SPECIFIED << AXIS_X_SHIFT;
    public const int FILL_HORIZONTAL = LEFT | RIGHT;
    public const int CENTER = CENTER_VERTICAL | CENTER_HORIZONTAL;
    public const int FILL = FILL_VERTICAL | FILL_HORIZONTAL;

    private const string ClassName = "ZenfoldKeyBoardMgr";

    public static void openKeyBoard(int px, int py, int width, int height, bool singleLine, int align) =>
        Call(nameof(openKeyBoard), px, py, width, height, singleLine, align);

    public static void closeKeyBoard() => Call(nameof(closeKeyBoard));

    public static string getKeyBoardString() => Call(nameof(getKeyBoardString)) as string ?? "";

    public static void setKeyBoardString(string text, string hint) => Call(nameof(setKeyBoardString), text, hint);

    public static void setColorAndSize(int bgColor, int fontColor, int size) => Call(nameof(setColorAndSize), bgColor, fontColor, size);

    public static void setImeOptions(int imeOption) => Call(nameof(setImeOptions), imeOption);

    public static void setInputType(int type) => Call(nameof(setInputType), type);

    public static void onTest() => Call(nameof(onTest));

    private static object? Call(string method, params object?[] arguments) =>
        ZAndroidTool.callStatic<INativeObject>(ClassName, "getInstance")?.Call(method, arguments);
}
