namespace Game.Base;

/// <summary>Classes and objects of the platform under short keys. What is missing gives default values.</summary>
public static class ZAndroidTool
{
    private static Dictionary<string, INativeObject> jcDic = [];
    private static Dictionary<string, INativeObject> joDic = [];

    /// <summary>Keeps a class under a key; a key that is taken stays as it is.</summary>
    public static void initJavaClass(string key, string className)
    {
        if (!jcDic.ContainsKey(key) && getJavaClass(className) is { } found)
            jcDic.Add(key, found);
    }

    /// <summary>Keeps what the class's factory makes under a key, or under the class's name.</summary>
    public static void initJavaObject(string? key, string className, string methodName, params object?[] args)
    {
        key ??= className;
        if (joDic.ContainsKey(key) || getJavaClass(className)?.Call(methodName, args) is not INativeObject made)
            return;
        joDic.Add(key, made);
        ZDebug.Log("Init class:{0}  with KEY:{1}", className, key);
    }

    public static INativeObject? getJClass(string key) => jcDic.GetValueOrDefault(key);

    public static INativeObject? getJObject(string key) => joDic.GetValueOrDefault(key);

    public static void callJStatic(string jcKey, string methodName, params object?[] args) => getJClass(jcKey)?.Call(methodName, args);

    public static T? callJStatic<T>(string jcKey, string methodName, params object?[] args) =>
        getJClass(jcKey)?.Call(methodName, args) is T result ? result : default;

    public static void callJFunc(string joKey, string methodName, params object?[] args) => getJObject(joKey)?.Call(methodName, args);

    public static T? callJFunc<T>(string joKey, string methodName, params object?[] args) =>
        getJObject(joKey)?.Call(methodName, args) is T result ? result : default;

    public static void callStatic(string javaClassName, string method, params object?[] args) =>
        callStatic<object>(javaClassName, method, args);

    public static T? callStatic<T>(string javaClassName, string method, params object?[] args) =>
        getJavaClass(javaClassName)?.Call(method, args) is T result ? result : default;

    public static INativeObject? getJavaClass(string javaClassName) => NativeLayer.Find(javaClassName);
}
