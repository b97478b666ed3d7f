using LocalServer.Events.Surveys;
using LocalServer.Players;
using LocalServer.Shop.Offers;
using LocalServer.Shop.Payments;
using LocalServer.Vip.Ladder;

namespace Game.Tests.Home;

/// <summary>Windows that open by themselves come one after the other, however many there are.</summary>
public sealed class ReturnTests : ClientTest
{
    private const int VaultLesson = 5;

    private static readonly Type[] Windows =
    [
        typeof(FTEContextView), typeof(LevelUpAnimView), typeof(PointDispatchView), typeof(VIPLevelUpAnimView), typeof(AnniversaryGiftModule),
        typeof(BillBoardView), typeof(LoginRewardView), typeof(BeginnerOfferView),
        typeof(OfferToolView), typeof(InterstitialAdsView), typeof(AppRating),
        typeof(SettingSignUpView), typeof(QuestionnaireView),
    ];

    private readonly HashSet<string> crowds = [];

    protected override bool HasEvents => true;

    [Theory]
    [InlineData(3)]
    [InlineData(7)]
    [InlineData(40)]
    public void WhoComesBackMeetsOneWindowAfterTheOther(int days)
    {
        GoHome();
        // What waits behind a question when the game restarts is forgotten.
        ConfirmationExtension.Tell("offer.none");
        AppRatingMediator.FreezeTime = 0;
        Send(ApplicationFacade.MODULE_APP_RATING);
        ComeBackAfter(days);
        AssertMeets(nameof(QuestionnaireView), nameof(BillBoardView), nameof(LoginRewardView), nameof(OfferToolView));
    }

    [Fact]
    public void ALessonComesBeforeTheOthersAndAfterTheSurvey()
    {
        GoHome();
        ComeBackAfter(7, player =>
        {
            player.Section<Profile>().Tutorial &= ~(1 << VaultLesson);
            player.Section<Purchases>().Cents = 199;
        });
        AssertMeets(nameof(QuestionnaireView), nameof(FTEContextView), nameof(BillBoardView), nameof(LoginRewardView), nameof(OfferToolView));
    }

    [Fact]
    public void NewLevelsAreCelebratedBeforeAnythingElse()
    {
        GoHome();
        Game.WaitFor(() => Shown().Any());
        AppRatingMediator.FreezeTime = 0;
        Send(ApplicationFacade.MODULE_APP_RATING);
        PlayerInfo? risen = null;
        ChangePlayer(player =>
        {
            player.Give(Goods.Of(PlayerValue.Experience, 5_000));
            VipStanding.Add(player, 500, days: 1);
            risen = Json.Read<PlayerInfo>(player.Info().ToJsonString());
        });
        Send(ApplicationFacade.USER_INFO_UPDATE, risen);
        AssertMeets(
            nameof(BillBoardView), nameof(LevelUpAnimView), nameof(PointDispatchView), nameof(VIPLevelUpAnimView), nameof(SettingSignUpView),
            nameof(AppRating));
    }

    /// <summary>A new level brings the survey even if the server names no question.</summary>
    [Fact]
    public void WhatAScreenBringsOpensOverItInItsTurn()
    {
        GoHome();
        Game.WaitFor(() => Shown().Any());
        Game.Key(Key.Escape);
        Open(ApplicationFacade.MODULE_SHOP);
        Server.Trouble.Change("UserService.loadInfo", reply => reply["qId"] = 0);
        PlayerInfo? risen = null;
        ChangePlayer(player =>
        {
            player.Section<Survey>().Due = 1;
            player.Section<Shopper>().HasSeenAll = false;
            player.Section<Purchases>().Cents = 299;
            player.Give(Goods.Of(PlayerValue.Level, Shopper.LevelOfPopUps));
            SpecialOffer.SeeAll(player);
            risen = Json.Read<PlayerInfo>(player.Info().ToJsonString());
        });
        Send(ApplicationFacade.USER_INFO_UPDATE, risen);
        (AppRatingMediator.FreezeTime, SettingSignUpMediator.remindLevel) = (0, PlayerInfoProxy.GetPlayerInfo()!.level);
        Send(ApplicationFacade.MODULE_APP_RATING);
        LevelUpAnimMediator.OfferMore();
        Send(ApplicationFacade.NOTIFICATION_INTERSTITIAL_ADS_TYPE, INTERSTITIALADS_TRIGGERTYPE.Star5_Summon);
        Send(ApplicationFacade.NOTIFICATION_GET_INTERSTITIAL_ADS);
        AssertMeets(nameof(SettingSignUpView), nameof(QuestionnaireView), nameof(InterstitialAdsView), nameof(AppRating));
        Assert.Equal(ApplicationFacade.MODULE_SHOP, Model<ModuleStackProxy>()!.PeekModule());
    }

    [Fact]
    public void AVipPurchaseIsCelebratedWhereItWasMade()
    {
        GoHome();
        Game.WaitFor(() => Shown().Any());
        Game.Key(Key.Escape);
        Game.Step(1);
        ChangePlayer(player => player.Give(Goods.Item(111)));
        Open(ApplicationFacade.MODULE_VIP);
        Game.Step(1);
        Game.Tap("BuyPack");
        Game.WaitFor(() => Shown().Any());
        Assert.Equal([nameof(VIPLevelUpAnimView)], Shown());
        Game.Step(1);
        int asked = Sent("GameService.getVIPPacks").Count;
        Game.Key(Key.Escape);
        Game.Step(1);
        Assert.Equal(asked + 1, Sent("GameService.getVIPPacks").Count);
        Assert.Equal(ApplicationFacade.MODULE_VIP, Model<ModuleStackProxy>()!.PeekModule());
    }

    private static IEnumerable<string> Shown() =>
        World.Root.GetAll<Component>().Where(view => view.Object.Shown && Windows.Contains(view.GetType())).Select(view => view.GetType().Name);

    private void ComeBackAfter(int days, Action<LocalServer.Players.Player>? change = null)
    {
        ChangePlayer(player =>
        {
            player.Section<Survey>().WasOffered = false;
            player.Section<Shopper>().HasSeenAll = false;
            player.Give(Goods.Of(PlayerValue.Level, Shopper.LevelOfPopUps));
            change?.Invoke(player);
        });
        Server.Skip(days * LocalServer.Time.Calendar.Day);
        Game.Time.PassTo(Game.Time.UtcNow.AddDays(days));
        Restart();
        WaitForHome();
    }

    /// <summary>Closes each window by the back key, until no more come. Only answers close the survey.</summary>
    private void AssertMeets(params string[] expected)
    {
        Game.Stepped += Watch;
        var met = new List<string>();
        for (Game.Step(2); Shown().FirstOrDefault() is { } window; Game.Step(2))
        {
            met.Add(window);
            if (window == nameof(QuestionnaireView))
                Answer();
            else
                Game.Key(Key.Escape);
            if (Game.Texts.Contains("Skip this lesson? It won't come again."))
                Game.Tap("OK");
            Assert.DoesNotContain("Leave the game? Your heroes will wait.", Game.Texts);
            Assert.True(met.Count <= Windows.Length, string.Join(", ", met));
        }

        Game.Stepped -= Watch;
        Assert.Equal(expected, met);
        Assert.Empty(crowds);
    }

    private void Answer()
    {
        Game.Tap("The cards");
        Game.Tap("Commit");
        Game.Step(1);
        Game.Tap("Commit");
    }

    private void Watch()
    {
        if (string.Join(", ", Shown()) is var crowd && crowd.Contains(','))
            crowds.Add(crowd);
    }
}
