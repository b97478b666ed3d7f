using LocalServer.Battle;
using LocalServer.Cards;
using LocalServer.Decks;
using LocalServer.Deeds;
using LocalServer.Inventory;
using LocalServer.Quests;
using LocalServer.Social.Post;
using LocalServer.Upgrades;

namespace LocalServer.Tests.Pace;

/// <summary>Plays as a sensible newcomer does: by a client's actions alone, and at the pace of somebody who watches what happens.</summary>
internal sealed class Beginner(TestServer server, TestPlayer player)
{
    private const int StepSeconds = 5, BattleSeconds = 40, TouchSeconds = 4;
    private const int Tonic = 1, Tea = 2, SummonStone = 4, NightmareTonic = 33, NightmareTea = 34;
    private const int FriendSummons = 1, GemSummon = 2, StoneSummons = 3;

    private static readonly string[] Gems = [Goods.Gems(1).Kind, Goods.Of(PlayerValue.RealmGems, 1).Kind];

    /// <summary>Kept back from summons for the day's small prices.</summary>
    private const int SavedGems = 150;

    /// <summary>Kept back from fights with roamers for the keepers.</summary>
    private const int SavedTonics = 3;

    /// <summary>A copy of what is stored now.</summary>
    public Player Now => player.Now;

    public int Level => Now.Section<Progress>().Level;

    public DateTimeOffset Time => server.Clock.GetUtcNow();

    /// <summary>The keepers that weren't beaten at once: the quest and the player's level.</summary>
    public List<string> Defeats { get; } = [];

    /// <summary>Gems that came back from auctions, donations and wheels or were bought with gold, and so weren't earned.</summary>
    public int GemsReturned { get; set; }

    public Ledger Ledger { get; } = new();

    /// <summary>Chooses a clan and takes the first lessons.</summary>
    public static async Task<Beginner> Arrive(TestServer server)
    {
        var beginner = new Beginner(server, await TestPlayer.Join(server));
        await beginner.Do("UserService.completeFTE", ("FTEId", 0), ("clan", 1));
        await beginner.Do("UserService.completeFTE", ("FTEId", 4), ("clan", 1));
        return beginner;
    }

    /// <summary>Posts what must succeed.</summary>
    public async Task<JsonObject> Do(string action, params (string Name, object Value)[] parameters)
    {
        var reply = await Try(action, parameters);
        Assert.True((bool)reply["success"]!, $"{action} was refused with {reply["code"]} at level {Level}");
        return reply;
    }

    /// <summary>Posts what may be refused.</summary>
    public async Task<JsonObject> Try(string action, params (string Name, object Value)[] parameters)
    {
        Pass(action.Split('.')[1] switch { "move" => StepSeconds, "battle" => BattleSeconds, _ => TouchSeconds });
        var reply = await player.Client.Post(action, parameters);
        Ledger.Book(action, Now);
        return reply;
    }

    /// <summary>Posts what brings gems for gold or other gems.</summary>
    public async Task<JsonObject> TryTrade(string action, params (string Name, object Value)[] parameters)
    {
        int before = Now.Tally(Deed.GemsGained);
        var reply = await Try(action, parameters);
        GemsReturned += Now.Tally(Deed.GemsGained) - before;
        return reply;
    }

    /// <summary>Gets what play hasn't brought.</summary>
    public void Receive(Action<Player> change) => player.Change(change);

    public void Pass(int seconds) => server.Clock.Advance(TimeSpan.FromSeconds(seconds));

    /// <summary>Comes back at this time.</summary>
    public async Task Return(DateTimeOffset time)
    {
        if (time > Time)
            server.Clock.Advance(time - Time);
        await player.Client.SignIn();
        await Do("UserService.loadInfo");
    }

    /// <summary>Cards that no party needs.</summary>
    public IEnumerable<OwnedCard> Spare(Func<OwnedCard, bool> fits)
    {
        var now = Now;
        var inUse = Parties.CardsInUse(now);
        return now.Section<CardCollection>().Cards.Where(card => !inUse.Contains(card.Gid) && !card.IsLockedAt(now.Now) && fits(card));
    }

    /// <summary>Walks the quests and fights on the way, until then or until stamina and mana are gone. New levels are used at once.</summary>
    public async Task Travel(DateTimeOffset until, bool drinksTea, string set = QuestMap.NormalSet)
    {
        await Improve();
        int improvedAt = Level;
        while (Time < until)
        {
            if (NextQuest(set) is not { } quest)
                return;

            var place = await Do("QuestService.enter", ("id", quest.Id));
            bool isAgain = Now.Section<QuestLog>()[quest].IsFinished;
            while ((bool)place["canAdvance"]! && (isAgain || !Now.Section<QuestLog>()[quest].IsFinished) && Time < until)
            {
                if (!await HasFor(quest, PlayerValue.Stamina, quest.Cost, drinksTea))
                    return;
                place = await Do("QuestService.move", ("id", quest.Id));
                if (place["drop"]?["bossList"]?[0] is { } roamer
                    && await HasFor(quest, PlayerValue.Mana, 2 * Boss.MostMana, drinks: Now.Section<Backpack>()[Tonic] > SavedTonics))
                    await Do("PVEService.battle", ("battleId", roamer["battleId"]!));
            }

            if (!(bool)place["canAdvance"]! && !await Beat(quest, place["limitedBoss"]![0]!["battleId"]!, until))
                return;
            if (Level >= improvedAt + 2)
            {
                await Improve();
                improvedAt = Level;
            }
        }
    }

    /// <summary>Takes what lies ready, summons, evolves, enhances, and puts the best party together.</summary>
    public async Task Improve()
    {
        await Collect();
        foreach (var (offer, price) in new[]
            {
                (FriendSummons, Goods.Of(PlayerValue.FriendPoints, 500)),
                (StoneSummons, Goods.Item(SummonStone, 3)), (GemSummon, Goods.Gems(100 + SavedGems)),
            })
        {
            while (Now.Has(price))
                await Do("GachaService.doGacha", ("gachaId", offer));
        }

        if (Now.Section<Progress>().FreePoints is > 0 and int points)
            await Do("UserService.allocatePoints", ("AP", points / 2), ("BP", points - points / 2));
        await Arrange();
        await Evolve();
        await Enhance();
        await Arrange();
    }

    /// <summary>Takes what waits in the vault. Items that find no room in the backpack are worth another page.</summary>
    public async Task EmptyVault()
    {
        do
            await Try("PackService.collectCardtoDeck");
        while (Now.Section<CardVault>().Stacks.Any(goods => goods.Type == GoodsType.Item)
            && (bool)(await Try("ItemService.unLockInventorySlots"))["success"]!);
    }

    private async Task Collect()
    {
        await Try("GameService.getReward");
        await Try("GameService.drawNewPlayerDailyReward");
        await Try("GiftBoxService.receiveAllGifts");
        foreach (var letter in Now.Section<Mailbox>().Attachments)
        {
            int gems = Goods.List(letter.Goods).Where(goods => Gems.Contains(goods.Kind)).Sum(goods => goods.Count);
            Ledger.Add("gems by mail", letter.Source, gems);
            if (letter.Source is "auction_refund" or "donation")
                GemsReturned += gems;
        }

        await Try("MailService.attachmentReceiveAll");
        await EmptyVault();
        foreach (var achievement in (await Do("AchieveService.getAchieve"))["items"]!.AsArray())
        {
            if (!(bool)achievement!["bClaimed"]! && (int)achievement["CurrentStep"]! >= (int)achievement["TotalStep"]!)
                await Do("AchieveService.getAchieveReward", ("id", achievement["ID"]!));
        }

        foreach (var quest in (await Do("DailyService.getinfo"))["m_mission"]!.AsArray().Where(quest => (int)quest!["claimState"]! == 1))
            await Do("DailyService.claim", ("index", quest!["index"]!));
        await CollectForDiscoveries();
        foreach (var chest in Now.World.Items.Where(item => item is { Kind: "Chest", Usable: true }))
        {
            if (Now.Section<Backpack>()[chest.Id] is > 0 and int count)
                await Do("ItemService.useItemEx", ("itemId", chest.Id), ("itemCount", count));
        }
    }

    /// <summary>Cards, groups of them and cities pay once when they are known.</summary>
    private async Task CollectForDiscoveries()
    {
        var now = Now;
        var handbook = now.Section<Handbook>();
        if (handbook.Cards.Except(handbook.PaidCards).ToList() is { Count: > 0 } cards)
            await Do("CardService.getCardHandbookReward", ("rewardType", "cards"), ("rewardIds", string.Join(',', cards)));
        var groups =
            now.World.Skills.Select(skill => skill.Id).Where(group => handbook.HasGroup(now.World, group)).Except(handbook.PaidGroups).ToList();
        if (groups.Count > 0)
            await Do("CardService.getCardHandbookReward", ("rewardType", "groups"), ("rewardIds", string.Join(',', groups)));
        var log = now.Section<QuestLog>();
        foreach (var map in QuestMap.All.Where(map => map.IsOpenTo(now) && log.HasCompleted(map) && !log.ClaimedMaps.Contains(map.Id)))
            await Do("QuestService.claimFullReward", ("id", map.Id));
    }

    /// <summary>The first quest that isn't finished, or the last one again while the next map is closed.</summary>
    private Quest? NextQuest(string set)
    {
        var now = Now;
        var log = now.Section<QuestLog>();
        var open = QuestMap.All.Where(map => map.Set == set && map.IsOpenTo(now)).SelectMany(log.Reached).ToList();
        return open.Find(quest => !log[quest].IsFinished) ?? open.FindLast(quest => !quest.IsLair);
    }

    /// <summary>Whether the player has this many points, after a potion if need be.</summary>
    public async Task<bool> Has(PlayerValue value, int count, bool drinks = true)
    {
        int potion = value == PlayerValue.Stamina ? Tea : Tonic;
        if (drinks && !Now.Has(Goods.Of(value, count)) && Now.Section<Backpack>()[potion] > 0)
            await Do("ItemService.useItemEx", ("itemId", potion), ("itemCount", 1));
        return Now.Has(Goods.Of(value, count));
    }

    /// <summary>Nightmares have stamina and mana of their own.</summary>
    private async Task<bool> HasFor(Quest quest, PlayerValue value, int count, bool drinks = true)
    {
        if (!quest.IsNightmare)
            return await Has(value, count, drinks);
        int potion = value == PlayerValue.Stamina ? NightmareTea : NightmareTonic;
        if (drinks && Left() < count && Now.Section<Backpack>()[potion] > 0)
            await Do("ItemService.useItemEx", ("itemId", potion), ("itemCount", 1));
        return Left() >= count;

        int Left()
        {
            var (vigour, now) = (Now.Section<Vigour>(), Now.Now);
            return value == PlayerValue.Stamina
                ? vigour.NightmareStamina.At(now, Vigour.SecondsPerStamina)
                : vigour.NightmareMana.At(now, Vigour.SecondsPerMana);
        }
    }

    /// <summary>Fights a keeper, and gets stronger after each defeat.</summary>
    private async Task<bool> Beat(Quest quest, JsonNode boss, DateTimeOffset until)
    {
        while (Time < until && await HasFor(quest, PlayerValue.Mana, Boss.MostMana))
        {
            if ((await Do("PVEService.battle", ("battleId", boss)))["rewards"] != null)
                return true;
            Defeats.Add($"{quest.Id} at {Level}");
            await Improve();
        }

        return false;
    }

    private async Task Arrange()
    {
        var now = Now;
        var best = PartyMaker.Best(now.Section<CardCollection>().Cards, Parties.OpenSquads(now), Parties.ManaLimit(now));
        await Do("CardService.setDeck", ("deck", string.Join(',', best.Gids)));
    }

    /// <summary>A copy lifts a card to its next form.</summary>
    private async Task Evolve()
    {
        while (FindPair() is [var father, .., var mother])
            await Do("CardService.evolve", ("father", father.Gid), ("mother", mother.Gid));

        List<OwnedCard>? FindPair()
        {
            var now = Now;
            var inUse = Parties.CardsInUse(now);
            return now.Section<CardCollection>().Cards
                .Where(card => !card.IsLockedAt(now.Now) && HasFuture(now, card))
                .GroupBy(card => card.Data.BaseId)
                .Select(same => same.OrderByDescending(card => inUse.Contains(card.Gid)).ThenByDescending(card => card.Data.EvolveLevel)
                .ThenByDescending(card => card.Level).ToList())
                .Where(same => same.Count > 1 && same[0].Data.NextId != 0 && !inUse.Contains(same[^1].Gid)
                    && now.Has(Goods.Gold(Evolving.Price(same[0], same[^1]))))
                .MaxBy(same => same[0].Data.Star);
        }
    }

    /// <summary>
    /// Feeds lessons and cards without a future to the party, those who are behind first. A few are kept for the boat and the bingo.
    /// </summary>
    private async Task Enhance()
    {
        const int atOnce = 10, kept = 6;
        while (true)
        {
            var now = Now;
            var pupil = Parties.Current(now).Cards.Where(card => !card.IsAtMaxLevel).MinBy(card => card.Level - 4 * card.Data.Star);
            var feeders =
                Spare(card => !HasFuture(now, card)).OrderBy(card => card.Data.Star == 1 && !card.Data.IsLesson).SkipLast(kept).Take(atOnce).ToList();
            if (pupil == null || feeders.Count < atOnce / 2 || !now.Has(Goods.Gold(Enhancing.Price(pupil, feeders))))
                return;
            await Do("CardService.enhanceCard", ("enhanced", pupil.Gid), ("enhancer", string.Join(',', feeders.Select(card => card.Gid))));
        }
    }

    /// <summary>A card is kept if it has more stars than most of the party, or lifts one of them to its next form.</summary>
    private static bool HasFuture(Player now, OwnedCard card)
    {
        var party = Parties.Current(now).Cards.OrderBy(one => one.Data.Star).ToList();
        return !card.Data.IsLesson && (card.Data.Star > party[party.Count / 2].Data.Star
            || party.Exists(one => one.Data.BaseId == card.Data.BaseId && one.Data.NextId != 0));
    }
}
