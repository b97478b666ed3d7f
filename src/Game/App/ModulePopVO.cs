namespace Game.App;

/// <summary>Closes the topmost module.</summary>
public class ModulePopVO
{
    /// <summary>Modules that stay closed when they come to the top.</summary>
    public HashSet<string> ignores = [];

    /// <summary>Show the module below.</summary>
    public bool showNext = true;

    public bool notification;
}
