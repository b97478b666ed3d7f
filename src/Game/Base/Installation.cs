namespace Game.Base;

/// <summary>
/// This installation's own random name. Guests are known by it, so it is kept like a secret and outlives a clearing of
/// the settings.
/// </summary>
internal static class Installation
{
    private const string Name = "installation";

    public static string Id
    {
        get
        {
            if (ProtectedStore.Get(Name) is { } known)
                return known;
            string id = Guid.NewGuid().ToString("N");
            if (!ProtectedStore.Set(Name, id))
                Log.Warning("This installation's name is not kept, and a guest may be a new one next time");
            return id;
        }
    }
}
