namespace Game.Base;

/// <summary>
/// What the platform offers the game, by the names of its classes. A desktop has stand-ins for most of them; calls to what
/// is missing do nothing.
/// </summary>
public static class NativeLayer
{
    private static Dictionary<string, INativeObject> classes = new(StandIn.All())
    {
        [DesktopPlatform.ClassName] = new DesktopPlatform(),
    };

    public static INativeObject? Find(string className) => classes.GetValueOrDefault(className);

    /// <summary>Lets a host offer more, or something else.</summary>
    public static void Register(string className, INativeObject native) => classes[className] = native;
}
