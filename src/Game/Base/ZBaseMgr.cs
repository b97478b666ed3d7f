using System.Globalization;

namespace Game.Base;

/// <summary>
/// Drives one object of the platform: calls its methods by name and hears its messages through a named object in the
/// scene. Where the platform lacks the class, calls do nothing and give default values.
/// </summary>
public class ZBaseMgr : ZBaseActionHandler
{
    public const string CALL_BACK_FUNC = "nativeCallBack";
    public const string SET_ENGINE_PARAMS = "setEngineParams";
    public const string CALL_ACTION = "callAction";
    public const string GET_INSTANCE = "getInstance";

    protected ZBaseBehaviour? _behaviour;

    private readonly INativeObject? _javaObject;
    private Dictionary<string, string>? javaDic;

    /// <param name="behaviour_name">The scene object that hears the platform's messages; none for those that send none.</param>
    public ZBaseMgr(string class_name, string? behaviour_name = null)
    {
        ClassName = class_name;
        behaviourName = behaviour_name;
        _javaObject = NativeLayer.Find(class_name)?.Call(GET_INSTANCE) as INativeObject;
        if (behaviour_name == null)
            return;
        createBehaviour(behaviour_name);
        setCallBackParams(behaviour_name, CALL_BACK_FUNC);
        if (_behaviour != null)
            _behaviour._mgr = this;
    }

    public string ClassName { get; }

    public string? behaviourName { get; }

    /// <summary>Logs each numbered action.</summary>
    public bool debugOut { private get; set; }

    public static T createInstance<T>(string BehaviourName) where T : Component, new() =>
        new ViewObject(BehaviourName, World.Root).Add<T>();

    public static ZBaseMgr creatMgr(string class_name) => new(class_name);

    public void setAcitionHandler(IActionHandler? handler) => this.handler = handler;

    /// <summary>Other names for methods, where this platform has them.</summary>
    public void setMethodTable(Dictionary<string, string>? javaDic) => this.javaDic = javaDic;

    public string GetRealMethodName(string key) => javaDic?.GetValueOrDefault(key) ?? key;

    /// <summary>Tells the platform which scene object and method hear its messages.</summary>
    public void setCallBackParams(string objectName, string method) => CallNative(SET_ENGINE_PARAMS, objectName, method);

    public void CallNative(string method, params object?[] args) => CallNative<object>(method, args);

    public T? CallNative<T>(string method, params object?[] args)
    {
        if (_javaObject == null)
            return default;
        method = GetRealMethodName(method);
        // Never the arguments: some are secrets.
        Log.Info("call native:" + method);
        return _javaObject.Call(method, args) is T result ? result : default;
    }

    /// <summary>Calls what the platform knows by a number, with its arguments as texts.</summary>
    public void CallNativeAction(int action, params object?[]? args)
    {
        if (_javaObject == null)
            return;
        if (debugOut)
            ZDebug.Log(GetType().Name + " callAndroidAction :{0}  params:{1}", action);
        string[]? texts = args?.Select(arg => Convert.ToString(arg ?? "null", CultureInfo.InvariantCulture)!).ToArray();
        _javaObject.Call(CALL_ACTION, action, texts);
    }

    public INativeObject? getJavaObject() => _javaObject;

    public virtual void createBehaviour(string name) => _behaviour = createInstance<ZBaseBehaviour>(name);

    public virtual void behaviourCreated() { }

    /// <summary>A message without a type.</summary>
    public virtual void nativeCallBack(string str) { }

    public virtual void nativeCallBack(int type, string content) { }
}
