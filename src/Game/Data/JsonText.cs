namespace Game.Data;

/// <summary>Records to JSON and back.</summary>
public static class JsonText
{
    public static string Serialize(object? value) => Json.Write(value);

    /// <summary>The record, or null when the text holds none.</summary>
    public static T? Deserialize<T>(string jsonCode) where T : class => Json.Read<T>(jsonCode);

    /// <summary>A record from a built-in text; null when there is none.</summary>
    public static T? DeserializeFromResources<T>(string path) where T : class =>
        Resources.Text(path) is { } text ? Deserialize<T>(text) : null;
}
