using LocalServer.Decks;
using LocalServer.Guild;
using LocalServer.GuildWar.Bases;
using LocalServer.GuildWar.Classes;
using LocalServer.Inventory;
using LocalServer.Inventory.Equipment;
using LocalServer.MiniGames.Slots;
using LocalServer.Pace;
using LocalServer.Shop.Counters;
using LocalServer.Upgrades;

namespace LocalServer.Tests.Pace;

/// <summary>What a player does at the end of a visit with all that has piled up: trades, upgrades and gifts, as far as it lasts.</summary>
internal static class Errands
{
    /// <summary>Kept back for the next cards to evolve.</summary>
    public const int SavedGold = 40_000;

    private const int GuildShop = 2;
    private const int BreezeStone = 10061, GaleStone = 10062;

    /// <summary>The card's step of speed from which the better stones are needed.</summary>
    private const int GaleSpeed = 3;

    private const int ChipsADay = 1_800, Spins = 4, KeyForChips = 43;

    public static async Task Run(Beginner hero)
    {
        await Barter(hero);
        await Learn(hero);
        await Equip(hero);
        await Embed(hero);
        await Foil(hero);
        await Gamble(hero);
        await Donate(hero);
    }

    /// <summary>Spends tokens, coins and shards on the dearest thing that they buy.</summary>
    private static async Task Barter(Beginner hero)
    {
        foreach (int shop in new[] { Exchanges.Exchange, Exchanges.Duel })
        {
            foreach (var ware in Exchanges.List(hero.Now, shop).Reverse())
            {
                if (hero.Now.Has(ItemShop.PriceOf((string)ware!["normalCost"]!, 1)))
                    await hero.Try("ItemService.buyItem", ("shopIndex", shop), ("exchangeId", ware["exchangeId"]!), ("itemCount", 1));
            }
        }
    }

    private static async Task Learn(Beginner hero)
    {
        if (!hero.Now.HasUnlocked(Feature.Classes))
            return;
        var book = hero.Now.World.Book<TalentBook>();
        foreach (var (kind, action) in new[] { (TalentKind.Combat, "upgradeCombatTalent"), (TalentKind.Shared, "upgradeSharedTalent") })
        {
            int playerClass = kind == TalentKind.Shared ? 0 : PlayerClasses.Of(hero.Now);
            foreach (var talent in book.Of(playerClass, kind).OrderBy(talent => hero.Now.Section<Schooling>().LevelOf(talent, hero.Now.Now)))
                await hero.Try("UserClassService." + action, ("classId", playerClass), ("talentId", talent.Id));
        }
    }

    /// <summary>Wears the best of each kind, and puts the material into the pieces worn.</summary>
    private static async Task Equip(Beginner hero)
    {
        if (!hero.Now.HasUnlocked(Feature.Equipment))
            return;
        await hero.Do("EquipmentService.getEquips");
        var now = hero.Now;
        var best = now.Section<Armoury>().Pieces
            .Where(piece => piece.DataIn(now.World).Class == PlayerClasses.Of(now))
            .GroupBy(piece => piece.DataIn(now.World).Part)
            .Select(same => same.MaxBy(piece => (piece.DataIn(now.World).Stars, piece.Level))!)
            .ToList();
        await hero.Do("EquipmentService.upPartyEquip", ("gid", string.Join(',', best.Select(piece => piece.Gid))));
        foreach (var piece in best)
        {
            var (data, backpack) = (piece.DataIn(now.World), hero.Now.Section<Backpack>());
            int common = Math.Min(backpack[Outfit.CommonMaterial], data.CommonMaterialFor(piece.Level) - piece.CommonProgress);
            int rare = Math.Min(backpack[Outfit.RareMaterial], data.RareMaterialFor(piece.Level) - piece.RareProgress);
            if (common + rare > 0)
                await hero.Try("EquipmentService.upgradeEquip", ("gid", piece.Gid), ("deltaCommonProgress", common), ("deltaRareProgress", rare));
        }
    }

    /// <summary>Half of the stones become better ones as soon as those are needed.</summary>
    private static async Task Embed(Beginner hero)
    {
        if (hero.Now.Has(Goods.Gold(2 * SavedGold)))
            await hero.Try("ItemService.buyItem", ("shopIndex", GuildShop), ("itemId", BreezeStone), ("itemCount", 10));
        if (hero.Now.Section<Backpack>()[BreezeStone] / 8 is > 0 and int gales
            && Parties.Current(hero.Now).Cards.Any(card => card.SpeedLevel >= GaleSpeed))
            await hero.Do("ItemService.fuseStone", ("id", GaleStone), ("count", gales));
        foreach (int stone in new[] { GaleStone, BreezeStone })
        {
            foreach (var card in Parties.Current(hero.Now).Cards.OrderBy(card => card.SpeedLevel))
            {
                if (hero.Now.Section<Backpack>()[stone] > 0 && hero.Now.Has(Goods.Gold(SavedGold)))
                    await hero.Try("CardService.speedUpCard", ("tarCardGid", card.Gid));
            }
        }
    }

    private static async Task Foil(Beginner hero)
    {
        if (!hero.Now.HasUnlocked(Feature.Foil))
            return;

        // The cheapest first, or gold would be spread over many that never shine.
        foreach (var card in Parties.Current(hero.Now).Cards.Where(card => !card.IsFoil)
            .OrderBy(card => Foiling.CommonLimit(card.Data.Star, card.Data.EvolveLevel) - card.CommonPoints))
        {
            var (data, backpack) = (card.Data, hero.Now.Section<Backpack>());
            var items = Foiling.MaterialsOf(data.Clan);
            await BuyDust(hero, items.Common, Foiling.CommonLimit(data.Star, data.EvolveLevel) - card.CommonPoints);
            await BuyDust(hero, items.Rare, Foiling.RareLimit(data.Star, data.EvolveLevel) - card.RarePoints);
            backpack = hero.Now.Section<Backpack>();
            int common = Math.Min(backpack[items.Common], Foiling.CommonLimit(data.Star, data.EvolveLevel) - card.CommonPoints);
            int rare = Math.Min(backpack[items.Rare], Foiling.RareLimit(data.Star, data.EvolveLevel) - card.RarePoints);
            if (common + rare > 0)
                await hero.Do("FoilService.foil", ("target", card.Gid), ("commonCount", common), ("rareCount", rare), ("doubleItemCount", 0));
        }
    }

    /// <summary>Buys what is missing, as far as there is gold to spare.</summary>
    private static async Task BuyDust(Beginner hero, int item, int wanted)
    {
        int price = ItemShop.PriceOf(hero.Now.World.Item(item)!.Price, 1).Count;
        int missing = wanted - hero.Now.Section<Backpack>()[item], affordable = (hero.Now.Section<Purse>()[PlayerValue.Gold] - SavedGold) / price;
        if (Math.Min(missing, affordable) is > 0 and int count)
            await hero.Do("ItemService.buyItem", ("shopIndex", 0), ("itemId", item), ("itemCount", count));
    }

    /// <summary>Bets chips while the machine is open. What it pays out buys gems, and the rest keys.</summary>
    private static async Task Gamble(Beginner hero)
    {
        if (!hero.Now.HasUnlocked(Feature.MiniGames) || !hero.Now.Has(Goods.Gold(SavedGold)))
            return;
        await hero.Try("SlotMachineService.buyitem", ("type", "chips"), ("itemId", SlotActions.Chip), ("cost", ChipsADay));
        for (int spin = 0; spin < Spins; spin++)
            await hero.Try("SlotMachineService.getLottery", ("cost", ChipsADay / Spins / 2));
        var machine = await hero.Do("SlotMachineService.getArticle");
        if ((int)machine["maxExchangeToGemCount"]! - (int)machine["exchangeToGem"]! is > 0 and int gems)
            await hero.TryTrade("SlotMachineService.buyitem", ("type", "gems"), ("itemId", SlotActions.Gem), ("cost", gems));
        await hero.Try("ItemService.buyItem", ("shopIndex", Exchanges.SlotMachine), ("exchangeId", KeyForChips), ("itemCount", 1));
    }

    /// <summary>Gives the guild's base what is left.</summary>
    private static async Task Donate(Beginner hero)
    {
        if (Guilds.Of(hero.Now) is not { } guild)
            return;
        foreach (var building in GuildBase.Of(hero.Now.Turn, guild).Buildings)
        {
            foreach (var upgrade in building.Kind.Upgrades)
            {
                int spare = hero.Now.Section<Purse>()[PlayerValue.Gold] - SavedGold;
                var project = new Project(hero.Now.Turn, guild, building, upgrade);
                if (spare <= 0 || !project.IsOpen || project.Missing[0].Count == 0)
                    continue;
                (string, object) place = ("buildId", building.Index), kind = ("donateId", (int)upgrade);
                var page = (await hero.Do("DonateService.getOneUpgrade", place, kind))["donate"]!;
                int gold = Math.Min(spare, Math.Min(project.Missing[0].Count, (int)page["donateLimit"]! - (int)page["donatedToday"]!));
                if (gold > 0)
                    await hero.Do("DonateService.doDonate", place, kind, ("gold", gold));
            }
        }
    }
}
