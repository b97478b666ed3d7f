using System.Globalization;
using System.Text.Json.Nodes;
using LocalServer.World;

namespace LocalServer.Vip;

/// <summary>One rung of the VIP ladder and what it gives. Shares are parts of 10,000.</summary>
/// <param name="Experience">VIP experience at which it begins.</param>
/// <param name="Lesson">Extra experience of each card that is fed to another.</param>
public sealed record VipLevel(
    int Level, int Experience, int Lesson, int Stamina, int Mana, int StaminaPace, int ManaPace, int Decks,
    int MonthlyCard, int GuildBonus, int BossDouble, int Donation)
{
    private const string Yes = "√";

    /// <summary>The level whose benefits the player has now, by what their record tells the client; null without any.</summary>
    public static VipLevel? Of(Player player)
    {
        var info = player.Info();
        int level = NumberOf(info["VIPLeftSecs"]) > 0 ? (int)NumberOf(info["VIPLV"]) : 0;
        return player.World.VipLevels.ElementAtOrDefault(level - 1);

        static long NumberOf(JsonNode? node) => node == null ? 0 : System.Text.Json.JsonSerializer.Deserialize<long>(node);
    }

    internal static VipLevel[] Read() => [.. DataRow.Read(DataFiles.PathOf("Vip", "levels.table")).Select(row => new VipLevel(
        row.Number("level"), row.Number("experience"), row.Number("lesson"), row.Number("stamina"), row.Number("mana"),
        row.Number("staminaPace"), row.Number("manaPace"), row.Number("decks"), row.Number("monthlyCard"),
        row.Number("guildBonus"), row.Number("bossDouble"), row.Number("donation")))];

    [AddsTables]
    public static void AddTables(World.World world, JsonObject tables)
    {
        var levels = world.VipLevels;
        tables["VIPCardEnhanceBonus"] = Column(level => level.Lesson);
        tables["VIPAPIncreasement"] = Column(level => level.Stamina);
        tables["VIPBPIncreasement"] = Column(level => level.Mana);
        tables["VIPImproveRecovery"] = Column(level => level.StaminaPace);
        tables["VIPBPImproveRecovery"] = Column(level => level.ManaPace);
        tables["VIPRaiseTotal"] = Column(level => level.Stamina > 0 ? 1 : 0);
        tables["VIPMoreDeck"] = Column(level => level.Decks);
        tables["VIPMonthlyGift"] = Column(level => level.MonthlyCard);
        tables["VIPGuildBonus"] = Column(level => level.GuildBonus);
        tables["VIPDoubleGuildBossReward"] = Column(level => level.BossDouble);
        tables["VIPGVGDonation"] = Column(level => level.Donation);
        tables["VIPGVGClassCoin"] = Column(level => level.GuildBonus);
        tables["VIPBenefitsConfig"] = new JsonArray(
            Row("title", level => level.Level.ToString(CultureInfo.InvariantCulture)),
            Row("enhance", level => $"+{level.Lesson}"),
            Row("stamina", level => Share(level.Stamina)),
            Row("mana", level => Share(level.Mana)),
            Row("recovery", level => Share(level.StaminaPace)),
            Row("decks", level => level.Decks == 0 ? "" : $"+{level.Decks}"),
            Row("monthly", level => Mark(level.MonthlyCard)),
            Row("guild", level => Mark(level.GuildBonus)),
            Row("boss", level => Mark(level.BossDouble)),
            Row("donation", level => Share(level.Donation)));

        JsonArray Column(Func<VipLevel, int> value) => new([.. levels.Select(level => (JsonNode)value(level))]);

        JsonArray Row(string benefit, Func<VipLevel, string> cell) =>
            new([$"KEY_vip.benefit.{benefit}", .. levels.Select(level => (JsonNode)cell(level))]);
    }

    private static string Mark(int has) => has == 1 ? Yes : "";

    private static string Share(int parts) => parts == 0 ? "" : $"+{parts / 100}%";
}
