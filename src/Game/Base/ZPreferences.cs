namespace Game.Base;

/// <summary>Saves chosen texts of the player's settings over a clearing of all of them.</summary>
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
