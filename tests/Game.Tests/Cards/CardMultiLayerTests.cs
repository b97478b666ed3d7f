using Game.Tests.Assets;

namespace Game.Tests.Cards;

public sealed class CardMultiLayerTests : ContentTest
{
    private readonly CardMultiLayer card;

    public CardMultiLayerTests()
    {
        var root = new ViewObject("Card", World.Root) { Active = false };
        card = root.Add<CardMultiLayer>();
        card.cardPanel = new ViewObject("Panel", root);
        root.Active = true;
        foreach ((string size, int id) in new[] { ("s3", 1), ("s3", 2), ("s4", 1), ("s4", 2) })
            Serve($"card/cardprefab_{size}_{id}.brix", bundle =>
                bundle.Add($"{id}", AssetKind.View, System.Text.Encoding.UTF8.GetBytes($"<group name=\"art {id}\"/>")));
    }

    private string Shown => string.Join(' ', card.cardPanel.Children.Select(art => art.Name));

    [Fact]
    public void AHiddenCardKeepsItsNewArtForLater()
    {
        card.SetContent(new DeckItemVO { imgID = 1 });
        Stage.WaitFor(() => Shown == "art 1");

        card.SetActive(false);
        Assert.Equal("", Shown);
        card.SetContent(new DeckItemVO { imgID = 2 });
        card.SetActive(true);
        Stage.WaitFor(() => Shown != "");
        Assert.Equal("art 2", Shown);
    }

    [Fact]
    public void ArtThatComesTooLateIsDropped()
    {
        Hold("card/cardprefab_s3_1.brix");
        card.SetContent(new DeckItemVO { imgID = 1 });
        Stage.Step(0.1f);
        card.SetContent(new DeckItemVO { imgID = 2 });
        Stage.WaitFor(() => Shown == "art 2");
        Let("card/cardprefab_s3_1.brix");
        Stage.Step(0.2f);
        Assert.Equal("art 2", Shown);
    }

    [Fact]
    public void ArtAloneIsReplacedAndGoesWithItsView()
    {
        var view = new ViewObject("Layers", World.Root).Add<EffectCardView>();
        foreach (int id in new[] { 1, 2 })
        {
            view.SetContent(new DeckItemVO { imgID = id });
            Stage.WaitFor(() => view.Object.Children.Count > 0);
            Assert.Equal($"art {id}", Assert.Single(view.Object.Children).Name);
        }

        view.SetActive(false);
        Assert.Empty(view.Object.Children);
    }
}
