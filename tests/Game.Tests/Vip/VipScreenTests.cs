using System.Numerics;
using LocalServer.Players;
using LocalServer.Vip.Ladder;
using LocalServer.Vip.Summons;

namespace Game.Tests.Vip;

public sealed class VipScreenTests : ClientTest
{
    private const string Turn = "GachaService.doVipSummon";

    private static string Top => Model<ModuleStackProxy>()!.PeekModule();

    private static VipSummonDial Wheel => World.Root.GetAll<VipSummonDial>()[0];

    [Theory]
    [InlineData(0, true, "vip_lv_00")]
    [InlineData(10, false, "vip_lv_010")]
    [InlineData(11, false, "vip_lv_11")]
    [InlineData(5, true, "vip_lv_05_grey")]
    public void LevelsHaveBadges(int level, bool isExpired, string sprite)
    {
        Assert.Equal(sprite, VipBadge.SpriteOf(level, isExpired));
        Assert.True(Pictures.Sprites.Has(sprite));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    public void TheWheelStopsOnWhatTheServerDrew(int secondsLate)
    {
        OpenWheel();
        Server.Trouble.Delay(Turn, TimeSpan.FromSeconds(secondsLate));

        Game.Tap("Wheel");
        Game.Key(Key.Escape);
        Game.WaitFor(() => Wheel.CanReturnBack, 20);

        int prize = 0;
        ChangePlayer(player => prize = Assert.Single(player.Section<Summoner>().Turns).Prize!.Value.Id);
        var slots = Wheel.ItemsRoot.GetAll<VipGachaItem>();
        int top = slots.IndexOf(slots.MaxBy(slot => slot.Position.Y)!);
        var offer = World.Root.GetAll<VIPSwitchTabItem_Gacha>(hiddenToo: true)[0].gachaData!;
        Assert.Equal(prize, offer.SummonPack!.items![top].extra!.subtype);
        Assert.True(slots[top].chosenEffect.Active);

        int first = Wheel.card.mData!.gid;
        Game.Tap("Swap this card");
        Game.Tap("OK");
        Game.WaitFor(() => Wheel.card.mData!.gid != first);
    }

    [Fact]
    public void ATapBesideASwappedCardPaysForNoFurtherTurn()
    {
        OpenWheel();
        Game.Tap("Wheel");
        Game.WaitFor(() => Wheel.CanReturnBack, 20);
        Game.Tap(Wheel.card);
        Assert.False(Wheel.cardHolder.Active);

        Game.Tap("Swap this card");
        Game.Tap("OK");
        Game.WaitFor(() => Wheel.cardHolder.Active);
        Game.Step(1);
        Game.Tap(new Vector2(400, 374));
        Game.Step(1);
        Assert.Single(Sent(Turn));
    }

    [Fact]
    public void ARefusedTurnLetsThePlayerLeave()
    {
        OpenWheel();
        ChangePlayer(player => player.Pay(Goods.Item(105)));
        Game.Tap("Wheel");
        Game.Step(1);
        Game.Tap("OK");
        Game.Step(1);
        Game.Tap("Back");
        Game.WaitFor(() => Top == ApplicationFacade.MODULE_VIP);
    }

    [Fact]
    public void ARefusedTurnLeavesTheCardBeforeToBeSwapped()
    {
        OpenWheel();
        Game.Tap("Wheel");
        Game.WaitFor(() => Wheel.CanReturnBack, 20);
        int first = Wheel.card.mData!.gid;
        Game.Tap(Wheel.card);
        ChangePlayer(player => player.Pay(Goods.Item(105, player.Section<Backpack>()[105])));
        Game.Step(1);
        Game.Tap("Wheel");
        Game.Step(1);
        Game.Tap("OK");
        Game.Step(1);

        Game.Tap("Swap this card");
        Game.Tap("OK");
        Game.WaitFor(() => Wheel.cardHolder.Active && Wheel.card.mData!.gid != first);
    }

    /// <summary>Its place then has a price, and whoever taps on at the button mustn't pay it.</summary>
    [Fact]
    public void AfterTheLastPassOfAKindTheFirstPackIsSelected()
    {
        GoHome();
        ChangePlayer(player => player.Give(Goods.Item(112, 2), Goods.Gems(1_000)));
        Game.Tap("VIP");
        Game.Step(1);
        Game.Tap("WeekPack");
        var packs = World.FindComponent<VIPPackContainer>()!;
        Assert.True(packs.Packs[1].IsOwned);

        Use();
        Assert.True(packs.Packs[1].Highlight.Active);
        Use();
        Assert.True(packs.Packs[0].Highlight.Active);
        Assert.Equal(360, packs.Packs[1].Price);
        ChangePlayer(player => Assert.Equal(360, player.Section<VipStanding>().Experience));

        void Use()
        {
            Game.Tap("BuyPack");
            Game.Step(2);
            if (Top != ApplicationFacade.MODULE_VIP)
                Game.Tap("VipLevelUp");
            Game.Step(2);
        }
    }

    [Fact]
    public void TheWayToTheWheelClosesWithTheVipTime()
    {
        OpenWheel();
        Game.Tap("Back");
        Game.WaitFor(() => Top == ApplicationFacade.MODULE_VIP);
        var way = World.FindComponent<VIPSummon>()!.SummonBtn;
        Assert.True(way.isEnabled);
        PlayerInfoProxy.GetPlayerInfo()!.VIPLeftSecs = 2;
        Game.Step(4);
        Assert.False(way.isEnabled);
    }

    /// <summary>A new level is celebrated, and the screen loads anew after it.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void TheLessonRollsThroughTheLevelsAndItsPassIsUsed(int experience)
    {
        GoHome();
        ChangePlayer(player =>
        {
            player.Section<Profile>().Tutorial &= ~(1 << 19);
            VipStanding.Add(player, experience, days: 0);
        });
        Restart();
        WaitForHome();

        Game.Tap("VIP");
        Game.WaitFor(DataStr.getString("fte.vip.intro"), 20);
        Game.Tap(new Vector2(640, 300));
        Game.WaitFor(DataStr.getString("fte.vip.buy"), 20);
        Game.Step(1);
        Game.Tap("highLightPrefab");
        Game.Step(1);
        Game.Tap("Use it now");

        if (experience == 0)
        {
            Game.WaitFor("New VIP level!");
            Game.Tap("VipLevelUp");
        }

        Game.WaitFor("Level 1");
        Game.WaitFor(() => !World.FindComponent<VIPPackContainer>()!.Packs[0].IsValid);
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(4, true)]
    public void TheCardOfTheMonthCanBeClaimedFromItsLevelOn(int level, bool canClaim)
    {
        GoHome();
        ChangePlayer(player => VipStanding.Add(player, player.World.VipLevels[level - 1].Experience + 1, days: 5));
        Game.Tap("VIP");
        Game.WaitFor("New VIP level!");
        Game.Tap("VipLevelUp");
        Game.Step(1);
        Game.Tap("GiftTab");
        Game.Step(1);
        Assert.Equal(canClaim, World.FindComponent<VIPMonthlyGift>()!.ClaimTrigger.isEnabled);
    }

    /// <summary>Most payments raise the VIP level, which is celebrated over the screen.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(100)]
    public void TheChosenPackStaysChosenWhileGemsAreBought(int experience)
    {
        GoHome();
        Game.Tap("VIP");
        Game.Step(1);
        Game.Tap("WeekPack");
        ChangePlayer(player => VipStanding.Add(player, experience, days: 0));
        ReceiveOnTheWay(Goods.Gems(500));
        if (experience > 0)
        {
            Game.WaitFor("New VIP level!");
            Game.Tap("VipLevelUp");
            Game.Step(1);
        }

        Assert.Contains("Seven days of VIP time. Bring a cushion.", Game.Texts);
        Assert.Contains("Buy", Game.Texts);
    }

    /// <summary>They bring a record of the player.</summary>
    [Fact]
    public void TheBarGrowsAlsoWhileThePacksArrive()
    {
        GoHome();
        ChangePlayer(player => VipStanding.Add(player, (player.World.VipLevels[0].Experience + player.World.VipLevels[1].Experience) / 2, days: 1));
        Restart();
        WaitForHome();
        Game.Tap("VIP");
        var bar = World.FindComponent<VIPMainPage>()!.EXPProgress;
        Game.WaitFor(() => bar.Value is > 0.1f and < 0.3f);
        Game.Step(2);
        Assert.Equal(VIPMainPage.ProgressOf(PlayerInfoProxy.GetPlayerInfo()!), bar.Value);
    }

    [Fact]
    public void ANewLevelWaitsForTheHomeScreen()
    {
        GoHome();
        Open(ApplicationFacade.MODULE_GACHA);
        Game.WaitFor("Friendship Summon");
        ChangePlayer(player => VipStanding.Add(player, experience: 100, days: 0));
        Open(ApplicationFacade.MODULE_GACHA);
        Game.Step(1);
        Assert.Equal(ApplicationFacade.MODULE_GACHA, Top);

        Game.Key(Key.Escape);
        Game.WaitFor("New VIP level!");
    }

    private void OpenWheel()
    {
        GoHome();
        ChangePlayer(player =>
        {
            VipStanding.Add(player, experience: 1, days: 1);
            player.Give(Goods.Item(105));
            player.Section<CardCollection>().Limit += 5;
        });
        Restart();
        WaitForHome();
        Game.Tap("VIP");
        Game.Step(1);
        Game.Tap("WheelTab");
        Game.Step(1);
        Game.Tap("To the wheel");
        Game.Step(1);
    }
}
