namespace LocalServer.Quests;

/// <summary>The roamers and ambushes that the player has met on quests. Keepers are in the <see cref="QuestLog"/>.</summary>
public sealed class BossList() : WaitingBosses(Mode)
{
    public const string Mode = "quest";

    /// <summary>What the dot game against a roamer earns: card shards.</summary>
    internal const int ScoreItem = 10064;

    [StartsWith(StartingState.Settled)]
    public static void MeetFirst(Player player) => player.Section<BossList>().Meet(player, Quest.Named("0_0_1").BossOf(kind: 7001));

    [AddsTo(SharedRecord.Home)]
    public static void AddTo(Player player, JsonObject home) => home["bossList"] = player.Section<BossList>().Describe(player);
}
