using LocalServer.Events.DailyChests;
using LocalServer.Guild;
using LocalServer.GuildWar.Bases;
using LocalServer.World;

namespace LocalServer.Players.Daily;

/// <summary>Something to do within a day. Its texts are in "dailyQuests.en.table" and its translations.</summary>
/// <param name="Rarity">From 0 to 5; rare ones are dealt less often.</param>
/// <param name="Needs">What the player must have unlocked to be dealt it.</param>
/// <param name="Event">The line of the calendar that must run then; "-" for none.</param>
internal sealed record DailyQuest(int Id, Goal Goal, int Rarity, Feature? Needs, string Event, bool NeedsGuild, Goods[] Rewards)
{
    private const int Rarities = 6;

    /// <summary>The first one is everybody's first quest of every day.</summary>
    public static IReadOnlyList<DailyQuest> All { get; } =
        [.. DataRow.Read(DataFiles.PathOf("Players", "dailyQuests.table")).Select(row => new DailyQuest(
        row.Number("id"), Goal.Read(row, DeedSpan.Day), row.Number("rarity"), row["needs"] == "-" ? null : row.Choice<Feature>("needs"),
        row["calendar"], row["guild"] == "yes", Goods.List(row["rewards"])))];

    public static DailyQuest Standing => All[0];

    public static DailyQuest Of(int id) => All.First(quest => quest.Id == id);

    /// <summary>Any quest that is open to the player and asks for another deed than those in their hand.</summary>
    public static DailyQuest Draw(Player player, IReadOnlyCollection<DailyQuest> hand, Random luck)
    {
        DailyQuest[] lots = [.. All
            .Where(quest => quest.IsOpenTo(player) && hand.All(held => held.Goal.Deed != quest.Goal.Deed))
            .SelectMany(quest => Enumerable.Repeat(quest, Rarities - quest.Rarity))];
        return lots[luck.Next(lots.Length)];
    }

    private bool IsOpenTo(Player player) =>
        (Needs is not { } feature || player.HasUnlocked(feature)) && (!NeedsGuild || Guilds.Of(player) != null) && IsOn(player.Today)
        && (Goal.Deed != Deed.GuildDonated || Project.Open(player.Turn, Guilds.Require(player)).Any())
        && (Goal.Deed != Deed.DailyChestOpened || player.Section<ChestCalendar>().IsFreeToday(player));

    /// <summary>The day's beginning decides, so that its deal stays the same all day.</summary>
    private bool IsOn(long day) => Event == "-" || Calendar.At(Event, day * Calendar.Day).IsRunning;
}
