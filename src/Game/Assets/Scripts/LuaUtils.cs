namespace Game.Assets.Scripts;

/// <summary>Small helpers for scripts.</summary>
public static class LuaUtils
{
    private const string RecordEnd = "VO";

    /// <summary>Makes a record of the game, as notifications want them.</summary>
    /// <param name="type">The record's class, such as "ConfirmationVO".</param>
    /// <param name="str">Its members, as JSON or as a table.</param>
    public static object CallCsharp(string type, object str)
    {
        Type? record = type.EndsWith(RecordEnd, StringComparison.Ordinal)
            ? Array.Find(typeof(LuaUtils).Assembly.GetExportedTypes(), candidate => candidate.Name == type)
            : null;
        return (record == null ? null : Json.Read(str as string ?? Json.Write(str), record)) ?? throw new ArgumentException($"This is no {type}");
    }
}
