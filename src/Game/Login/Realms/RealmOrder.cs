namespace Game.Login.Realms;

/// <summary>The orders in which players look at the realms.</summary>
public static class RealmOrder
{
    public static int ByRealm(RealmInfo a, RealmInfo b) => a.WorldID.CompareTo(b.WorldID);

    /// <summary>Realms of the player's own language come first.</summary>
    public static Comparison<RealmInfo> ByLanguage(string own) => (a, b) =>
    {
        if (a.Language == b.Language)
            return ByRealm(a, b);
        if (a.Language == own || b.Language == own)
            return a.Language == own ? -1 : 1;
        return string.CompareOrdinal(a.Language, b.Language);
    };

    /// <summary>Backwards, so that realms without a hero come last.</summary>
    public static int ByPlayerName(RealmInfo a, RealmInfo b)
    {
        int order = string.CompareOrdinal(b.PlayerName ?? "", a.PlayerName ?? "");
        return order != 0 ? order : ByRealm(a, b);
    }

    public static int ByLastLogin(RealmInfo a, RealmInfo b)
    {
        int order = a.SecondsSinceLastLogin.CompareTo(b.SecondsSinceLastLogin);
        return order != 0 ? order : ByRealm(a, b);
    }
}
