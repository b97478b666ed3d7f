using System.Globalization;
using System.Net;

namespace Game.Asleep.Http;

/// <summary>The part of an address after the question mark, as a map and back.</summary>
public static class ZQueryString
{
    /// <summary>Reads a query or a whole address. Pieces with more than one "=" are left out.</summary>
    public static Dictionary<string, object> Parse(string query)
    {
        if (query.Split('?') is { Length: > 1 } address)
            query = address[1];
        var data = new Dictionary<string, object>();
        foreach (string piece in query.Split('&', StringSplitOptions.RemoveEmptyEntries))
        {
            string[] parts = piece.Split('=');
            if (parts.Length <= 2)
                data[WebUtility.UrlDecode(parts[0])] = parts.Length == 2 ? WebUtility.UrlDecode(parts[1]) : "";
        }

        return data;
    }

    public static string Stringify(IEnumerable<KeyValuePair<string, object>> data) =>
        string.Join('&', data.Select(entry => $"{WebUtility.UrlEncode(entry.Key)}={WebUtility.UrlEncode(Text(entry.Value))}"));

    /// <summary>The same in the order of the keys as people sort them.</summary>
    public static string StringifySorted(IEnumerable<KeyValuePair<string, object>> data) =>
        Stringify(data.OrderBy(entry => entry.Key, StringComparer.InvariantCulture));

    private static string Text(object value) => Convert.ToString(value, CultureInfo.InvariantCulture) ?? "";
}
