using System.Globalization;
using System.Text.RegularExpressions;

namespace Game.Data;

/// <summary>
/// All texts that the game shows, by key. The server sends them at sign-in in the player's language; what may be needed
/// before that is built in. A missing text is shown as "@_" and its key.
/// </summary>
public sealed partial class DataStr
{
    private const string Missing = "@_";
    private const string BuiltInTexts = "Lang/localStrings";
    private const string English = "en";

    private static DataStr? store;

    private Dictionary<string, object?> dict = [];
    private bool _inited;
    private DataLocalStrVO? localStrings;
    private string lastKey = "";
    private string lastValue = "";

    /// <summary>Views get their texts here from now on. The engine outlives the game, so it gets no object to keep.</summary>
    private DataStr() => Views.TextSource = static key => instance.TextInView(key);

    /// <summary>Made at first use, which the first scene should be: its own labels need texts.</summary>
    public static DataStr instance => store ??= new DataStr();

    /// <summary>Whether the server's texts are there.</summary>
    public bool inited => _inited;

    /// <summary>What the last question was and how it was answered.</summary>
    public string tip => $"key: {lastKey}\tvalue: {lastValue}";

    /// <inheritdoc cref="inited"/>
    public static bool IsInitialized() => instance._inited;

    /// <summary>Installs the server's text tree.</summary>
    public static void initData(Dictionary<string, object?> tree) => instance._initData(tree);

    public static string getString(string key)
    {
        key = key.Trim();
        return store == null ? Missing + key : store.Answer(key.ToLowerInvariant());
    }

    /// <summary>
    /// The text with {0}, {1} ... replaced by the values. Those that are null take no number. After a missing text all
    /// values are listed.
    /// </summary>
    public static string getString(string key, params object?[]? vars)
    {
        string text = getString(key);
        if (vars == null)
            return text;

        return IsMissing(text)
            ? $"{text} ({string.Join(", ", vars.Select(TextOf))})"
            : Fill(text, [.. vars.Where(value => value != null)]);
    }

    /// <summary>Whether this is what stands in for a missing text.</summary>
    public static bool IsMissing(string text) => text.StartsWith(Missing, StringComparison.Ordinal);

    public static string formatString(string str, params object?[] vars) => Fill(str, [.. vars.Select(value => value ?? "null")]);

    /// <summary>A built-in text in the player's language, or else in English.</summary>
    public static string getLocalString(string key)
    {
        key = key.ToLowerInvariant();
        return instance.LocalStrings is { } texts ? BuiltIn(texts, key) ?? Missing + key : key;
    }

    public static string getLocalString(string key, params object?[]? vars) =>
        vars == null ? getLocalString(key) : Fill(getLocalString(key), vars);

    /// <summary>
    /// A built-in text for when the game can't start. It leaves the player's settings alone, for they may be another program's or unwritable.
    /// </summary>
    public static string getStartString(string key, string value = "")
    {
        string chosen = Preferences.PeekString(PlayerSettingsProxy.APP_LANG);
        string language = chosen != "" ? chosen : PlayerSettingsProxy.GetSystemLanguage();
        string? text = instance.LocalStrings is { } texts ? BuiltIn(texts, key, language) : null;
        return text?.Replace("{0}", value, StringComparison.Ordinal) ?? $"{Missing}{key} {value}";
    }

    public void _initData(Dictionary<string, object?> tree)
    {
        dict = tree;
        _inited = true;
    }

    private DataLocalStrVO? LocalStrings => localStrings ??= Resources.Text(BuiltInTexts) is { } text
        ? JsonText.Deserialize<DataLocalStrVO>(text) ?? new DataLocalStrVO()
        : null;

    private static string? BuiltIn(DataLocalStrVO texts, string key, string? language = null)
    {
        return In(language ?? PlayerSettingsProxy.GetAppLanguage()) ?? In(English);

        string? In(string language) => texts.root?.GetValueOrDefault(language)?.GetValueOrDefault(key);
    }

    /// <summary>
    /// Fills all places in one pass: a value that itself holds "{1}", such as a player's name, is shown as it is.
    /// </summary>
    private static string Fill(string text, object?[] values) => PlaceOfValue().Replace(text, place =>
    {
        int index = int.Parse(place.Groups[1].ValueSpan, CultureInfo.InvariantCulture);
        return index < values.Length ? TextOf(values[index]) : place.Value;
    });

    private static string TextOf(object? value) => Numerals.Write(value, PlayerSettingsProxy.GetAppLanguage());

    [GeneratedRegex(@"\{(0|[1-9][0-9]{0,3})\}")]
    private static partial Regex PlaceOfValue();

    private string Answer(string key)
    {
        _checkStringKey(key);
        return Find(key) ?? Missing + key;
    }

    /// <summary>Labels of the first screens come up before the server's texts do.</summary>
    private string TextInView(string key)
    {
        key = key.Trim().ToLowerInvariant();
        return Find(key) ?? (LocalStrings is { } texts ? BuiltIn(texts, key) : null) ?? Answer(key);
    }

    private string? Find(string key)
    {
        lastKey = key;
        var branch = dict;
        foreach (string part in key.Split('.'))
        {
            if (!branch.TryGetValue(part, out object? value))
                break;

            switch (value)
            {
                case string text:
                    return lastValue = text;

                case Dictionary<string, object?> next:
                    branch = next;
                    continue;
            }

            lastValue = value == null ? "null " : "unknown object ";
            return null;
        }

        lastValue = "not match";
        return null;
    }
}
