using LocalServer.Battle;
using LocalServer.Decks;

namespace LocalServer.Quests;

/// <summary>Battles against keepers, roamers and ambushes.</summary>
public static class BossActions
{
    private const int LeastExperience = 30, ExperiencePerLevel = 8, GoldPerLevel = 80, FriendPoints = 10;

    [Action("PVEService.getBossList")]
    public static void GetList(Request request, JsonObject reply) => reply["bossList"] = request.Player.Section<BossList>().Describe(request.Player);

    [BossBattle(BossList.Mode)]
    public static void Fight(Request request, Boss boss, JsonObject reply)
    {
        var player = request.Player;
        var quest = Quest.Named(boss.Place);
        var outcome = FightForMana(request, boss, reply, quest.IsNightmare);
        if (boss.Guard != null)
        {
            EndAmbush(request, boss, outcome, reply);
            return;
        }

        DotGame.Offer(player, boss, outcome, reply);
        if (quest.Map.Number > 0)
            DotGame.ExplainSkills(player, reply);
        if (!outcome.Won)
            return;
        bool wasFinished = player.Section<QuestLog>().HasFinished(quest.Map);
        reply["rewards"] = Spoils.Give(player, [.. Bounty(boss), .. Defeat(player, quest, boss)]);
        reply["cityCompleting"] = !wasFinished && player.Section<QuestLog>().HasFinished(quest.Map);
    }

    /// <summary>A battle of the party that the request names, which costs mana. What follows from the outcome is the mode's.</summary>
    internal static Outcome FightForMana(Request request, Boss boss, JsonObject reply, bool isNightmare = false)
    {
        var player = request.Player;
        var party = Parties.Chosen(request);
        if (isNightmare)
            player.Section<Vigour>().SpendInNightmare(player, PlayerValue.Mana, Boss.ManaFor(party));
        else
            player.Pay(Goods.Of(PlayerValue.Mana, Boss.ManaFor(party)));

        var outcome = boss.Fight(player, Side.Of(player, party));
        reply["battle"] = LastBattle.Keep(player, outcome);
        return outcome;
    }

    internal static Goods[] Bounty(Boss boss) =>
    [
        Goods.Of(PlayerValue.Experience, LeastExperience + ExperiencePerLevel * boss.Level),
        Goods.Gold(GoldPerLevel * boss.Level),
        Goods.Of(PlayerValue.FriendPoints, FriendPoints),
    ];

    /// <summary>Opens the way if the boss barred it, and says what it drops.</summary>
    private static IReadOnlyList<Goods> Defeat(Player player, Quest quest, Boss boss)
    {
        var log = player.Section<QuestLog>();
        if (log[quest].Keeper != boss.Id)
            return Loot.Roll(quest.RoamerLoot, player.Random, boss.Mutation);

        log.Begin(quest).Keeper = 0;
        log.Finish(player, quest);
        player.Turn.Delete<Boss>(boss.Id);
        return quest.Prize;
    }

    /// <summary>A battle of two parties has no screen for rewards, so a hint names them.</summary>
    private static void EndAmbush(Request request, Boss boss, Outcome outcome, JsonObject reply)
    {
        reply["winner"] = outcome.Record["winner"]!.DeepClone();
        reply["rivalName"] = boss.Guard!.Name;
        if (!outcome.Won)
            return;

        var bounty = Bounty(boss);
        request.Player.Give(bounty);
        request.Hint(
            "quest.ambush.won", Spoils.Sum(bounty, PlayerValue.Gold),
            Spoils.Sum(bounty, PlayerValue.Experience), Spoils.Sum(bounty, PlayerValue.FriendPoints));
    }
}
