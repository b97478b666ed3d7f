using Game.Tests.Assets;

namespace Game.Tests.Cards;

/// <summary>The card widget, without any art on the server.</summary>
public sealed class CardTests : ContentTest
{
    [Theory]
    [InlineData(5, 2, 4, "5 stars", "2 of 4")]
    [InlineData(9, 3, 4, "nine", "3 of 4")]
    [InlineData(8, 3, 3, "super 8", "3 of 3")]
    [InlineData(7, 3, 3, "7 stars", "3 of 3")]
    public void StarsAndMarksTellHowFarACardIs(int star, int evolved, int top, string stars, string marks)
    {
        var card = Show("Views/Cards/Medium");
        card.SetDecorator(new DeckItemVO { star = 3, maxEvolveLevel = 4 });
        card.SetDecorator(new DeckItemVO { star = star, evolveLevel = evolved, maxEvolveLevel = top });

        int shown = card.go_starlist!.Children.Count(child => child.Active);
        string seen = string.Join(' ', new[]
        {
            shown > 0 ? $"{shown} stars" : "",
            card.star9!.Object.Active ? "nine" : "",
            card.superStar!.Object.Active ? $"super {card.superStar.SpriteName[^1]}" : "",
        }.Where(text => text != ""));
        Assert.Equal(stars, seen);
        var beans = card.go_beanlist!.Children.Where(child => child.Active);
        Assert.Equal(marks, $"{beans.Count(bean => bean.Get<Sprite>()!.SpriteName == "card_border_ev")} of {beans.Count()}");
    }

    [Theory]
    [InlineData("Tile", 0, "UI/card_border_195_293_d")]
    [InlineData("Large", 1, "UI/card_border_195_293_dg")]
    [InlineData("Mini", 0, "common_icon_bg_2 card_border_frame_valmoor")]
    [InlineData("Mini", 2, "common_icon_bg_2g card_border_frame_bossg")]
    [InlineData("Small", 1, "common_icon_bg_2g card_border_frame_bossg card_border_level_zidarg")]
    [InlineData("Full", 0, "card_border_frame_zidar card_border_clan_zidar")]
    [InlineData("Full", 1, "card_border_frame_bossg card_border_clan_zidar")]
    public void BordersArePlainOrGolden(string view, int borderType, string expected)
    {
        var card = Show($"Views/Cards/{view}");
        card.SetDecorator(new DeckItemVO { clan = ClanType.ZIDAR, borderType = borderType });

        var sprites = card.Object.GetAll<Sprite>().Select(sprite => sprite.SpriteName)
            .Where(name => name.StartsWith("common_icon_bg", StringComparison.Ordinal) || name.StartsWith("card_border", StringComparison.Ordinal))
            .Where(name => !name.StartsWith("card_border_ev", StringComparison.Ordinal));
        Assert.Equal(expected, string.Join(' ', sprites.Append(card.border?.ut_border?.Texture?.Name).OfType<string>()));
    }

    [Fact]
    public void AComparisonShowsWhatChanges()
    {
        var card = Show("Views/Cards/Large");
        var before = new DeckItemVO { HP = 1000, ATK = 500, level = 3, cost = 4, EXP = 200, exp = 50 };
        var after = new DeckItemVO { HP = 1000, ATK = 650, level = 4, cost = 4 };
        card.SetContent(after, before, bPreview: true);
        Stage.Step(0.5f);

        Assert.False(card.AdditionalHP!.Object.Active);
        Assert.True(card.AdditionalATK!.Object.Active);
        Assert.Equal(("1000", "500", "+150"), (card.lb_hp!.Text, card.lb_atk!.Text, card.AdditionalATK.Get<Label>()!.Text));
        Assert.Equal((Color.White, false, true), (card.lb_atk.Color, card.lb_level!.Color == Color.White, card.lb_cost!.Color == Color.White));

        card.SetDecorator(before);
        Assert.Equal(("500", false, 0.25f), (card.lb_atk.Text, card.AdditionalATK.Object.Active, card.slider_exp!.Value));
    }

    [Fact]
    public void AViewMayLackAnyPart()
    {
        var bare = new ViewObject("Card", World.Root).Add<Card>();
        var record = new DeckItemVO { imgID = 7, star = 9 };
        bare.SetContent(record, record, true, true);
        bare.SetContent(0);
        bare.setSmallCardId(7, true);
        bare.SetAlpha(0.5f);
        Assert.Null(bare.mData);
    }

    [Fact]
    public void AUsedAgainCardKeepsNothingOfTheOneBefore()
    {
        var card = Show("Views/Cards/Small");
        card.SetContent(new DeckItemVO { imgID = 7, gold = 1200 }, null, showSellPrice: true);
        Assert.Contains("1200", Stage.Texts);

        card.SetDecorator(new DeckItemVO());
        Assert.DoesNotContain("1200", Stage.Texts);
        Assert.Equal("UI/unknow", card.image!.Texture!.Name);

        card.SetContent(0);
        Assert.False(card.image.Object.Active);
    }

    [Fact]
    public void AClickTellsTheCardShown()
    {
        var card = Show("Views/Cards/Medium");
        object? clicked = null;
        card.clickHandler += (_, chosen) => clicked = chosen.data;
        var record = new DeckItemVO();
        card.SetDecorator(record);
        Stage.Step();
        Stage.Tap(card.Object.Name);
        Assert.Same(record, clicked);
    }

    private Card Show(string view)
    {
        var card = Stage.Show(view).Get<Card>()!;
        Stage.Step();
        return card;
    }
}
