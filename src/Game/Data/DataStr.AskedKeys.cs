namespace Game.Data;

/// <summary>Which texts the game asks for, for a report once a minute or for every ten new ones.</summary>
public partial class DataStr
{
    private const int getStrKeyCount = 10;
    private const int getStrKeyTime = 60;

    /// <summary>Whether the report runs: from sign-in until the game restarts.</summary>
    public static bool bUpdateKeyList;

    private readonly HashSet<string> getStrKeyTotalList = [];
    private readonly HashSet<string> getStrKeyCurrentList = [];
    private int _stringKeyTick;

    /// <summary>The tick at which the report is due.</summary>
    public static int GetStrKeyTime() => getStrKeyTime;

    /// <summary>Counts on; called once a second.</summary>
    public static int GetStrKeyTick() => ++instance._stringKeyTick;

    /// <summary>The keys that were first asked for since the last report.</summary>
    public static HashSet<string> GetStrKeyCurrentList() => instance.getStrKeyCurrentList;

    public static void ResetCurrentStrKeyList()
    {
        instance._stringKeyTick = 0;
        instance.getStrKeyCurrentList.Clear();
    }

    private void _checkStringKey(string key)
    {
        if (!getStrKeyTotalList.Add(key))
            return;

        getStrKeyCurrentList.Add(key);
        if (getStrKeyCurrentList.Count >= getStrKeyCount)
            _stringKeyTick = getStrKeyTime - 1;
    }
}
