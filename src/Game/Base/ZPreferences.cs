namespace Game.Base;

/// <summary>Keeps chosen texts of the player's settings while all of them are cleared.</summary>
public static class ZPreferences
{
    private static Dictionary<string, string> sdic = [];

    public static void backUp(IEnumerable<string> args)
    {
        foreach (string key in args.Where(Preferences.Has))
            sdic[key] = Preferences.GetString(key);
    }

    public static void reStore()
    {
        foreach ((string key, string value) in sdic)
            Preferences.SetString(key, value);
        sdic = [];
    }
}
