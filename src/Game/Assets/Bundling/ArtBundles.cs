namespace Game.Assets.Bundling;

/// <summary>Knows which downloaded art the game needs before it can go on.</summary>
public sealed class ArtBundles : IArtBundles
{
    public bool IsDownloading => OTADownloadingMediator.IsDownloading;

    public IEnumerable<OTABundleVO> Find(OTAPreLoadVO art) =>
    [
        .. Ids(art.card?.size0).Select(id => Card(id, Cards.Faces.Card.CardSizeT.SIZE_126_126)),
        .. Ids(art.card?.size1).Select(id => Card(id, Cards.Faces.Card.CardSizeT.SIZE_195_293)),
        .. Ids(art.boss?.size3).Select(id => Bundle(OTA_Texture.GetBossResURL(id), id, OTAResType.Boss)),
        .. (art.misc ?? []).Select(name => Bundle(OTA_Texture.GetMiscResURL(name), name, OTAResType.Misc)),
        .. (art.scene ?? []).Select(name => Bundle(OTA_Texture.GetSceneResURL(name), name, OTAResType.Scene)),
    ];

    /// <summary>What is to be on the machine before the first screen, and isn't yet in its current version.</summary>
    public static List<OTABundleVO> FindMissingAtStart() => [.. Initial().Where(bundle => !DownloadCache.IsCached(bundle.url!, bundle.version))];

    private static IEnumerable<OTABundleVO> Initial()
    {
        var data = GDSProxy.Instance;
        foreach (string id in Ids(data.gdsVO?.card?.Values.Select(card => card.imgID)).Distinct()
            .Where(id => data.IsInitialOTARes(id, OTAResType.Card)))
        {
            yield return Card(id, Cards.Faces.Card.CardSizeT.SIZE_126_126);
            yield return Card(id, Cards.Faces.Card.CardSizeT.SIZE_195_293);
        }

        foreach (string id in (data.gdsVO?.imgBoss ?? []).Distinct().Where(id => data.IsInitialOTARes(id, OTAResType.Boss)))
            yield return Bundle(OTA_Texture.GetBossResURL(id), id, OTAResType.Boss);
        foreach (string id in (data.gdsVO?.imgQuest ?? []).Distinct().Where(id => data.IsInitialOTARes(id, OTAResType.Quest)))
            yield return Bundle(OTA_Texture.GetQuestResURL(id), id, OTAResType.Quest);
        foreach (string name in data.GetInitialMiscOTARes())
            yield return Bundle(OTA_Texture.GetMiscResURL(name), name, OTAResType.Misc);
        foreach ((string sound, int version) in data.GetInitialAudioOTARes())
            yield return new OTABundleVO { url = OTASoundsManager.GetOTAURLBySoundName(sound), version = version };
    }

    private static IEnumerable<string> Ids(IEnumerable<int>? ids) => (ids ?? []).Select(Utils.IntToString);

    private static OTABundleVO Card(string id, Cards.Faces.Card.CardSizeT size) => Bundle(OTA_Texture.GetCardResURL(id, size), id, OTAResType.Card);

    private static OTABundleVO Bundle(string url, string id, string type) =>
        new() { url = url, version = GDSProxy.Instance.GetOTAResVersion(id, type) };
}
