namespace Engine.Views;

/// <summary>Finds what was meant by a misspelt name.</summary>
internal static class Similar
{
    /// <summary>". Did you mean ...?" when one of the names is near enough, else nothing.</summary>
    public static string Hint(string name, IEnumerable<string> names)
    {
        string? best = null;
        int least = Math.Max(2, name.Length / 3) + 1;
        foreach (string candidate in names)
        {
            int distance = Distance(name.ToLowerInvariant(), candidate.ToLowerInvariant());
            if (distance >= least)
                continue;
            least = distance;
            best = candidate;
        }

        return best == null ? "" : $". Did you mean {best}?";
    }

    private static int Distance(string a, string b)
    {
        int[] above = Enumerable.Range(0, b.Length + 1).ToArray();
        for (int i = 1; i <= a.Length; i++)
        {
            int[] row = new int[b.Length + 1];
            row[0] = i;
            for (int j = 1; j <= b.Length; j++)
                row[j] = Math.Min(Math.Min(row[j - 1], above[j]) + 1, above[j - 1] + (a[i - 1] == b[j - 1] ? 0 : 1));
            above = row;
        }

        return above[b.Length];
    }
}
