namespace Game.Platform.Analytics;

/// <summary>Calls of services that only listen. One that fails must not stop what it was told about, such as a sign-in or a sale.</summary>
internal static class Reports
{
    public static void Send(string className, string method, params object?[] arguments) => Ask<object>(className, method, arguments);

    public static T? Ask<T>(string className, string method, params object?[] arguments)
    {
        try
        {
            return ZAndroidTool.callStatic<T>(className, method, arguments);
        }
        catch (Exception exception)
        {
            // Its message may quote the arguments.
            Log.Error($"{className}.{method} failed with {exception.GetType().Name}");
            return default;
        }
    }
}
