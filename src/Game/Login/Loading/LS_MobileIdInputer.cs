namespace Game.Login.Loading;

/// <summary>Remembers the device ids that a developer has signed in with.</summary>
public sealed class LS_MobileIdInputer
{
    public const string cacheKey = "loadingScenes_mobileIds_cache";

    private List<string>? mobileIds;

    /// <summary>Adds the ids of a JSON list; an empty text forgets all.</summary>
    public List<string>? LoadMobileIds(string text)
    {
        if (text == "")
            return mobileIds = null;
        foreach (string id in Json.Read<List<string>>(text) ?? [])
            AddMobileId(id);
        return mobileIds;
    }

    public void AddMobileId(string id)
    {
        mobileIds ??= [];
        if (!mobileIds.Contains(id))
            mobileIds.Add(id);
    }

    public void SaveMobileId(string id)
    {
        AddMobileId(id);
        Preferences.SetString(cacheKey, Json.Write(mobileIds));
        Preferences.Save();
    }
}
