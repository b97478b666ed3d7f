using System.Globalization;

namespace Game.Asleep.Keyboard;

/// <summary>Brings what is typed on the device's own keyboard to one input and its screen.</summary>
public sealed class ZenfoldInputMgr : Component
{
    public const string AC_ENTER = "ac_done";
    public const string AC_POSITION = "ac_pops";
    public const string AC_USER_ENTER = "ac_user_enter";

    private const string ObjectName = "zenfoldInputMgr";

    private static ZenfoldInputMgr? _instance;

    private IActionHandler? _curHandler;

    /// <summary>The input that is typed into.</summary>
    [SetByCode, NotCopied]
    public IZenfoldInput? currentTarget { get; set; }

    /// <summary>Who hears of the typing. A new one gets the keyboard only after the text went to the old one.</summary>
    [SetByCode, NotCopied]
    public IActionHandler? currentHandler
    {
        get => _curHandler;
        set
        {
            if (_curHandler != null)
                changeToNext();
            _curHandler = value;
        }
    }

    public static ZenfoldInputMgr getInstance() => _instance = _instance.OrNone() ?? new ViewObject(ObjectName, World.Root).Add<ZenfoldInputMgr>();

    public void openKeyBoard(int px, int py, int width, int height, bool singleLine, int align) =>
        ZenfoldKeyBoard.openKeyBoard(px, py, width, height, singleLine, align);

    /// <summary>Ends typing.</summary>
    public void close()
    {
        if (_curHandler != null)
            changeToNext();
        _curHandler = null;
        currentTarget = null;
        ZenfoldKeyBoard.closeKeyBoard();
    }

    /// <summary>A report of the keyboard: "type:value:text", where the text may have colons itself.</summary>
    public void nativeCallback(string content)
    {
        string[] parts = content.Split(':', 3);
        if (parts.Length < 3
            || !int.TryParse(parts[0], CultureInfo.InvariantCulture, out int type)
            || !int.TryParse(parts[1], CultureInfo.InvariantCulture, out int value))
            throw new FormatException($"\"{content}\" is no report of the keyboard");
        switch (type)
        {
            case 1:
                close();
                break;
            case 2:
                callHandler(AC_POSITION, value);
                break;
            case 3:
                currentTarget?.setText(parts[2]);
                break;
            case 4:
                callHandler(AC_USER_ENTER, parts[2]);
                break;
        }
    }

    /// <summary>Gives the typed text to the input, which is then done.</summary>
    public void changeToNext()
    {
        string text = ZenfoldKeyBoard.getKeyBoardString();
        if (currentTarget != null)
        {
            currentTarget.setText(text);
            callHandler(AC_ENTER, text, currentTarget);
        }

        currentTarget = null;
    }

    public void callHandler(string type, object? data, object? sender = null) =>
        _curHandler?.handleAction(type, data, sender ?? currentTarget);
}
