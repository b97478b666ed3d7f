using System.Text;

namespace Engine.Views;

/// <summary>The values for names in braces inside a look or part: "button_{tone}".</summary>
internal sealed class ViewParameters
{
    private const int DeepestNesting = 8;

    private readonly Dictionary<string, Parameter> values = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>Sets a value unless there is one already: the user of a look wins over its definition.</summary>
    /// <param name="isDefinition">The value may have names in braces itself.</param>
    public bool TryAdd(string name, string value, bool isDefinition) => values.TryAdd(name, new Parameter(value, isDefinition));

    public ViewParameters With(string name, string value)
    {
        var more = new ViewParameters();
        foreach ((string key, var parameter) in values)
            more.values[key] = parameter;
        more.values[name] = new Parameter(value, false);
        return more;
    }

    /// <summary>Puts the values into a text; names without one stay and are added to <paramref name="missing"/>.</summary>
    public string Fill(string text, List<string>? missing = null, int depth = 0)
    {
        if (!text.Contains('{'))
            return text;
        var filled = new StringBuilder();
        int done = 0;
        while (NextName(text, done, out int start, out int end))
        {
            string name = text[(start + 1)..end];
            filled.Append(text, done, start - done);
            done = end + 1;
            if (!values.TryGetValue(name, out var parameter) || depth > DeepestNesting)
            {
                filled.Append(text, start, done - start);
                missing?.Add(name);
                continue;
            }

            filled.Append(parameter.IsDefinition ? Fill(parameter.Value, missing, depth + 1) : parameter.Value);
        }

        return filled.Append(text, done, text.Length - done).ToString();
    }

    public static void AddNames(string text, HashSet<string> names)
    {
        int done = 0;
        while (NextName(text, done, out int start, out int end))
        {
            names.Add(text[(start + 1)..end]);
            done = end + 1;
        }
    }

    // "{0}" is a place in a text that code fills, so names begin with a letter.
    private static bool NextName(string text, int from, out int start, out int end)
    {
        end = -1;
        for (start = text.IndexOf('{', from); start >= 0; start = text.IndexOf('{', start + 1))
        {
            end = start + 1;
            while (end < text.Length && char.IsAsciiLetterOrDigit(text[end]))
                end++;
            if (end > start + 1 && end < text.Length && text[end] == '}' && char.IsAsciiLetter(text[start + 1]))
                return true;
        }

        return false;
    }

    private readonly record struct Parameter(string Value, bool IsDefinition);
}
