using System.Globalization;
using LocalServer.Battle;
using LocalServer.Decks;
using LocalServer.World;

namespace LocalServer.Quests;

/// <summary>Somebody who speaks up the first time a step is taken. The line is the text "quest.talk.QUEST_STEP".</summary>
/// <param name="Kind">"card", "boss" or "npc".</param>
/// <param name="Fights">The speaker, a card, attacks with a party afterwards.</param>
internal sealed record QuestTalk(string Quest, int Step, string Kind, int Speaker, IReadOnlyList<Goods> Gift, bool Fights)
{
    /// <summary>A party is whole again in each battle, so it is weaker than the quest's bosses.</summary>
    private const double AmbushShare = 0.8;

    public static IReadOnlyList<QuestTalk> All { get; } =
    [
        .. DataRow.Read(DataFiles.PathOf("Quests", "talks.table")).Select(row => new QuestTalk(
            row["quest"], row.Number("step"), row["kind"], row.Number("speaker"),
            row["gift"] == "-" ? [] : Goods.List(row["gift"]), row.Number("fights") == 1)),
    ];

    public string TextKey => FormattableString.Invariant($"quest.talk.{Quest}_{Step}");

    /// <summary>Gives the gift, lays the ambush, and returns the line as the client shows it.</summary>
    public JsonObject Hold(Player player, Quest quest)
    {
        player.Give([.. Gift]);
        var talk = new JsonObject
        {
            ["stringId"] = TextKey,
            ["who"] = new JsonObject { ["type"] = Kind, ["imgID"] = Speaker, ["id"] = Speaker },
        };
        if (Gift.Count > 0)
            talk["reward"] = RewardRecord.Set(player.World, Gift);
        if (Fights)
            talk["battleId"] = player.Section<BossList>().Meet(player, Ambush(player, quest)).Id.ToString(CultureInfo.InvariantCulture);
        return talk;
    }

    private Boss Ambush(Player player, Quest quest)
    {
        var boss = quest.BossOf(Speaker);
        int squads = PlayerLevel.At(quest.Map.Level).Squads;
        var party = PartyMaker.Recruit((int)(quest.Strength * AmbushShare), squads, player.Random, boss.Clan, leader: Speaker);
        boss.Guard = new Side(party);
        (boss.FullHealth, boss.Health, boss.Attack) = (party.Health, party.Health, party.Attack);
        return boss;
    }
}
