using System.Numerics;
using Key = Engine.Input.Key;

namespace Game.Tests.Cards;

/// <summary>New cards, equipment and items show themselves.</summary>
public sealed class GetNewCardTests : ClientTest
{
    private const float ChestSeconds = 2;
    private const float CardSeconds = 1;

    private static string Top => Model<ModuleStackProxy>()!.PeekModule();

    private GetNewCardView View => Game.Get<GetNewCardView>("GetNewCardView");

    private MultiNewCardView Board => Game.Get<MultiNewCardView>("GetNewCardView");

    [Fact]
    public void OneRewardFollowsTheOther()
    {
        GoHome();
        Open(new[]
        {
            new QuestRewardNewVO { count = 2, card = Card(17) },
            new QuestRewardNewVO { count = 3, extra = new RewardItemVO { type = GDS_TYPE.T_ITEM, subtype = 1, count = 3 } },
        });
        Game.Step(ChestSeconds);

        for (int i = 0; i < 2; i++)
        {
            Assert.Contains("Archer of the Blue Hour", Game.Texts);
            GoOn();
            Game.Step(CardSeconds);
        }

        Assert.Contains("x3", Game.Texts);
        Assert.DoesNotContain("Archer of the Blue Hour", Game.Texts);
        Game.Key(Key.Escape);
        Game.Step(CardSeconds);
        Assert.Equal(ApplicationFacade.MODULE_HOME, Top);
        Assert.True(Touch);
    }

    [Fact]
    public void ATapWhileTheChestOpensGoesOnToo()
    {
        GoHome();
        Open(new[] { Card(17), Card(9) });
        GoOn();
        Game.Step(ChestSeconds);
        Assert.Contains("Firewood Berta's Husband", Game.Texts);
        Assert.Equal(1, View.cardScale.LocalScale.X);

        GoOn();
        Game.Step(CardSeconds);
        Assert.Equal(ApplicationFacade.MODULE_HOME, Top);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(8)]
    public void WhoClicksOnQuicklySeesEveryCard(int framesBetween)
    {
        GoHome();
        using var window = new PlayersWindow(Game);
        GoOn();
        DeckItemVO[] cards = [Card(17), Card(9), Card(82), Card(90)];
        int[] framesSeen = new int[cards.Length];
        Open(cards);
        Game.Stepped += () =>
        {
            for (int i = 0; i < cards.Length; i++)
                framesSeen[i] += Game.Texts.Contains(cards[i].Name) ? 1 : 0;
        };
        for (int clicks = 0; Top != ApplicationFacade.MODULE_HOME; clicks++)
        {
            Assert.True(clicks < 50);
            GoOn();
            for (int frame = 0; frame < framesBetween; frame++)
                Game.Step();
        }

        Assert.All(framesSeen, static frames => Assert.True(frames >= 5));
    }

    [Fact]
    public void TheBackKeyDoesNotPassACardThatIsStillToCome()
    {
        GoHome();
        using var window = new PlayersWindow(Game);
        Open("17");
        Game.Step(0.6f);
        Game.Key(Key.Escape);
        Game.Step(ChestSeconds);
        Assert.Contains("Archer of the Blue Hour", Game.Texts);

        Game.Key(Key.Escape);
        Game.Step(CardSeconds);
        Assert.Equal(ApplicationFacade.MODULE_HOME, Top);
    }

    [Fact]
    public void AnUnknownCardDoesNotBringBackTheLastOne()
    {
        GoHome();
        Open("17");
        Game.Step(ChestSeconds);
        GoOn();
        Game.Step(CardSeconds);
        Open("999999");
        Game.Step(CardSeconds);
        Assert.Equal(ApplicationFacade.MODULE_HOME, Top);
    }

    [Theory]
    [InlineData(3, 3)]
    [InlineData(17, 15)]
    public void TheBoardTakesWhatItHasPlacesFor(int cards, int onBoard)
    {
        GoHome();
        Model<GachaProxy>()!.isMultiShow = true;
        Open(new DropVO { cardList = [.. Enumerable.Repeat(Card(9), cards)], equipList = [new EquipmentData { id = 18001 }] });
        Game.Step(ChestSeconds + cards * 0.3f);

        Assert.Equal(onBoard, Board.cardList.Count(card => card.Object.Shown));
        Assert.True(Board.retryBtn.Object.Shown);
        // The rest comes one by one, the equipment last.
        for (int rest = cards - onBoard + 1; rest > 0; rest--)
        {
            GoOn();
            Game.Step(CardSeconds);
            Assert.Equal((false, rest > 1), (Board.Object.Shown, View.CardObject.Shown));
        }

        GoOn();
        Game.Step(CardSeconds);
        Assert.Equal(ApplicationFacade.MODULE_HOME, Top);
    }

    [Fact]
    public void RareCardsShowThemselvesBeforeTheyTakeTheirPlace()
    {
        GoHome();
        Model<GachaProxy>()!.isMultiShow = true;
        var shown = new List<string>();
        Open(new[] { Card(9), Card(10), Card(82), Card(17), Card(90) });
        for (int i = 0; i < 300 && !Board.retryBtn.Object.Shown; i++)
        {
            string name = View.CardObject.Shown && View.CardObject.LocalScale.X >= 1 ? View.CardObject.Get<Card>()!.lb_name!.Text : "";
            if (name != "" && shown.LastOrDefault() != name)
                shown.Add(name);
            Game.Step();
        }

        Assert.Equal(["Firewood Berta's Husband", "Seer Without Spoilers", "The King Under the Lamp"], shown);
        Assert.Equal(2, Board.rareCardsEff.Count(light => light.Active));
    }

    [Fact]
    public void TheBoardFillsBeforeItCanBeLeft()
    {
        GoHome();
        Model<GachaProxy>()!.isMultiShow = true;
        Open(Enumerable.Repeat(Card(82), 3).ToArray());
        Game.Step(0.2f);
        GoOn();
        Game.Key(Key.Escape);
        Game.WaitFor(() => Board.retryBtn.Object.Shown);
        Assert.Equal(3, Board.cardList.Count(card => card.Object.Shown));

        GoOn();
        Game.Step(CardSeconds);
        Assert.Equal(ApplicationFacade.MODULE_HOME, Top);
    }

    [Fact]
    public void ARareCardLiesOverTheBoard()
    {
        GoHome();
        Model<GachaProxy>()!.isMultiShow = true;
        Open(new[] { Card(9), Card(82) });
        Game.WaitFor(() => View.CardObject.Shown && Board.cardList[0].Object.Shown);
        Assert.True(Depths(View.CardObject).Max() < Depths(Board.Object).Min());

        static IEnumerable<float> Depths(ViewObject thing) => thing.GetAll<Widget>().Select(static part => part.Position.Z);
    }

    [Fact]
    public void ABoardThatWasCoveredIsFullAfterwards()
    {
        GoHome();
        var summons = Model<GachaProxy>()!;
        summons.isMultiShow = true;
        Open(Enumerable.Repeat(Card(82), 5).ToArray());
        Game.Step(ChestSeconds + 2);
        Send(ApplicationFacade.SHOW_CARD_BROWSER_FROM_GACHA, Card(17));
        Game.Step(CardSeconds);
        Assert.False(summons.isMultiShow);
        Send(ApplicationFacade.MENU_OPTION_CARD_BROWSER_BACK);
        Game.Step(CardSeconds);

        Assert.True(summons.isMultiShow);
        Assert.Equal(5, Board.cardList.Count(card => card.Object.Shown));
        GoOn();
        Game.Step(CardSeconds);
        Assert.Equal(ApplicationFacade.MODULE_HOME, Top);
    }

    [Theory]
    [InlineData(ApplicationFacade.MODULE_QUESTING, true)]
    [InlineData(null, false)]
    public void ACardFromAQuestTellsWhereItGoes(string? source, bool isTold)
    {
        GoHome();
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.MODULE_GET_NEW_CARD, new[] { Card(17) }, source);
        Game.Step(ChestSeconds);

        Assert.Equal(isTold, Game.Texts.Contains(DataStr.getString("card.new.prompt")));
    }

    private static DeckItemVO Card(int id) => GDSProxy.Instance.gds_GetDeckItemVO(id)!;

    /// <summary>A touch beside the card.</summary>
    private void GoOn() => Game.Tap(new Vector2(100, 100));

    private void Open(object what)
    {
        Send(ApplicationFacade.MODULE_GET_NEW_CARD, what);
        Game.Step();
    }
}
