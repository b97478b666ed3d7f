namespace Game.Asleep.Extras;

/// <summary>What the classes of Data could do besides.</summary>
public static class DataExtras
{
    extension(DataStr)
    {
        public static string getStringWithSymbol(string key, string s) => DataStr.getString(key) + s;
    }

    extension(StringCommon)
    {
        public static string GetShowName(string type) => type.ToLowerInvariant() switch
        {
            StringCommon.GOLD => "Gold",
            StringCommon.GEMS => "Gems",
            StringCommon.FP or StringCommon.FP_2 => "FP",
            _ => "",
        };
    }
}
