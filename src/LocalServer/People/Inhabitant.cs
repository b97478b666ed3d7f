using System.Collections.Concurrent;
using LocalServer.Cards;
using LocalServer.Decks;
using LocalServer.GuildWar.Classes;

namespace LocalServer.People;

/// <summary>What the seed says of one inhabitant. The <see cref="Player"/> of the same uid is made from it on demand.</summary>
public sealed class Inhabitant
{
    private readonly Lazy<Party> party;
    private readonly Lazy<Face> face;
    private readonly ConcurrentDictionary<(int Cost, int Strength), int> strengths = [];

    internal Inhabitant(Func<Inhabitant, Party> recruit)
    {
        party = new Lazy<Party>(() => recruit(this));
        face = new Lazy<Face>(MakeFace);
    }

    public required int Uid { get; init; }

    public required string Name { get; init; }

    public required Clan Clan { get; init; }

    public required int Level { get; init; }

    public required int Flag { get; init; }

    /// <summary>1 to 4, or 0 below the level at which classes open.</summary>
    public required int Class { get; init; }

    /// <summary>The place on the ladder of strength, from 0 for the weakest to 1 for the strongest.</summary>
    public required double Standing { get; init; }

    /// <summary>The strength that their party is made for; it has this much or a little more.</summary>
    public required int Strength { get; init; }

    /// <summary>The guild in which they began, or 0. Their <see cref="Face"/> says where they are now.</summary>
    public required int GuildId { get; init; }

    /// <summary>Different cards in their handbook.</summary>
    public required int CardsKnown { get; init; }

    /// <summary>Every third one has been a VIP, the strong ones up to level 7.</summary>
    public int VipLevel => Uid % 3 == 0 ? 1 + (int)(Standing * 6.5) : 0;

    /// <summary>Shared by all who ask, so its cards must not be changed.</summary>
    internal Party Party => party.Value;

    internal Face Face => face.Value;

    /// <summary>Of the best party that they can make for this cost.</summary>
    /// <param name="strength">Of the party that they have, which is only looked at the first time.</param>
    internal int StrengthWithin(int cost, int strength, Func<Party> party) => strengths.GetOrAdd((cost, strength), _ =>
        party() is var own && own.Cost > cost ? PartyMaker.Best(own.Cards, own.OpenSquads, cost).Strength : strength);

    /// <summary>The same person with what they have become since. Somebody who was too young for a class has one now.</summary>
    internal Inhabitant Grown(int level, int strength, OwnedCard? leader, Random luck) => new(grown => grown.Recruit(leader, luck))
    {
        Uid = Uid, Name = Name, Clan = Clan, Level = level, Flag = Flag, Standing = Standing, Strength = strength, GuildId = GuildId,
        CardsKnown = CardsKnown,
        Class = Class == 0 && level >= Unlocks.LevelOf(Feature.Classes) ? Uid % PlayerClasses.Count + 1 : Class,
    };

    /// <summary>New companions for the card that leads, which forgets nothing.</summary>
    private Party Recruit(OwnedCard? leader, Random luck)
    {
        var party = PartyMaker.Recruit(Strength, PlayerLevel.At(Level).Squads, luck, Clan, leader?.Data.BaseId ?? 0);
        if (leader != null && party.Leader is { } own && own.Attack < leader.Attack)
            (own.Id, own.Level) = (leader.Id, leader.Level);
        return party;
    }

    private Face MakeFace() => new Face(Uid, Name, Level, (int)Clan, Flag, GuildId, CardsKnown) { VipLevel = VipLevel }.With(Party);
}
