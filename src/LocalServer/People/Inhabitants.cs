using LocalServer.Cards;
using LocalServer.Decks;

namespace LocalServer.People;

/// <summary>The people who live in every realm. Each is a <see cref="Player"/>, whom <see cref="Turn.Other"/> finds by uid.</summary>
public static class Inhabitants
{
    private const int QuickestAnswer = 8, SlowestAnswer = 55;
    private const int GoldPerLevel = 20_000, GemsPerLevel = 50;

    private static readonly Action<Player, Inhabitant>[] Shares =
        [.. Marked.Methods<AddsToInhabitantAttribute, Action<Player, Inhabitant>>().Select(share => share.Run)];

    /// <summary>One of them by luck; null when nobody fits.</summary>
    public static Player? Pick(Turn turn, Func<Face, bool>? filter = null)
    {
        var fitting = Faces.All(turn).Where(face => face.IsInhabitant && filter?.Invoke(face) != false).ToList();
        return fitting.Count == 0 ? null : turn.Other(fitting[turn.Random.Next(fitting.Count)].Uid);
    }

    /// <summary>The second at which an inhabitant answers what is asked now, for <see cref="Agenda.Plan(long, string, long)"/>.</summary>
    public static long Soon(Turn turn) => turn.Now + turn.Random.Next(QuickestAnswer, SlowestAnswer);

    [MakesInhabitant]
    public static bool Make(Player player)
    {
        int realm = player.Uid / Roster.UidsPerRealm;
        if (!player.Server.Realms.All.Any(known => known.Id == realm) || Roster.Of(player.Server, realm).Find(player.Uid) is not { } inhabitant)
            return false;

        var profile = player.Section<Profile>();
        (profile.Name, profile.Realm, profile.Clan, profile.Flag) = (inhabitant.Name, realm, (int)inhabitant.Clan, inhabitant.Flag);
        (profile.Joined, profile.LastSignIn) = (player.Now - (long)inhabitant.Level * Calendar.Day, player.Now);
        player.Give(
            Goods.Of(PlayerValue.Level, inhabitant.Level - 1),
            Goods.Gold(inhabitant.Level * GoldPerLevel),
            Goods.Gems(inhabitant.Level * GemsPerLevel));
        GiveCards(player, inhabitant);
        foreach (var share in Shares)
            share(player, inhabitant);
        return true;
    }

    private static void GiveCards(Player player, Inhabitant inhabitant)
    {
        var party = inhabitant.Party;
        var collection = player.Section<CardCollection>();
        collection.Cards = [.. party.Cards.Select(card => card.Copy())];
        collection.NextGid = party.Gids.Max() + 1;
        player.Give(Goods.Of(PlayerValue.MaxMana, Math.Max(0, party.Cost - Parties.ManaLimit(player))));
        Parties.SetCurrent(player, party);

        var commonFirst = player.World.Cards.Where(card => card.EvolveLevel == 1).OrderBy(card => card.Star);
        var known = party.Cards.Select(card => card.Data).Concat(commonFirst).Select(card => card.BaseId).Distinct();
        player.Section<Handbook>().Cards = [.. known.Take(inhabitant.CardsKnown)];
    }
}
