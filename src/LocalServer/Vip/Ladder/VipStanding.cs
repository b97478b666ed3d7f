using LocalServer.Decks;
using LocalServer.Pvp.Leaderboards;
using LocalServer.Social.Post;

namespace LocalServer.Vip.Ladder;

/// <summary>A player's place on the VIP ladder. The level stays for good; its privileges hold while VIP time runs.</summary>
public sealed class VipStanding
{
    private const string End = "vip.end";
    private const int GemsPerExperience = 2;

    public int Experience { get; set; }

    /// <summary>The first second without VIP time.</summary>
    public long EndsAt { get; set; }

    /// <summary>What VIP adds to the room for cards at present.</summary>
    public int CardRoom { get; set; }

    /// <summary>0 without any experience.</summary>
    public static int LevelOf(Player player) => LevelAt(player.World, player.Section<VipStanding>().Experience);

    /// <summary>Each new level brings a day of VIP time, so that it can be felt at once.</summary>
    public static void Add(Player player, int experience, int days)
    {
        var standing = player.Section<VipStanding>();
        int before = LevelOf(player);
        standing.Experience = Purse.Sum(standing.Experience, experience);
        int level = LevelOf(player);
        if (level > before)
            player.Did(Deed.VipLevelReached, level);

        days += level - before;
        if (days > 0)
        {
            standing.EndsAt = Math.Max(standing.EndsAt, player.Now) + (long)days * Calendar.Day;
            player.Turn.Agenda.Plan(standing.EndsAt, End, player.Uid);
        }

        ApplyPrivileges(player);
    }

    [Hears(Deed.Paid)]
    public static void CountPurchase(Player player, Done done) => Add(player, done.Count / GemsPerExperience, days: 0);

    /// <summary>The shares follow the limits, which grow with the level; and the agenda stays behind when a player moves away.</summary>
    [Hears(Deed.LevelReached, Deed.SignedIn)]
    public static void Renew(Player player, Done done) => ApplyPrivileges(player);

    [OnAgenda(End)]
    public static void Expire(Turn turn, AgendaEntry entry) => ApplyPrivileges(turn.Other(entry.Id));

    [AddsTo(SharedRecord.PlayerInfo)]
    public static void AddTo(Player player, JsonObject info)
    {
        var standing = player.Section<VipStanding>();
        int level = LevelOf(player);
        info["VIPLV"] = level;
        info["VIPLeftSecs"] = Math.Max(0, standing.EndsAt - player.Now);
        if (level == 0)
            return;

        // Clients take a player without a next level for one who never was a VIP, so the top shows as the last step completed.
        var ladder = player.World.VipLevels;
        int next = Math.Min(level, ladder.Count - 1);
        info["VIPEXP_RAW"] = Math.Min(standing.Experience, ladder[next].Experience);
        info["VIPEXPOfCurrentLV"] = ladder[next - 1].Experience;
        info["VIPEXPOfLV"] = ladder[next].Experience;
    }

    [Leaderboard(0, "vip", "leaderboard_vip")]
    public static Leaderboard Rank(Turn turn) => new(Ranking.Of(turn, face => face.VipLevel));

    [AddsToInhabitant]
    public static void Settle(Player player, Inhabitant inhabitant)
    {
        if (inhabitant.VipLevel > 0)
            player.Section<VipStanding>().Experience = player.World.VipLevels[inhabitant.VipLevel - 1].Experience + 1;
    }

    [Moment("vip.member")]
    public static void Join(Journey journey) => journey.Do(player => Add(player, experience: 2100, days: 20));

    /// <summary>Brings the limits and paces that are stored elsewhere in line with the privileges that hold now.</summary>
    public static void ApplyPrivileges(Player player)
    {
        var standing = player.Section<VipStanding>();
        if (standing.EndsAt == 0)
            return;

        var level = VipLevel.Of(player);
        var vigour = player.Section<Vigour>();
        bool hasJustEnded = level == null && vigour.Mana.Extra > 0;
        vigour.Stamina.Boost(player.Now, Vigour.SecondsPerStamina, level?.Stamina ?? 0, level?.StaminaPace ?? 0);
        vigour.Mana.Boost(player.Now, Vigour.SecondsPerMana, level?.Mana ?? 0, level?.ManaPace ?? 0);
        player.Section<CardCollection>().Limit += (level?.Cards ?? 0) - standing.CardRoom;
        standing.CardRoom = level?.Cards ?? 0;

        // The mana limit is also what a party may cost.
        if (hasJustEnded && Parties.Current(player).Cost > Parties.ManaLimit(player))
        {
            Parties.Arrange(player);
            Mail.Notify(player, "vip_party");
        }
    }

    private static int LevelAt(World.World world, int experience) =>
        experience > 0 ? world.VipLevels.Count(level => level.Experience <= experience) : 0;
}
