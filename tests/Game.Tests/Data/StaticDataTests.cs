using System.Reflection;

namespace Game.Tests.Data;

/// <summary>The real data of the game, as it comes from the server and out of the cache.</summary>
public sealed class StaticDataTests : DataTest
{
    private static readonly string Tables = ServerWorld.StaticData.ToJsonString();

    [Fact]
    public void EveryTableArrives()
    {
        var gds = Json.Read<GDSVO>(Tables)!;

        var sent = ServerWorld.StaticData.Select(table => table.Key);
        var read = typeof(GDSVO).GetFields(BindingFlags.Instance | BindingFlags.Public)
            .Where(field => field.GetValue(gds) is not (null or 0))
            .Select(field => field.Name);
        Assert.Equal(sent.Order(), read.Order());
    }

    [Theory]
    [InlineData(1, "10002")]
    [InlineData(2, "2")]
    public void TheBaseCardAnswersForAFourthFormWithoutARecord(int baseId, string key)
    {
        GDSProxy.Instance.gdsVO = new GDSVO { card = new() { ["1"] = new(), ["10002"] = new(), ["2"] = new() } };
        Assert.Same(GDSProxy.Instance.gds_GetCard(key), GDSProxy.Instance.gds_GetCard(baseId, 4));
    }

    [Fact]
    public void EveryCardCanBeShownOnEveryLevelInEveryLanguage()
    {
        GDSProxy.Instance.gdsVO = Json.Read<GDSVO>(Tables);
        foreach (string language in new[] { "en", "de" })
        {
            UseTexts(ServerWorld.Texts(language));
            foreach (var card in GDSProxy.Instance.gdsVO!.card!.Values)
            {
                var grown = GDSProxy.Instance.GetMaxLevelCard(card.ID)!;
                Assert.True(grown.HP >= card.HP && grown.ATK >= card.ATK, $"{card.ID} shrinks.");
                Assert.False(DataStr.IsMissing(card.GetCardName()), card.GetCardName());
                Assert.False(DataStr.IsMissing(StringCommon.GetRarityName(card.Star)), $"star {card.Star}");
                Assert.Same(card, GDSProxy.Instance.gds_GetCard(card.baseId, card.evolveLevel));
            }
        }
    }

    [Fact]
    public void TheCacheIsReadableHereOnly()
    {
        Assert.False(GameDataCache.HasStaticData);
        Assert.Null(GameDataCache.ReadStaticData());

        Assert.True(GameDataCache.WriteStaticData(Tables));

        Assert.DoesNotContain("SkillID", File.ReadAllText(LocalStorageProxy.CacheFilePath("gds", "gds_en_w1")));
        Restart();
        Assert.Equal(ServerWorld.Cards.Count + ServerWorld.Bosses.All.Count, GameDataCache.ReadStaticData()!.card!.Count);
    }

    [Theory]
    [InlineData("torn")]
    [InlineData("foreign")]
    [InlineData("no cipher at all")]
    [InlineData("empty")]
    public void ACacheThatDoesNotFitIsDiscarded(string trouble)
    {
        string file = LocalStorageProxy.CacheFilePath("gds", "gds_en_w1");
        GameDataCache.WriteStaticData(Tables);
        string content = File.ReadAllText(file);
        switch (trouble)
        {
            case "torn":
                File.WriteAllText(file, content[..(content.Length / 2)]);
                break;

            case "foreign":
                ProtectedStore.Delete("gds_key");
                break;

            default:
                File.WriteAllText(file, trouble == "empty" ? "" : Tables);
                break;
        }

        Restart();

        Assert.Null(GameDataCache.ReadStaticData());
        Assert.False(GameDataCache.HasStaticData);

        Assert.True(GameDataCache.WriteStaticData(Tables));
        Assert.NotNull(GameDataCache.ReadStaticData());
    }

    [Fact]
    public void APlainCacheOfAnOlderVersionIsRead()
    {
        File.WriteAllText(LocalStorageProxy.CacheFilePath("gds", "gds_en_w1"), """{"Flag":7}""");

        Assert.Equal(7, GameDataCache.ReadStaticData()!.Flag);
    }

    [Fact]
    public void TextsAreKeptWithThoseOfTheLoadingScreenApart()
    {
        var tree = (Dictionary<string, object?>)Json.ReadTree("""{"common":{"ok":"Okay"},"loadingscreen":{"tip1":"Wait"}}""")!;

        Assert.True(GameDataCache.WriteTexts(tree));

        Assert.Equal(Json.Write(tree), Json.Write(GameDataCache.ReadTexts()));
        Assert.Equal("Wait", GameDataCache.ReadLoadingTexts()!["tip1"]);
    }

    [Fact]
    public void CacheFilesStayInTheirFolder()
    {
        Assert.Throws<ArgumentException>(() => LocalStorageProxy.CacheFilePath("inbox", "../../../../../inbox_1"));
        Assert.True(Path.EndsInDirectorySeparator(LocalStorageProxy.CacheFileDir("inbox")));
        Assert.EndsWith(Path.Combine("cache", "str", "str_en_w1.json"), LocalStorageProxy.CacheFilePath("str", "str_en_w1"));
    }
}
