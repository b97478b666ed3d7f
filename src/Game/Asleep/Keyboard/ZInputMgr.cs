namespace Game.Asleep.Keyboard;

/// <summary>Opens the platform's text field, one at a time. Where the platform has none, nothing happens.</summary>
public sealed class ZInputMgr : Component
{
    /// <summary>The platform sends its results to the object of this name.</summary>
    public const string GAME_OBJ = "ZInputMgr";

    private static ZInputMgr? _instance;

    private readonly ZInputAndroid zInputNative = new();
    private ZInputAndroid? _currentZInput;

    private static ZInputMgr Instance => _instance.OrNone() ?? (_instance = new ViewObject(GAME_OBJ, World.Root).Add<ZInputMgr>());

    public static void openInput(IZInputTarget target, ZInputParameter param) => Instance.Open(target, param);

    /// <summary>Applies changed settings to the open field; those of another field are refused.</summary>
    public static void updateInput(ZInputParameter? param = null) => Instance.Change(param);

    public static void closeInput()
    {
        Instance._currentZInput?.closeInput();
        Instance._currentZInput = null;
    }

    /// <summary>The platform calls it by its name.</summary>
    public void handleNativeResult(string jsonStr) => _currentZInput?.handleNativeResult(jsonStr);

    protected override void Created() => Scenes.Keep(Object);

    private void Open(IZInputTarget target, ZInputParameter param)
    {
        if (!param.isUsingNative() || !zInputNative.IsAvailable)
        {
            ZDebug.Log("=== openInput failed");
            return;
        }

        _currentZInput?.closeInput();
        _currentZInput = zInputNative;
        zInputNative.currentTarget = target;
        zInputNative.updateInput(param);
    }

    private void Change(ZInputParameter? param)
    {
        var open = _currentZInput?.inputParameter;
        if (open == null)
            Log.Warning("ZInput: no active Input");
        else if (param != null && param.Guid != open.Guid)
            Log.Warning("ZInput: invalid Input");
        else
            _currentZInput!.updateInput(param ?? open);
    }
}
