using System.Globalization;
using LocalServer.Battle;

namespace LocalServer.Quests;

/// <summary>A player in a quest that is open to them.</summary>
internal sealed class Walk(Player player, Quest quest)
{
    /// <summary>The client's types of quest.</summary>
    public const int Road = 0, Lair = 1;

    private const double CardChance = 0.22, RoamerChance = 0.08, MutationChance = 0.15;
    private const int LeastGoldPerStamina = 30, MostGoldPerStamina = 50;

    /// <summary>A keeper takes longer than the bosses on the way.</summary>
    private const double KeeperLives = 1.5;

    private readonly QuestLog log = player.Section<QuestLog>();

    private QuestState State => log[quest];

    private Boss? Keeper => State.Keeper == 0 ? null : player.Turn.Find<Boss>(State.Keeper);

    private int Percent => quest.IsLair ? (State.IsFinished ? 100 : 0) : 100 * State.Steps / quest.Steps;

    /// <summary>The row of the area list.</summary>
    public JsonObject DescribeArea()
    {
        // An empty lair is passed by like a finished road. Without its row the numbers of the areas would have a gap.
        bool holdsBoss = quest.IsLair && !State.IsFinished;
        var area = AddFigures(new JsonObject { ["questType"] = holdsBoss ? Lair : Road });
        if (!holdsBoss)
            return area;

        var boss = (Keeper ?? quest.BossOf(quest.Keeper, KeeperLives)).ToJson(player.Now);
        boss["newDrop"] = RewardRecord.Entries(player.World, quest.Prize);
        area["limit"] = boss;
        return area;
    }

    public void Enter(JsonObject reply)
    {
        ReachEnd();
        AddPosition(reply);
        reply["questType"] = quest.IsLair ? Lair : Road;
        reply["QuestSoundName"] = quest.Map.Music;
        reply["nextId"] = quest.Next?.Id;
        reply["nextRes"] = quest.Next?.Scene;

        // The walk offers its list of bosses only if some wait here.
        reply["extraCityEventData"] = new JsonObject { ["bossList"] = player.Section<BossList>().Describe(player, quest.Map.Set) };
    }

    public void Step(JsonObject reply)
    {
        Refusal.Unless(!quest.IsLair && Keeper == null, QuestError.WayBarred);
        if (quest.IsNightmare)
            player.Section<Vigour>().SpendInNightmare(player, PlayerValue.Stamina, quest.Cost);
        else
            player.Pay(Goods.Of(PlayerValue.Stamina, quest.Cost));
        player.Did(Deed.QuestStepTaken, subject: quest.Map.Number);

        bool isNewGround = State.Steps < quest.Steps;
        if (isNewGround)
            log.Begin(quest).Steps++;
        else
            log.StepAgain(player, quest);
        var finds = Find();
        int experience = Spoils.Sum(finds, PlayerValue.Experience);
        player.GiveFinds(Goods.Sum([.. finds, Vip.VipLevel.BonusOn(player, experience, reply)]));
        ReachEnd();

        // One meeting a step: a keeper, a talk or a roamer.
        var drop = Spoils.Drop(player, finds);
        if (quest.IsNightmare)
            Rest(drop);
        if (isNewGround && QuestTalk.All.FirstOrDefault(talk => talk.Quest == quest.Id && talk.Step == State.Steps) is { } talk)
            drop["talk"] = talk.Hold(player, quest);
        else if (Keeper == null && MeetRoamer() is { } roamer)
            drop["bossList"] = new JsonArray(roamer.ToJson(player.Now));

        AddPosition(reply);
        reply["exp"] = experience;
        reply["gold"] = Spoils.Sum(finds, PlayerValue.Gold);
        reply["drop"] = drop;
    }

    /// <summary>Draws what a step brings; the caller gives it.</summary>
    public Goods[] Find()
    {
        var luck = player.Random;
        List<Goods> finds =
        [
            PlayerLevel.ExperienceFor(quest.Cost),
            Goods.Gold(luck.Next(quest.Cost * LeastGoldPerStamina, quest.Cost * MostGoldPerStamina + 1)),
            .. Loot.Roll(quest.IsNightmare ? "quest.step.nightmare" : "quest.step", luck),
        ];
        if (luck.NextDouble() >= CardChance)
            return [.. finds];

        // Missing cards come first, so that a map's collection can be finished.
        var missing = quest.Cards.Except(State.Cards).ToList();
        var choice = missing.Count > 0 ? missing : quest.Cards;
        int card = choice[luck.Next(choice.Count)];
        if (missing.Count > 0)
            log.Begin(quest).Cards.Add(card);
        return [.. finds, Goods.Card(card)];
    }

    /// <summary>Nightmare stamina and mana are no goods, so they don't lie among the finds.</summary>
    private void Rest(JsonObject drop)
    {
        var found = Loot.Roll("quest.rest.nightmare", player.Random);
        foreach (var (name, value) in new[] { ("NAP", PlayerValue.Stamina), ("NBP", PlayerValue.Mana) })
        {
            int count = Spoils.Sum(found, value);
            player.Section<Vigour>().RestInNightmare(player, value, count);
            drop[name] = count;
        }
    }

    /// <summary>At the end of the road the quest is finished, or its keeper steps out.</summary>
    private void ReachEnd()
    {
        if (State.Steps < quest.Steps || State.IsFinished || Keeper != null)
            return;
        if (quest.Keeper == 0)
            log.Finish(player, quest);
        else
            log.Begin(quest).Keeper = quest.BossOf(quest.Keeper, KeeperLives).Release(player.Turn, BossList.Mode, player.Uid, seconds: 0).Id;
    }

    private Boss? MeetRoamer()
    {
        var list = player.Section<BossList>();
        if (quest.Roamers.Count == 0 || player.Random.NextDouble() >= RoamerChance)
            return null;

        int kind = quest.Roamers[player.Random.Next(quest.Roamers.Count)];
        if (list.Holds(player, kind))
            return null;

        var boss = quest.IsNightmare && player.Random.NextDouble() < MutationChance ? quest.MutantOf(kind) : quest.BossOf(kind);
        boss.ScoreItem = BossList.ScoreItem;
        player.Did(Deed.BossFound);
        return list.Meet(player, boss);
    }

    private void AddPosition(JsonObject reply)
    {
        AddFigures(reply);
        reply["res"] = quest.Scene;
        reply["hasNext"] = State.IsFinished && quest.Next != null;
        reply["canAdvance"] = Keeper == null;
        reply["isMapFinal"] = quest.Next == null;
        reply["limitedBoss"] = Keeper is { } keeper ? new JsonArray(keeper.ToJson(player.Now)) : [];
    }

    private JsonObject AddFigures(JsonObject record)
    {
        record["id"] = quest.Id;
        record["progress"] = Percent;
        record["costAP"] = quest.Cost;
        record["card"] = Wire.List(State.Cards.Select(card => card.ToString(CultureInfo.InvariantCulture)));
        record["totalReward"] = quest.Cards.Count;
        return record;
    }
}
