using System.Text.Json.Serialization;
using LocalServer.Guild;

namespace LocalServer.GuildWar.Buildings;

/// <summary>One guild's half of a war.</summary>
public sealed class WarCamp
{
    public int GuildId { get; set; }

    public string Name { get; set; } = "";

    public List<LeagueBuilding> Buildings { get; set; } = [];

    /// <summary>By uid. The feats of those who leave the guild stay with it.</summary>
    public Dictionary<int, Warrior> Warriors { get; set; } = [];

    /// <summary>What those who have left the realm did.</summary>
    public int FormerFeats { get; set; }

    /// <summary>The inhabitants who have yet to attack, in their order.</summary>
    public List<Sortie> Sorties { get; set; } = [];

    [JsonIgnore]
    public int Feats => FormerFeats + Warriors.Values.Sum(warrior => warrior.Feats);

    /// <summary>Its inhabitants are at their posts already, but leave the last seat of each building free.</summary>
    /// <param name="most">This many of them at most, chosen by luck.</param>
    public static WarCamp Of(Turn turn, GuildRecord guild, int firstBuildingId, int most)
    {
        var camp = new WarCamp
        {
            GuildId = guild.Id,
            Name = guild.Name,
            Buildings = [.. LeagueBuildingKind.All.Select((_, place) => new LeagueBuilding { Id = firstBuildingId + place, Place = place })],
        };
        foreach (var face in InhabitantsOf(turn, guild).OrderBy(_ => turn.Random.Next()).Take(most).OrderByDescending(face => face.Strength))
        {
            var post = camp.Buildings.Where(building => building.FreeSeats > 1).MinBy(building => building.Defenders.Count);
            post?.Defenders.Insert(0, new LeagueBuilding.Defender(face.Uid, face.Strength));
        }

        return camp;
    }

    public static IEnumerable<Face> InhabitantsOf(Turn turn, GuildRecord guild) =>
        guild.Members.Select(member => Faces.Find(turn, member.Uid)).OfType<Face>().Where(face => face.IsInhabitant);

    public Warrior WarriorOf(int uid) => Warriors.TryGetValue(uid, out var warrior) ? warrior : Warriors[uid] = new Warrior();

    public LeagueBuilding Building(int id) => Buildings.Find(building => building.Id == id) ?? throw new Refusal(ErrorCode.NotThere);

    public LeagueBuilding? PostOf(int uid) => Buildings.Find(building => building.Defenders.Exists(defender => defender.Uid == uid));

    public bool TookPart(int uid) => Warriors.GetValueOrDefault(uid)?.Feats > 0 || PostOf(uid) != null;

    /// <param name="At">Unix seconds.</param>
    public sealed record Sortie(int Uid, int Strength, long At);
}
