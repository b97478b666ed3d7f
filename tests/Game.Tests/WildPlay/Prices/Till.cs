using System.Collections.Specialized;
using System.Globalization;
using System.Text;
using System.Web;
using LocalServer.Inventory;
using LocalServer.Players;
using LocalServer.Towers.Climb;
using Tour;

namespace Game.Tests.WildPlay.Prices;

/// <summary>Stands between client and server, and notes what each request takes from the player and brings them.</summary>
internal sealed class Till(Visit visit, IWebTransport server, Action<Till.Change> noted) : IWebTransport
{
    // These are no goods.
    public const string NightmareStamina = "nightmare stamina", NightmareMana = "nightmare mana", Endurance = "endurance";

    private static readonly PlayerValue[] Currencies =
    [
        PlayerValue.Stamina, PlayerValue.Mana, PlayerValue.Gold, PlayerValue.FriendPoints, PlayerValue.Feats, PlayerValue.Wood, PlayerValue.Stone,
    ];

    /// <summary>What requests of one frame change would else be counted for each other.</summary>
    private readonly SemaphoreSlim turn = new(1);

    public async Task<WebAnswer> Send(WebCall call, Action<long, long?> received, CancellationToken stop)
    {
        if (call.Body == null)
            return await server.Send(call, received, stop).ConfigureAwait(false);
        await turn.WaitAsync(stop).ConfigureAwait(false);
        try
        {
            var before = Count();
            var answer = await server.Send(call, received, stop).ConfigureAwait(false);
            var form = HttpUtility.ParseQueryString(Encoding.UTF8.GetString(call.Body));
            var after = Count();
            // What is touched on a floor of the tower has its price beside it. The steps that led there take a point each.
            if (form["action"] == "TowerService.interact")
                before[Endurance] -= int.Parse(form["count"]!, CultureInfo.InvariantCulture);
            Compare(form["action"]!, before, after);
            return answer;
        }
        finally
        {
            turn.Release();
        }
    }

    private void Compare(string action, Dictionary<string, int> before, Dictionary<string, int> after)
    {
        string gems = Goods.Gems(0).Kind, realmGems = Goods.Of(PlayerValue.RealmGems, 0).Kind;
        var changes = before.Keys.Union(after.Keys)
            .ToDictionary(kind => kind, kind => after.GetValueOrDefault(kind) - before.GetValueOrDefault(kind));
        // Both pay for a price together.
        if (changes[realmGems] < 0)
            (changes[gems], changes[realmGems]) = (changes[gems] + changes[realmGems], 0);
        foreach ((string kind, int count) in changes.Where(change => change.Value != 0))
            noted(new Change(action, kind, count, after.GetValueOrDefault(kind)));
    }

    /// <summary>The purse, and what lies in the backpack and in the vault. Cards are shown one by one, with their pictures.</summary>
    private Dictionary<string, int> Count() => visit.Server.Do(turn =>
    {
        var player = turn.Other(visit.Uid);
        var purse = player.Section<Purse>();
        var all = Currencies.ToDictionary(value => Goods.Of(value, 0).Kind, value => purse.Count(player, (int)value));
        foreach (var value in new[] { PlayerValue.Gems, PlayerValue.RealmGems })
            all[Goods.Of(value, 0).Kind] = purse[value];
        var vigour = player.Section<Vigour>();
        all[NightmareStamina] = vigour.NightmareStamina.At(player.Now, Vigour.SecondsPerStamina);
        all[NightmareMana] = vigour.NightmareMana.At(player.Now, Vigour.SecondsPerMana);
        all[Endurance] = player.Section<TowerClimb>().EnduranceAt(player.Now);
        foreach (var goods in player.Section<Backpack>().All.Concat(player.Section<CardVault>().Stacks).Where(goods => goods.Type != GoodsType.Card))
            all[goods.Kind] = all.GetValueOrDefault(goods.Kind) + goods.Count;
        return all;
    });

    /// <param name="Kind">"type_id", or a name of its own.</param>
    /// <param name="Count">Below 0 for what was paid.</param>
    /// <param name="Total">What the player has now.</param>
    public sealed record Change(string Action, string Kind, int Count, int Total);
}
