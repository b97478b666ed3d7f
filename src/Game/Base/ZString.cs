using System.Globalization;

namespace Game.Base;

public static class ZString
{
    /// <summary>
    /// Fills "{0}", "{1}" and so on, one after the other. It is plain replacement: other braces stay as they are, and a
    /// text that was filled in may itself hold a later placeholder.
    /// </summary>
    public static string FormatStr(string format, params object?[] args)
    {
        for (int i = 0; i < args.Length; i++)
            format = format.Replace($"{{{i}}}", Convert.ToString(args[i] ?? "null", CultureInfo.InvariantCulture));
        return format;
    }
}
