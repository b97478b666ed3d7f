using LocalServer.Cards;
using LocalServer.Decks;

namespace LocalServer.People;

/// <summary>The people who live in every realm. Each is a <see cref="Player"/>, whom <see cref="Turn.Other"/> finds by uid.</summary>
public static class Inhabitants
{
    private const int QuickestAnswer = 8, SlowestAnswer = 55;
    private const int GoldPerLevel = 20_000, GemsPerLevel = 50;

    private static readonly (AddsToInhabitantAttribute Mark, Action<Player, Inhabitant> Run)[] Shares =
        [.. Marked.Methods<AddsToInhabitantAttribute, Action<Player, Inhabitant>>()];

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
            share.Run(player, inhabitant);
        return true;
    }

    /// <summary>
    /// Makes them this strong, or a little stronger, with the level, the cards, the class and the gear that go with it. The same card leads
    /// their party. Nobody shrinks.
    /// </summary>
    internal static void Grow(Player player, int strength)
    {
        int before = player.Section<Progress>().Level, level = Math.Clamp((int)Roster.LevelOf(strength), before, PlayerLevel.Highest);
        var leader = player.Section<CardCollection>().Leader;
        var luck = player.Server.Luck("inhabitant.grow", player.Uid, strength);
        var grown = Roster.Of(player.Turn).Find(player.Uid)!.Grown(level, strength, leader, luck);
        if (grown.Party.Strength <= Parties.Current(player).Strength)
            return;
        player.Give(Goods.Of(PlayerValue.Level, level - before));
        GiveParty(player, grown.Party);
        foreach (var share in Shares.Where(share => share.Mark.Grows))
            share.Run(player, grown);
    }

    /// <summary>What somebody of the roster can field at present, in a mode that may limit the cost.</summary>
    internal static int StrengthOf(Turn turn, Inhabitant inhabitant, int? mostCost)
    {
        if (turn.Find<Face>(inhabitant.Uid) is not { } face || face.Strength == inhabitant.Face.Strength)
            return mostCost == null ? inhabitant.Strength : inhabitant.StrengthWithin(mostCost.Value, inhabitant.Strength, () => inhabitant.Party);
        return mostCost == null
            ? face.Strength
            : inhabitant.StrengthWithin(mostCost.Value, face.Strength, () => Parties.Current(turn.Other(inhabitant.Uid)));
    }

    private static void GiveParty(Player player, Party party)
    {
        var collection = player.Section<CardCollection>();
        collection.Cards = [.. party.Cards.Select(card => card.Copy())];
        collection.NextGid = party.Gids.Max() + 1;
        player.Give(Goods.Of(PlayerValue.MaxMana, Math.Max(0, party.Cost - Parties.ManaLimit(player))));
        Parties.SetCurrent(player, party);
    }

    private static void GiveCards(Player player, Inhabitant inhabitant)
    {
        var party = inhabitant.Party;
        GiveParty(player, party);
        var commonFirst = player.World.Cards.Where(card => card.EvolveLevel == 1).OrderBy(card => card.Star);
        var known = party.Cards.Select(card => card.Data).Concat(commonFirst).Select(card => card.BaseId).Distinct();
        player.Section<Handbook>().Cards = [.. known.Take(inhabitant.CardsKnown)];
    }
}
