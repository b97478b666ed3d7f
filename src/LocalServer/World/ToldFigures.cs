using LocalServer.Battle;
using LocalServer.Inventory;
using LocalServer.Pvp.Arenas;
using LocalServer.Vip.Summons;

namespace LocalServer.World;

/// <summary>Fills in the prices and levels that texts tell where the client has no figure for them.</summary>
public sealed class ToldFigures : IWorldBook
{
    public void AddTexts(TextBook texts)
    {
        Fill("fte.first.fight", Boss.MostMana);
        Fill("event.mornings.text", LoginBonus.LevelOfFirstOffer);
        Fill("gvg.guildmainpagebattleground.title.battlecontent", Unlocks.LevelOf(Feature.Wars));

        var friendship = SummonOffer.All.First(offer => offer.Key == "friends");
        Fill("gacha.desc.1", ItemShop.PriceOf(friendship.Costs[0], 1).Count, friendship.Times);

        foreach (var arena in ArenaRules.All)
            Fill($"arena.{arena.Key}.desc", arena.FreeBattles, arena.Battles);
        foreach (var harvest in DataRow.Read(DataFiles.PathOf("MiniGames", "harvest.table")))
            Fill("mg.harvestMain.desc" + (harvest.Number("id") == 1 ? "" : harvest["id"]), harvest.Number("tickets"), harvest.Number("gems"));

        void Fill(string key, params object[] figures) => texts.Add(key, texts.Format(key, figures));
    }
}
