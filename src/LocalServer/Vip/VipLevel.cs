using System.Globalization;
using LocalServer.Vip.Ladder;
using LocalServer.World;

namespace LocalServer.Vip;

/// <summary>One rung of the VIP ladder and what it gives. Shares are parts of 10,000.</summary>
/// <param name="Experience">VIP experience at which it begins.</param>
/// <param name="Lesson">Extra experience of each card that is fed to another.</param>
/// <param name="Swaps">Daily tasks that may be swapped on top of everybody's.</param>
public sealed record VipLevel(
    int Level, int Experience, int Lesson, int Stamina, int Mana, int StaminaPace, int ManaPace, int Cards,
    int MonthlyCard, int GuildBonus, int BossDouble, int Donation, int Retries, int Quests, int Swaps)
{
    private const string Yes = "IMG_card_mark_chosen";

    /// <summary>The privileges that hold for a player now; null while no VIP time runs.</summary>
    public static VipLevel? Of(Player player) =>
        player.Section<VipStanding>().EndsAt > player.Now ? player.World.VipLevels.ElementAtOrDefault(VipStanding.LevelOf(player) - 1) : null;

    /// <summary>The same, or a refusal.</summary>
    public static VipLevel Require(Player player) => Of(player) ?? throw new Refusal(Summons.SummonError.NotVip);

    /// <summary>What it adds to the experience of a step of a quest.</summary>
    public int BonusOn(int experience, Random luck) => luck.ShareOf(experience, Quests, 10_000);

    /// <summary>The same for a step that the player has just made. Its reply tells of it, and the caller gives it.</summary>
    public static Goods BonusOn(Player player, int experience, JsonObject reply)
    {
        int bonus = Of(player)?.BonusOn(experience, player.Random) ?? 0;
        (reply["bonusExp"], reply["vipBonusExp"]) = (bonus, bonus > 0);
        return Goods.Of(PlayerValue.Experience, bonus);
    }

    internal static VipLevel[] Read() => [.. DataRow.Read(DataFiles.PathOf("Vip", "levels.table")).Select(row => new VipLevel(
        row.Number("level"), row.Number("experience"), row.Number("lesson"), row.Number("stamina"), row.Number("mana"),
        row.Number("staminaPace"), row.Number("manaPace"), row.Number("cards"), row.Number("monthlyCard"),
        row.Number("guildBonus"), row.Number("bossDouble"), row.Number("donation"), row.Number("retries"), row.Number("quests"),
        row.Number("swaps")))];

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
        tables["VIPMoreDeck"] = Column(level => level.Cards);
        tables["VIPMonthlyGift"] = Column(level => level.MonthlyCard);
        tables["VIPGuildBonus"] = Column(level => level.GuildBonus);
        tables["VIPDoubleGuildBossReward"] = Column(level => level.BossDouble);
        tables["VIPGVGDonation"] = Column(level => level.Donation);
        tables["VIPGVGClassCoin"] = Column(level => level.GuildBonus);
        tables["VIPBenefitsConfig"] = new JsonArray(
            Row("title", level => $"VIP {level.Level}"),
            Row("enhance", level => $"+{level.Lesson}"),
            Row("quests", level => Share(level.Quests)),
            Row("stamina", level => Share(level.Stamina)),
            Row("mana", level => Share(level.Mana)),
            Row("recovery", level => Share(level.StaminaPace)),
            Row("cards", level => level.Cards == 0 ? "" : $"+{level.Cards}"),
            Row("retries", level => level.Retries.ToString(CultureInfo.InvariantCulture)),
            Row("swaps", level => $"+{level.Swaps}"),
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
