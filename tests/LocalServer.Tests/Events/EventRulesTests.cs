using LocalServer.Cards;
using LocalServer.Decks;
using LocalServer.Deeds;
using LocalServer.Events;
using LocalServer.Events.Donations;
using LocalServer.Events.Festivals;
using LocalServer.Events.Forests;
using LocalServer.Pace;
using LocalServer.Rewards;
using LocalServer.Social.Post;

namespace LocalServer.Tests.Events;

public sealed class EventRulesTests : IAsyncDisposable
{
    private static readonly int[] DailyItems = [10175, 10176, ForestCamp.Ticket];

    private readonly TestServer server = new();
    private TestClient client = null!;

    private int Uid => client.Number;

    private int Gems => Ask(player => player.Section<Purse>().Count(player, (int)PlayerValue.Gems));

    public ValueTask DisposeAsync() => server.DisposeAsync();

    [Fact]
    public async Task TheWinterBoardTakesBiscuitsFirstGivesItsTrackInOrderAndBeginsAnew()
    {
        await Reach("christmas");
        await client.Post("FestivalGameService.getGameInfo", ("gameId", 2));
        int biscuits = (int)(await client.Post("FestivalGameService.getGameInfo", ("gameId", 2)))["itemLeft"]!;
        int[] track = Ask(player => player.Section<FestivalBoard>().Track.ToArray());
        var (gems, flips, won) = (Gems, 0, new List<int>());
        for (; won.Count < track.Length; flips++)
        {
            var flip = await client.Post("FestivalGameService.playGame", ("gameId", 2), ("select", 2));
            Assert.Equal((int)flip["eggPos"]! == 2, flip["card"] != null);
            if (flip["card"] is { } card)
                won.Add((int)card["id"]!);
        }

        Assert.Equal(3, biscuits);
        Assert.Equal(track, won);
        Assert.Equal(gems - 30 * (flips - biscuits), Gems);
        Assert.Equal(0, (int)(await client.Post("FestivalGameService.getGameInfo", ("gameId", 2)))["step"]!);
    }

    [Fact]
    public async Task NewCardsOfAFestivalAreOthers()
    {
        await Reach("christmas");
        await client.Post("FestivalGameService.getGameInfo", ("gameId", 2));
        server.Game.Players.Change(Uid, player => player.Give(Goods.Gems(10_000)));
        int[] before = Track();
        for (int time = 0; time < 10; time++)
        {
            await client.Post("FestivalGameService.refreshGame", ("gameId", 2));
            Assert.DoesNotContain(Track().Zip(before), step => step.First == step.Second);
            before = Track();
        }

        int[] Track() => Ask(player => player.Section<FestivalBoard>().Track.ToArray());
    }

    [Fact]
    public async Task TheListOfEventsIsNewWhenAStormBeginsInTheMiddleOfADay()
    {
        await Reach("christmas");
        long start = Calendar.Next("gachaStorm", server.Game.Now.ToUnixTimeSeconds()).Start;
        server.Game.Skip(start - 60 - server.Game.Now.ToUnixTimeSeconds());
        long before = Version();
        server.Game.Skip(60);
        Assert.True(Version() > before);

        long Version() => Ask(player =>
        {
            var info = new JsonObject();
            EventCenterActions.AddTo(player, info);
            return (long)info["eventCenterVersion"]!;
        });
    }

    [Theory]
    [InlineData("christmas", "FestivalGameService.getGameInfo", "gameId=2", "festival.hint.daily")]
    [InlineData("forest", "ForestCollectService.getcollectInfo", "", "enchanted_forest.hint.daily")]
    [InlineData("scratch", "ScratchCardsService.getInfo", "", "cardScratch.hint.daily")]
    [InlineData("guess", "GuessCardsService.enter", "", "logingame.hint.daily")]
    public async Task TheFirstVisitOfADayTellsWhatItBrings(string moment, string action, string parameters, string text)
    {
        await Reach(moment);
        Assert.Equal(text, (string?)(await client.Post(action, TestClient.Pairs(parameters)))["tip"]?[0]?["key"]);
        Assert.Null((await client.Post(action, TestClient.Pairs(parameters)))["tip"]);
    }

    [Theory]
    [InlineData("halloween", "FestivalGameService.playGame", "gameId=2&select=1", EventError.FestivalOver)]
    [InlineData("halloween", "FestivalGameService.playGame", "gameId=1&select=4", ErrorCode.Malformed)]
    [InlineData("halloween", "HalloweenEventService.claim", "pumpkinId=6&pumpkinVersion=0", ErrorCode.NotThere)]
    [InlineData("halloween", "HalloweenEventService.claim", "pumpkinId=5&pumpkinVersion=0", ErrorCode.NotEnoughItems)]
    [InlineData("christmas", "HalloweenEventService.claim", "pumpkinId=2&pumpkinVersion=0", ErrorCode.NotRunning)]
    [InlineData("boat", "DailyChestService.claim", "testOffset=15", EventError.ChestNotDue)]
    [InlineData("boat", "CardService.getFuseCard", "star=2", ErrorCode.NothingToClaim)]
    [InlineData("donation.open", "DonateCardsService.start", "cardId=1&pos=0", ErrorCode.NotThere)]
    [InlineData("donation.repair", "DonateCardsService.donate", "cardId=1", EventError.DonationsClosed)]
    [InlineData("survey", "UserService.subSurvey", "qId=5&ans=1", ErrorCode.AlreadyClaimed)]
    public async Task WhatNoClientShouldAskChangesNothing(string moment, string action, string parameters, int code)
    {
        await Reach(moment);
        int gems = Gems;
        var reply = await client.Post(action, TestClient.Pairs(parameters));
        Assert.Equal((code, gems), ((int)reply["code"]!, Gems));
    }

    [Fact]
    public async Task GiftsAndChestsComeOnceADayAndEverySecondChestIsFree()
    {
        await Reach("halloween");
        int before = Gems;
        var gift = await client.Post("HalloweenEventService.claim", ("pumpkinId", 2), ("pumpkinVersion", 0));
        Assert.Equal(before + 2 * (int)(await client.Post("FestivalGameService.getGameInfo", ("gameId", 1)))["gemCost"]!, Gems);
        Assert.Equal(2, (int)gift["finished"]!);
        Assert.DoesNotContain(gift["syncGDS"]!["list"]!.AsArray(), offer => (int)offer!["id"]! == 2);
        Assert.Equal(EventError.OfferUsedUp, await client.Code("HalloweenEventService.claim", ("pumpkinId", 2), ("pumpkinVersion", 0)));

        // Also from one fortnight to the next.
        long now = server.Game.Now.ToUnixTimeSeconds();
        server.Game.Skip(Calendar.Next("dailyChest", now).Start - Calendar.Day - now);
        foreach (bool isFree in new[] { true, false, true })
        {
            var (gems, info) = (Gems, await client.Post("DailyChestService.getInfo"));
            int today = (int)info["todayId"]!;
            await client.Post("DailyChestService.claim", ("testOffset", today));
            await client.Post("DailyChestService.refresh");
            Assert.Equal(EventError.ChestOpened, await client.Code("DailyChestService.claim", ("testOffset", today)));
            Assert.Equal((isFree, isFree ? 0 : (int)info["chests"]![today - 1]!["gems"]!), ((int)info["toFree"]! == 0, gems - Gems));
            server.Clock.Advance(TimeSpan.FromDays(1));
        }
    }

    [Theory]
    [InlineData(-1, false, EventError.OfferUsedUp)]
    [InlineData(0, true, ErrorCode.NotEnoughItems)]
    public async Task ThePumpkinHasDrinksForTheNightmareOnceThatIsOpen(int levels, bool isOffered, int code)
    {
        await Reach("halloween");
        server.Game.Players.Change(Uid, player => player.Section<Progress>().Level = Unlocks.LevelOf(Feature.Nightmare) + levels);
        var offers = (await client.Post("HalloweenEventService.getAvailable"))["list"]!.AsArray();
        Assert.Equal(isOffered, offers.Any(offer => (int)offer!["id"]! == 5));
        Assert.Equal(code, await client.Code("HalloweenEventService.claim", ("pumpkinId", 5), ("pumpkinVersion", 0)));
    }

    [Fact]
    public async Task AFinishedCardAndARefundThatWereLeftOnTheStandComeByMail()
    {
        await Reach("donation.repair");
        var cards = Ask(player => player.Section<DonationStand>().Cards.Values.ToArray());
        Assert.Equal(ErrorCode.NothingToClaim, await client.Code("DonateCardsService.claim", ("cardId", cards[0].CardId)));
        await client.Post("DonateCardsService.repair", ("cardId", cards[0].CardId));
        Assert.Equal(ErrorCode.NothingToClaim, await client.Code("DonateCardsService.refund", ("cardId", cards[0].CardId)));

        server.Clock.Advance(TimeSpan.FromDays(2));
        Assert.Equal([Goods.Card(cards[0].CardId), Goods.Gems(cards[1].Gems)], await Mailed("donation"));
        Assert.Empty(Ask(player => player.Section<DonationStand>().Cards));
    }

    [Fact]
    public async Task TheClosedDonationStandIsShownAtHomeOnlyWhileTheCardsThereAreOpen()
    {
        await Reach("donation.repair");
        var cards = Ask(player => player.Section<DonationStand>().Cards.Values.ToArray());
        Assert.True(await IsShown());
        await client.Post("DonateCardsService.refund", ("cardId", cards[0].CardId));
        Assert.True(await IsShown());
        await client.Post("DonateCardsService.refund", ("cardId", cards[1].CardId));
        Assert.False(await IsShown());

        async Task<bool> IsShown() =>
            (await client.Post("UserService.loadInfo"))["eventInfo"]!.AsArray().Any(icon => (int)icon!["eventType"]! == DonationActions.IconType);
    }

    [Fact]
    public async Task ADonationIsSpentOnlyWithItsCardAndComesBackAsItWasPaid()
    {
        await Reach("donation.open");
        int cardId = (int)(await client.Post("DonateCardsService.getCardInfo"))["donateCards"]![0]!["cardId"]!;
        await client.Post("DonateCardsService.start", ("cardId", cardId), ("pos", 0));
        var (price, spent) = Ask(player =>
        {
            int price = player.Section<DonationStand>().Cards[0].Gems;
            player.Give(Goods.Of(PlayerValue.RealmGems, price - 5 - player.Section<Purse>()[PlayerValue.RealmGems]));
            return (price, player.Tally(Deed.GemsSpent));
        });
        await client.Post("DonateCardsService.donate", ("cardId", cardId));
        Assert.Equal(spent, Ask(player => player.Tally(Deed.GemsSpent)));

        server.Clock.Advance(TimeSpan.FromDays(2));
        Assert.Equal([Goods.Gems(5), Goods.Of(PlayerValue.RealmGems, price - 5)], await Mailed("donation"));
        Assert.Equal(spent, Ask(player => player.Tally(Deed.GemsSpent)));
    }

    [Fact]
    public async Task TheBoatTakesSpareCardsOfTheRightStarsAndMailsWhatIsLeftAboard()
    {
        await Reach("boat");
        int[] gids = Ask(player =>
        {
            player.Section<CardCollection>().Limit += 7;
            player.GiveLoot("cards.1", times: 7);
            int[] gained = [.. player.Section<CardCollection>().Gained.Select(card => card.Gid)];
            player.Section<PartyBook>().Profiles = [new() { Deck = [gained[6]] }];
            return gained;
        });
        Assert.Equal(PartyError.CardInParty, await Fuse(2, gids[1..]));
        Assert.Equal(EventError.WrongStars, await Fuse(3, gids[..6]));
        Assert.Equal(ErrorCode.Malformed, await Fuse(2, gids[..5]));
        Assert.Equal(0, await Fuse(2, gids[..6]));
        Assert.Equal(EventError.FusionRuns, await client.Code("CardService.getFuseCard", ("star", 2)));

        server.Clock.Advance(TimeSpan.FromDays(3));
        var card = Assert.Single(await Mailed("boat"));
        Assert.Equal(2, Ask(player => player.World.Card(card.Id).Star));

        Task<int> Fuse(int star, int[] cards) =>
            client.Code("CardService.fuseCards", ("star", star), ("gids", string.Join(',', cards)));
    }

    [Fact]
    public async Task ASpendingTierThatWasReachedButNotClaimedComesByMail()
    {
        await Reach("event.gems");
        server.Game.Players.Change(Uid, player => player.Pay(Goods.Gems(250)));
        await client.Post("SpendGemsEventService.giveRewards", ("id", 101));
        server.Clock.Advance(TimeSpan.FromDays(7));
        Assert.Equal(Goods.List("1_4:1,3_4:5000"), await Mailed("spending"));
    }

    [Fact]
    public async Task TheEventCentreLeavesOutWhatHasNothingLeftToClaim()
    {
        await Reach("christmas");
        int[] before = await Events();
        server.Game.Players.Change(Uid, player =>
        {
            player.Section<Achievements>().Claimed.UnionWith(Achievement.All.Select(achievement => achievement.Id));
            var handbook = player.Section<Handbook>();
            handbook.Cards.UnionWith(player.World.Cards.Select(card => card.BaseId));
            handbook.ClaimCards(player, handbook.Cards);
        });
        int[] withoutAchievements = await Events();
        server.Game.Players.Change(Uid, player => player.Section<Handbook>().ClaimGroups(player, player.World.Skills.Select(skill => skill.Id)));

        Assert.Equal([6], before.Except(withoutAchievements));
        Assert.Equal([3, 6], before.Except(await Events()));

        async Task<int[]> Events() => [.. (await client.Post("GameService.getEventCenterInfo"))["EventItems"]!.AsArray().Select(e => (int)e!["id"]!)];
    }

    private async Task Reach(string moment)
    {
        server.Game.Trouble.SignInAs = StartingState.Rich;
        client = server.Client();
        await client.SignIn();
        server.Game.Players.Change(Uid, player =>
        {
            foreach (int item in DailyItems)
                player.Pay(Goods.Item(item, player.Section<Backpack>().Count(player, item)));
        });
        server.Game.Reach(moment, Uid);
    }

    private T Ask<T>(Func<Player, T> question) => server.Game.Do(turn => question(turn.Other(Uid)));

    private async Task<Goods[]> Mailed(string source)
    {
        await client.Post("GameService.getEventCenterInfo");
        return Goods.List(Ask(player => player.Section<Mailbox>().Attachments.Single(mail => mail.Source == source).Goods));
    }
}
