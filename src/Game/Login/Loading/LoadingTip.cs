namespace Game.Login.Loading;

/// <summary>The tips that the loading view shows. They come with the texts of the last run.</summary>
public static class LoadingTip
{
    /// <summary>Any one of them; empty when there are none yet.</summary>
    public static string Draw()
    {
        if (GameDataCache.ReadLoadingTexts()?.GetValueOrDefault("tip") is not Dictionary<string, object?> { Count: > 0 } tips)
            return "";
        string place = Utils.IntToString(Dice.Shared.Next(tips.Count));
        return tips.GetValueOrDefault(place) as string ?? "";
    }
}
