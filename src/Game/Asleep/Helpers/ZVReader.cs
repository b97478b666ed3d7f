namespace Game.Asleep.Helpers;

/// <summary>A text file of "key = value" lines; lines that begin with "#" are remarks.</summary>
public sealed class ZVReader
{
    private readonly Dictionary<string, string> dic = [];

    public ZVReader(string file)
    {
        foreach (string line in File.ReadLines(file))
        {
            string text = line.Trim();
            int end = text.IndexOf('=');
            if (end < 0 || text.StartsWith('#'))
                continue;
            string key = text[..end].Trim();
            dic[key] = text[(end + 1)..].Trim();
            ZDebug.Log(key);
        }
    }

    public string? getString(string key) => dic.GetValueOrDefault(key);
}
