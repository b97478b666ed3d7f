using LocalServer.Cards;
using LocalServer.Decks;
using LocalServer.Events;
using LocalServer.Events.Alchemy;
using LocalServer.Events.Forests;
using LocalServer.Pvp.Runs;
using LocalServer.Social.Post;
using LocalServer.Upgrades;

namespace LocalServer.Tests.Events;

public sealed class ForestHutAndZodiacTests : IAsyncDisposable
{
    private const string Forest = "ForestCollectService.", Compose = "MagicCabinService.magicCabinItem";

    private static readonly (string, string) Hollow = ("forestType", "forestOne");

    private readonly TestServer server = new();
    private TestPlayer ann = null!;

    public async ValueTask DisposeAsync() => await server.DisposeAsync();

    [Fact]
    public async Task ABasketIsClaimedOnceAndOnlyWhenThePartyIsBack()
    {
        await Join("forest.exploring");
        Assert.Equal(ForestError.StillExploring, await ann.Client.Code(Forest + "claimReward", Hollow));
        Assert.Equal(ForestError.StillExploring, await ann.Client.Code(Forest + "setCollectInfo", ("forestType", "forestTwo")));

        server.Game.Skip(Calendar.Hour);
        Assert.Equal(ForestError.ExplorationOver, await ann.Client.Code(Forest + "enterBattle", Hollow));
        var before = ann.Now.Section<Backpack>();
        var basket = Goods.Sum(Goods.List((string)(await ann.Client.Post(Forest + "claimReward", Hollow))["reward"]!));
        Assert.NotEmpty(basket);
        Assert.All(basket, find => Assert.Equal(before[find.Id] + find.Count, ann.Now.Section<Backpack>()[find.Id]));
        Assert.Equal(ForestError.NotExploring, await ann.Client.Code(Forest + "claimReward", Hollow));
    }

    [Fact]
    public async Task ClosingMailsTheBasketAndFreesTheParty()
    {
        await Join("forest.exploring");
        server.Game.Skip(2 * Calendar.Day);
        Assert.Equal(EventError.Over, await ann.Client.Code(Forest + "claimReward", Hollow));
        Assert.Single(ann.Now.Section<Mailbox>().Attachments, mail => mail.Source == ForestCamp.Event);
        Assert.Null(Parties.Kept(ann.Now, ForestCamp.Event));
    }

    /// <summary>The party's screen shows them in no party, so the player couldn't free them.</summary>
    [Fact]
    public async Task APartysCardsAreFreeWhileNobodyExploresAndWithoutItsLeaderItIsNotSet()
    {
        await Join(ForestCamp.Event);
        int leader = 0;
        ann.Change(player =>
        {
            player.Section<CardCollection>().Limit++;
            player.Give(Goods.Card(1));
            leader = player.Section<CardCollection>().Gained[0].Gid;
        });
        await ann.Client.Post(Forest + "editParty", ("deck", leader));
        Assert.DoesNotContain(leader, Parties.CardsInUse(ann.Now));
        Assert.Equal(0, await ann.Client.Code(Forest + "setCollectInfo", Hollow));
        Assert.Contains(leader, Parties.CardsInUse(ann.Now));

        server.Game.Skip(Calendar.Hour);
        await ann.Client.Post(Forest + "claimReward", Hollow);
        ann.Change(player => player.Spend([leader]));
        Assert.Equal(1, (int)(await ann.Client.Post(Forest + "getcollectInfo"))["isPartyNotSaved"]!);
        Assert.Equal(ForestError.NoParty, await ann.Client.Code(Forest + "setCollectInfo", Hollow));
    }

    [Fact]
    public async Task RaidsRunOutAreBoughtAndRecover()
    {
        await Join("forest.exploring");
        string[] rivals = [.. (await ann.Client.Post(Forest + "enterBattle", Hollow))["randomPlayers"]!.AsObject().Select(rival => rival.Key)];
        Assert.Equal(ForestError.RaidsLeft, await ann.Client.Code(Forest + "spendGemTimes"));
        foreach (string rival in rivals[..ForestCamp.MostRaids])
            Assert.Equal(0, await Raid(rival));
        Assert.Equal((ForestError.RivalGone, ForestError.NoRaidsLeft), (await Raid(rivals[0]), await Raid(rivals[^1])));

        Assert.Equal(20, (int)(await ann.Client.Post(Forest + "spendGemTimes"))["nextSpendGem"]!);
        Assert.Equal(0, await Raid(rivals[^1]));
        server.Game.Skip(ForestCamp.RecoveryMinutes * Calendar.Minute);
        Assert.Equal(4, (int)(await ann.Client.Post(Forest + "enterBattle", Hollow))["forestBattle"]!["total"]!);

        Task<int> Raid(string rival) => ann.Client.Code(Forest + "battle", ("rivalUid", rival), Hollow);
    }

    [Fact]
    public async Task ABrewedPassComesOnTopOfTheDaysOwn()
    {
        await Join(MagicHut.Event);
        ann.Change(player => player.Pay(Goods.Item(ForestCamp.Ticket, player.Section<Backpack>()[ForestCamp.Ticket])));
        Assert.Equal(0, await ann.Client.Code(Compose, ("magicCabinId", 6)));
        server.Game.Reach(ForestCamp.Event, ann.Uid);
        await ann.Client.Post(Forest + "getcollectInfo");
        Assert.Equal(1 + 3, ann.Now.Section<Backpack>()[ForestCamp.Ticket]);
    }

    [Fact]
    public async Task TheHutKeepsItsLimitsAndTakesOnlySpareCards()
    {
        await Join(MagicHut.Event);
        int mooncaps = ann.Now.Section<Backpack>()[10181];
        for (int i = 0; i < 3; i++)
            Assert.Equal(0, await ann.Client.Code(Compose, ("magicCabinId", 1)));
        Assert.Equal(EventError.RecipeUsedUp, await ann.Client.Code(Compose, ("magicCabinId", 1)));
        Assert.Equal(mooncaps - 12, ann.Now.Section<Backpack>()[10181]);

        ann.Change(player =>
        {
            player.Section<CardCollection>().Limit += 1000;
            player.Give(Goods.Card(1), Goods.Card(2));
            player.Section<CardCollection>().Cards.ForEach(card => card.Level += card.Id == 2 ? 1 : 0);
        });
        Assert.Equal(EventError.MaterialsLacking, await ann.Client.Code(Compose, ("magicCabinId", 4)));
        ann.Change(player =>
        {
            player.Give(Goods.Card(2, 4));
            var copies = player.Section<CardCollection>().Gained;
            (copies[2].CommonPoints, copies[3].Experience) = (1, 1);
            player.Section<PartyBook>().Profiles = [new() { Deck = [Party.NoCard, copies[0].Gid] }];
            Parties.Keep(player, RunMode.Graded.Key, Party.Of([copies[1]]));
        });
        Assert.Equal(EventError.MaterialsLacking, await ann.Client.Code(Compose, ("magicCabinId", 4)));
        ann.Change(player => player.Give(Goods.Card(2)));
        int cards = ann.Now.Section<CardCollection>().Cards.Count;
        Assert.Equal(0, await ann.Client.Code(Compose, ("magicCabinId", 4)));
        Assert.Equal(cards - 2, ann.Now.Section<CardCollection>().Cards.Count);
    }

    [Fact]
    public async Task ASealWaitsForItsCardsAndIsBrokenOnce()
    {
        await Join(MagicHut.Event);
        ann.Change(player => player.Section<Handbook>().Cards.Remove(3));
        Assert.Equal((0, 0), await Star());

        ann.Change(player => player.Give(Goods.Card(1), Goods.Card(2), Goods.Card(3)));
        var (status, boss) = await Star();
        Assert.Equal((1, (1, boss)), (status, await Star()));

        // The versus screen names no price for it.
        ann.Change(player => player.Section<Vigour>().Mana.Value = 0);
        var fight = ("battleId", boss);
        Assert.Single((await ann.Client.Post("PVEService.battle", fight))["rewards"]!["drop"]!["cardList"]!.AsArray());
        Assert.Equal((2, 0), await Star());
        Assert.Equal(LocalServer.Battle.BattleError.BossGone, await ann.Client.Code("PVEService.battle", fight));

        async Task<(int Status, int Boss)> Star()
        {
            var star = await ann.Client.Post("CardService.getZodiacStar", ("zod", 1), ("star", 1));
            return ((int)star["status"]!, (int)star["boss"]!);
        }
    }

    private async Task Join(string moment)
    {
        ann = await TestPlayer.JoinRich(server);
        server.Game.Reach(moment, ann.Uid);
    }
}
