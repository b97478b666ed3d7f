using System.Text.Json.Serialization;
using LocalServer.Cards;
using LocalServer.Decks;
using LocalServer.Guild;

namespace LocalServer.People;

/// <summary>What lists show of a player or an inhabitant. Reading it opens none of their sections.</summary>
/// <param name="GuildId">0 without a guild.</param>
/// <param name="CardsKnown">Different cards in their handbook.</param>
public sealed record Face(int Uid, string Name, int Level, int Clan, int Flag, int GuildId, int CardsKnown)
{
    /// <summary>The card that stands for them, by its form's id.</summary>
    public int Leader { get; init; }

    public bool IsLeaderFoil { get; init; }

    /// <summary>Of the current party; so are the deck's score and rank.</summary>
    public int Strength { get; init; }

    public int DeckScore { get; init; }

    public string DeckRank { get; init; } = "";

    /// <summary>They don't want their name in the leaderboards.</summary>
    public bool HidesName { get; init; }

    public int VipLevel { get; init; }

    [JsonIgnore]
    public bool IsInhabitant => !Player.IsReal(Uid);

    /// <summary>As the player is right now, with what this turn has changed.</summary>
    public static Face Of(Player player)
    {
        var profile = player.Section<Profile>();
        var face = new Face(
            player.Uid, profile.Name, player.Section<Progress>().Level, profile.Clan, profile.Flag,
            player.Section<Membership>().GuildId, player.Section<Handbook>().Cards.Count);
        var avatar = player.Section<CardCollection>().Avatar;
        return face.With(Parties.Current(player)) with
        {
            Leader = avatar?.Id ?? 0,
            IsLeaderFoil = avatar?.IsFoil == true,
            HidesName = profile.HidesName,
            VipLevel = Vip.Ladder.VipStanding.LevelOf(player),
        };
    }

    /// <summary>An inhabitant with the same picture as this neighbour, whatever its form. Lists of a few had better show somebody else.</summary>
    public bool IsDoubleOf(Face other) => IsInhabitant && Figure(this) == Figure(other);

    public bool HasUnlocked(Feature feature) => Level >= Unlocks.LevelOf(feature);

    internal Face With(Party party) => this with
    {
        Leader = party.Leader?.Id ?? 0,
        IsLeaderFoil = party.Leader?.IsFoil == true,
        Strength = party.Strength,
        DeckScore = party.Score,
        DeckRank = party.Rank,
    };

    private static int Figure(Face face) => World.World.Load().FindCard(face.Leader)?.BaseId ?? face.Leader;
}
