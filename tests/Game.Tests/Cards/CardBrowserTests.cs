using System.Numerics;
using LocalServer.Players;
using Key = Engine.Input.Key;

namespace Game.Tests.Cards;

/// <summary>The profile of a card in the running game.</summary>
public sealed class CardBrowserTests : ClientTest
{
    private const int Seer = 82;
    private const int Thunder = 101;
    private const int Rain = 102;
    private const string Lock = "CardService.toogleCardLockState";

    private static readonly Vector2 Art = new(240, 300);

    private static ModuleStackProxy Stack => Model<ModuleStackProxy>()!;

    private CardBrowser View => Game.Get<CardBrowser>("CardBrowser");

    [Fact]
    public void TheCardFliesInFromWhatWasTouched()
    {
        GoHome();
        var small = Resources.Template<Card>("Views/Cards/Small")!.Object.Copy(MainContainer.instance!.RootPanel.Object).Get<Card>()!;
        small.Object.Name = "Touched";
        small.LocalPosition = new Vector3(300, -300, -5);
        small.TouchToOpenCardProfile = true;
        small.SetDecorator(Record(Thunder));
        Game.Step();
        Game.Tap("Touched");
        small.SetActive(false);

        // A second card can't come in between, and nothing can be touched.
        Assert.True(CardBrowser.IsInAnimation);
        Assert.False(Touch);
        Send(ApplicationFacade.SHOW_CARD_BROWSER, Record(Seer));
        Game.Step();
        Assert.InRange(View.animNode.LocalScale.X, 0, 0.6f);
        Assert.InRange((View.animNode.Position - small.Position).Length(), 0, (View.animNode.Parent!.Position - small.Position).Length());

        Game.Step(1.5f);
        Assert.Equal((false, true, 1f), (CardBrowser.IsInAnimation, Touch, View.animNode.LocalScale.X));
        Assert.Contains("Zidara, Daughter of Thunder", Game.Texts);
        Assert.DoesNotContain("Mail", Game.Texts);

        Game.Key(Key.Escape);
        Game.Step(1);
        Assert.Equal(ApplicationFacade.MODULE_HOME, Stack.PeekModule());
        Assert.Contains("Mail", Game.Texts);
    }

    [Theory]
    [InlineData(ApplicationFacade.SHOW_CARD_BROWSER)]
    [InlineData(ApplicationFacade.SHOW_CARD_BROWSER_FROM_GACHA)]
    [InlineData(ApplicationFacade.SHOW_CARD_BROWSER_FROM_COMBO)]
    public void TheHomeScreenTakesNoPictureOfTheProfileAlong(string way)
    {
        GoHome();
        Send(way, Record(Thunder));
        Game.Step(3);
        Assert.DoesNotContain(View.Object.GetAll<Picture>(), picture => picture.Texture is { IsDiscarded: true });
        Assert.Equal(2, View.comboList.Count(icon => icon.Object.Shown && icon.IsLoaded()));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheArtOfTheGreatestCardsFollowsThePointer(bool isAlone)
    {
        GoHome();
        Show(Record(Thunder));
        if (isAlone)
            Game.Tap(Art);
        Game.Step(1);
        var layers = World.FindComponent<CardLayers>()!;
        Assert.All(layers.Object.GetAll<Picture>(), layer => Assert.NotNull(layer.Texture));

        float[] ways = [.. Move(new Vector2(100, 0)).Select(way => way.X)];
        Assert.True(ways[0] > 1, $"{ways[0]}");
        Assert.Equal(ways.OrderDescending(), ways);
        Assert.Equal(0, ways[^1]);
        Assert.True(Move(new Vector2(0, 50))[0].Y > 1);
        Game.Step(5);
        var rest = layers.Object.Find("0")!.LocalPosition;
        Pointer.Feed(new Vector2(-10_000), false);
        Game.Step(0.1f);
        Assert.Equal(rest.X, layers.Object.Find("0")!.LocalPosition.X, 1f);

        Vector3[] Move(Vector2 step)
        {
            Pointer.Feed(Vector2.Zero, false);
            Game.Step(5);
            for (int i = 0; i < 10; i++)
            {
                Pointer.Feed(step * i, false);
                Game.Step();
            }

            return [.. new[] { "0", "1", "2", "3", "shade" }.Select(layer => layers.Object.Find(layer)!.LocalPosition)];
        }
    }

    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    public void NoEdgeOfTheArtShowsHoweverFarItMoves(int layer)
    {
        GoHome();
        Show(Record(Thunder));
        var art = View.Object.GetInChildren<CardLayers>()!;
        float frame = View.Object.GetInChildren<CardMultiLayer>()!.cardPanel.Get<Panel>()!.ClipSize.X;
        float picture = art.Object.Find($"{layer}")!.LocalScale.X;

        Assert.True((picture - frame) / 2 >= art.margin.X * art.layerScales[layer], $"{picture} in {frame}");
    }

    [Theory]
    [InlineData(Seer, "Seer Without Spoilers")]
    [InlineData(Thunder, "Zidara, Daughter of Thunder")]
    public void ATapOnTheArtShowsAllOfIt(int id, string name)
    {
        GoHome();
        Show(Record(id));
        Game.Tap(Art);
        Game.Step(1);
        Assert.Equal(ApplicationFacade.MODULE_CARD_DETAIL, Stack.PeekModule());
        Game.Tap(Art);
        Game.Step(1);
        Assert.Equal(ApplicationFacade.MODULE_CARD_BROWSER, Stack.PeekModule());
        Assert.Contains(name, Game.Texts);

        Game.Tap(Art);
        Game.Step(1);
        Game.Key(Key.Escape);
        Game.Step(1);
        Assert.Equal(ApplicationFacade.MODULE_CARD_BROWSER, Stack.PeekModule());
    }

    [Fact]
    public void AComboLeadsToItsOtherCards()
    {
        GoHome();
        Show(Record(Rain));
        Game.Tap("Combo");
        Assert.Contains("Sunshower", Game.Texts);

        // The back key closes what lies in front, and only that.
        Game.Key(Key.Escape);
        Assert.False(View.comboDetail.Active);
        Assert.Equal(ApplicationFacade.MODULE_CARD_BROWSER, Stack.PeekModule());

        Game.Tap("Combo");
        Game.Tap("Partner");
        Game.Step(1);
        Assert.Contains("Zidara, Daughter of Thunder", Game.Texts);
        Open(ApplicationFacade.MENU_OPTION_CARD_BROWSER_BACK);
        Game.Step(1);
        Assert.Equal(ApplicationFacade.MODULE_HOME, Stack.PeekModule());
    }

    [Fact]
    public void ACardOfAComboRowIsFetched()
    {
        GoHome();
        Show(Record(Seer));
        var row = Resources.Template<CardComboListItem>("Views/CardComboListItem")!.Object.Copy(View.Object).Get<CardComboListItem>()!;
        row.LocalPosition = new Vector3(400, -300, -20);
        row.setContent(Model<DeckProxy>()!.GetComboListByCardID(Rain)[0]);
        Game.Step(1);
        Assert.Equal(2, row.cardList.Object.Children.Count);
        Game.Tap("cardList/cardPrefab");
        Game.WaitFor("Zidara, Daughter of Thunder");
        Assert.Single(Sent("CardService.getCardDetail"));

        // A look at the art leads back to this card.
        Game.Tap(Art);
        Game.Step(1);
        Game.Tap(Art);
        Game.Step(1);
        Assert.Contains("Zidara, Daughter of Thunder", Game.Texts);
    }

    [Theory]
    [InlineData(6, false)]
    [InlineData(8, true)]
    public void OnlyALongRowOfCombosScrolls(int combos, bool scrolls)
    {
        GoHome();
        DeckProxy.cardComboList[Seer] = [.. Enumerable.Range(101, combos).Select(skill => new ComboItemVO { skill = skill, cards = [Seer] })];
        Show(Record(Seer));

        Assert.Equal(combos, View.comboList.Count(icon => icon.Object.Shown));
        Assert.Equal(scrolls, View.dragPanel.enableDrag);
        Assert.Equal(112, View.comboList[^1].Object.Parent!.LocalPosition.X - View.comboList[^2].Object.Parent!.LocalPosition.X);
    }

    [Fact]
    public void ARareCardIsLockedAfterAQuestion()
    {
        GoHome();
        int gid = 0;
        ChangePlayer(player =>
        {
            player.Give(Goods.Card(Seer));
            gid = player.Section<CardCollection>().Cards[^1].Gid;
        });
        var owned = Record(Seer, gid);
        Show(owned);
        Open(ApplicationFacade.MENU_OPTION_CARD_BROWSER_LOCK);
        Game.Step(1);
        Assert.Contains(
            Game.Texts, text => text.StartsWith("Lock this card?", StringComparison.Ordinal) && text.Contains("hours: 2", StringComparison.Ordinal));
        Assert.Empty(Sent(Lock));
        Game.Tap("OK");
        Game.WaitFor("Unlock");
        Assert.Equal((Utils.IntToString(gid), true), (Sent(Lock).Single()["gid"], owned.IsLocked));

        // An answer about a card that was on show before.
        Send(ApplicationFacade.TOOGLE_CARD_LOCK_OK, new CardLockVO { lockcard = new DeckItemVO { gid = gid + 1 } });
        Assert.True(View.data!.IsLocked);
        Assert.True(owned.IsLocked);
    }

    [Fact]
    public void ALookAtTheFoilChangesNobodyElsesCard()
    {
        GoHome(StartingState.Rich);
        var owned = Record(Seer, 7);
        Show(owned);
        Open(ApplicationFacade.CARD_BROWSER_SWITCH_FOIL);
        Game.Step(1);
        Assert.Equal((true, false), (View.data!.isFoil, owned.isFoil));
        Assert.DoesNotContain("Foil", Game.Texts);
        Assert.Contains("Standard", Game.Texts);
    }

    [Theory]
    [InlineData(ApplicationFacade.SHOW_CARD_BROWSER, false, "back enhance lock")]
    [InlineData(ApplicationFacade.SHOW_CARD_BROWSER_FROM_GACHA, false, "back enhance lock")]
    [InlineData(ApplicationFacade.SHOW_CARD_BROWSER_FROM_EXCHANGE_SHOP, false, "back enhance")]
    [InlineData(ApplicationFacade.SHOW_CARD_BROWSER_FROM_GACHA, true, "back enhance lock")]
    public void TheMenuFitsTheWayIntoTheProfile(string way, bool isLesson, string buttons)
    {
        GoHome();
        DServerConnection.enableFTEServer = isLesson;
        Send(way, Record(Seer));
        Game.Step(2);
        DServerConnection.enableFTEServer = false;
        var shown = World.FindComponent<ToolBarPanelView>()!.Tools
            .Where(tool => tool.Object.Shown)
            .Select(tool => tool.data!.context!.Split('.')[^1]);
        Assert.Equal(buttons, string.Join(' ', shown.Order()));
    }

    [Fact]
    public void AnUnknownCardOpensNothing()
    {
        GoHome();
        Send(ApplicationFacade.SHOW_CARD_BROWSER_FROM_DRAW_CARD, "999999");
        Game.Step();
        Assert.Equal(ApplicationFacade.MODULE_HOME, Stack.PeekModule());
    }

    private static DeckItemVO Record(int id, int gid = 0)
    {
        var card = GDSProxy.Instance.gds_GetDeckItemVO(id)!;
        card.gid = gid;
        return card;
    }

    private void Show(DeckItemVO card)
    {
        Send(ApplicationFacade.SHOW_CARD_BROWSER, card);
        Game.Step(2);
    }
}
