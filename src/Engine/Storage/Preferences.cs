namespace Engine.Storage;

/// <summary>
/// The player's settings by name: whole numbers, fractions and texts, all in one file. They are read at first use and
/// written by <see cref="Save"/>, which the host also calls when the game pauses or ends. Nothing secret belongs here.
/// </summary>
public static class Preferences
{
    private const string FileName = "preferences.json";
    private const string DamagedFileName = "preferences.damaged.json";

    private static Dictionary<string, object?> values = [];
    private static string? folder;
    private static bool changed;

    private static Dictionary<string, object?> Values
    {
        get
        {
            if (!ReferenceEquals(folder, DataFolder.Path))
                Load();
            return values;
        }
    }

    public static bool Has(string name) => Values.ContainsKey(name);

    public static int GetInt(string name, int defaultValue = 0) => Values.GetValueOrDefault(name) switch
    {
        long whole => (int)whole,
        double real => (int)real,
        _ => defaultValue,
    };

    public static float GetFloat(string name, float defaultValue = 0) => Values.GetValueOrDefault(name) switch
    {
        long whole => whole,
        double real => (float)real,
        _ => defaultValue,
    };

    public static string GetString(string name, string defaultValue = "") => Values.GetValueOrDefault(name) as string ?? defaultValue;

    /// <summary>A text as it is stored, for a caller that may have no right to this folder. Nothing there is touched.</summary>
    public static string PeekString(string name) => Read(out _)?.GetValueOrDefault(name) as string ?? "";

    public static void SetInt(string name, int value) => Set(name, (long)value);

    public static void SetFloat(string name, float value) => Set(name, (double)value);

    public static void SetString(string name, string value) => Set(name, value);

    public static void Delete(string name) => changed |= Values.Remove(name);

    public static void DeleteAll()
    {
        Values.Clear();
        changed = true;
    }

    /// <summary>Writes what has changed. False when the disk refused; the next call tries again.</summary>
    public static bool Save()
    {
        var current = Values;
        if (!changed)
            return true;

        try
        {
            SafeFile.WriteText(FileName, Json.Json.Write(current));
            changed = false;
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The settings are not saved: {error.Message}");
            return false;
        }
    }

    private static void Set(string name, object value)
    {
        if (Values.TryGetValue(name, out object? old) && value.Equals(old))
            return;

        values[name] = value;
        changed = true;
    }

    private static void Load()
    {
        values = Read(out string? fault) ?? SetAside(fault);
        changed = false;
        folder = DataFolder.Path;
    }

    private static Dictionary<string, object?>? Read(out string? fault)
    {
        fault = null;
        try
        {
            if (SafeFile.ReadText(FileName) is not { } text)
                return [];
            var stored = Json.Json.ReadTree(text) as Dictionary<string, object?>;
            fault = stored == null ? Json.Json.LastError : null;
            return stored;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            fault = error.Message;
            return null;
        }
    }

    private static Dictionary<string, object?> SetAside(string? fault)
    {
        Log.Warning($"The settings can't be read and start empty; the old file is now {DamagedFileName}. {fault}");
        try
        {
            File.Move(DataFolder.PathOf(FileName), DataFolder.PathOf(DamagedFileName), overwrite: true);
            DiskTrouble.Tell(DiskFault.SettingsLost, DataFolder.PathOf(DamagedFileName));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            DiskTrouble.Tell(error, DataFolder.Path);
        }

        return [];
    }
}
