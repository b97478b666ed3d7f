using LocalServer.Cards;
using LocalServer.Decks;
using LocalServer.Guild;
using LocalServer.Pace;
using LocalServer.Quests;
using LocalServer.Shop.Subscriptions;
using LocalServer.Towers.Climb;

namespace LocalServer.Tests.Pace;

/// <summary>A hero who has some of every item, and finds out what it is good for.</summary>
internal static class Luxuries
{
    /// <summary>Each event comes round within this many days.</summary>
    private const int Days = 6;

    private const int SomeOfEach = 40, VipWheel = 31;

    public static async Task UseUp(Beginner hero)
    {
        hero.Receive(player =>
        {
            player.Give(Goods.Of(PlayerValue.Level, Unlocks.LevelOf(Feature.Nightmare)), Goods.Gems(10_000), Goods.Gold(5_000_000));
            player.Section<TowerClimb>().Stars = TowerFloor.All.Where(floor => floor.Kind == FloorKind.Door).ToDictionary(floor => floor.Id, _ => 1);
            player.Give([.. player.World.Items.Select(item => Goods.Item(item.Id, SomeOfEach))]);
        });
        await hero.EmptyVault();
        for (int day = 0; day < Days; day++)
        {
            await hero.Return(hero.Time.AddDays(1));
            foreach (var mode in Mode.All)
                await mode.Play(hero);
            await hero.Travel(hero.Time.AddMinutes(5), drinksTea: true, QuestMap.NightmareSet);
            foreach (var item in hero.Now.World.Items)
                await hero.Try("ItemService.useItem", ("itemId", item.Id), ("itemCount", 1));
            await hero.Try("SnowFightService.clear");
        }

        await Errands.Run(hero);
        await hero.Do("UserService.changeName", ("name", "Lady Fortune"));
        await hero.Do("UserService.reAllocatePoints");
        await hero.Do("GachaService.doVipSummon", ("gachaId", VipWheel));
        await hero.Do("PackService.viewSubChest", ("gid", hero.Now.Section<SubscriptionChest>().Id));
        await Perfect(hero);
        await FoundGuild(hero);
    }

    /// <summary>Speeds up and recasts a card that has come as far as cards do.</summary>
    private static async Task Perfect(Beginner hero)
    {
        int gid = Parties.Current(hero.Now).Cards.First().Gid;
        foreach (var clan in Enum.GetValues<Clan>())
        {
            hero.Receive(player =>
            {
                var card = player.Section<CardCollection>()[gid];
                card.Id = player.World.Cards.First(data => data.EvolveLevel == 4 && data.Clan == (int)clan).Id;
                (card.IsFoil, card.CommonPoints, card.RarePoints, card.SpeedLevel) = (false, 0, 0, 7);
            });

            // Refused where the party's other cards have used all of it.
            await hero.Try("FoilService.foil", ("target", gid), ("commonCount", 1), ("rareCount", 1), ("doubleItemCount", 0));
            hero.Receive(player =>
            {
                var card = player.Section<CardCollection>()[gid];
                (card.IsFoil, card.FoilBonus, card.CommonPoints, card.RarePoints) = (true, 1, 0, 0);
            });
            await hero.Do("FoilService.foil", ("target", gid), ("commonCount", 0), ("rareCount", 3), ("doubleItemCount", 1));
        }

        await hero.Do("CardService.speedUpCard", ("tarCardGid", gid));
    }

    private static async Task FoundGuild(Beginner hero)
    {
        hero.Receive(player =>
        {
            Guilds.Leave(player);
            Guilds.Found(player, "The Idle Rich");
        });
        await hero.Do("GuildService.editCrest", ("crestStyleId", 7), ("crestBaseColor", 3), ("crestPrimaryColor", 10), ("crestEmblem", 4));
    }
}
