namespace Engine.Storage;

/// <summary>What can be wrong with the data folder's disk.</summary>
public enum DiskFault
{
    Full,

    /// <summary>Writing the folder or file isn't allowed.</summary>
    Refusing,

    /// <summary>The settings couldn't be read and started empty.</summary>
    SettingsLost,
}
