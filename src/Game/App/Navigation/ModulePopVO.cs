namespace Game.App.Navigation;

/// <summary>Closes the topmost module.</summary>
public sealed class ModulePopVO
{
    /// <summary>Modules to close as well when they lie right below.</summary>
    public HashSet<string> ignores = [];

    /// <summary>Show the module below.</summary>
    public bool showNext = true;

    public bool notification;
}
