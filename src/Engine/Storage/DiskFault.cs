namespace Engine.Storage;

/// <summary>What can be wrong with the data folder's disk.</summary>
public enum DiskFault
{
    Full,

    /// <summary>The folder or file may not be written.</summary>
    Refusing,

    /// <summary>The settings couldn't be read and started empty.</summary>
    SettingsLost,
}
