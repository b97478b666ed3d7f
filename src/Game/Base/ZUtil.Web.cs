using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Text;

namespace Game.Base;

// Forms and addresses.
public static partial class ZUtil
{
    /// <summary>A form with the map's entries in their order.</summary>
    [return: NotNullIfNotNull(nameof(dic))]
    public static RequestForm? HashTo3WForm(IEnumerable<KeyValuePair<string, object>>? dic) =>
        dic == null ? null : new RequestForm(dic.Select(entry =>
            KeyValuePair.Create(entry.Key, Convert.ToString(entry.Value, CultureInfo.InvariantCulture))));

    public static string PatchGetURL(string url, IReadOnlyDictionary<string, object>? dic) =>
        PatchGetURL(url, HashTo3WForm(dic)?.ToBytes());

    /// <summary>Puts an encoded form after an address.</summary>
    public static string PatchGetURL(string url, byte[]? d)
    {
        if (d is not { Length: > 0 })
            return url;
        url = url.Trim();
        return (url.EndsWith('?') ? url : url + "?") + Encoding.UTF8.GetString(d);
    }
}
