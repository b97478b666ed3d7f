namespace Game.Tests.Assets.Textures;

public sealed class TextureManagerTests
{
    [Theory]
    [InlineData(2, true, true, "UI/card_border_195_293_dgf")]
    [InlineData(-1, false, false, "UI/card_border_195_293_v")]
    [InlineData(1, false, true, "UI/card_border_195_293_vf")]
    [InlineData(7, true, false, "UI/card_border_195_293_bg")]
    public void EachClanHasItsBorder(int clan, bool golden, bool foil, string expected)
    {
        using var host = new GameHost();

        Assert.Equal(expected, TextureManager.Instance.GetCardBorder_195(clan, golden, foil)?.Name);
    }

    [Fact]
    public void APictureMissingInTheLanguageIsShownInEnglish()
    {
        using var host = new GameHost();

        Assert.Equal("Localization/nowhere_en", TextureManager.Instance.GetTextureCurrLanguage("Localization/nowhere")?.Name);
    }
}
