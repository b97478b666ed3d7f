namespace Game.Asleep.Helpers;

/// <summary>Writes what goes to the platform: enumerations are numbers there.</summary>
public static class ZBJsonWriter
{
    public static string Serialize(object? value) => Json.Write(value);
}
