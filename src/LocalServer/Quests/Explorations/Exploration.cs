using System.Text.Json.Serialization;
using LocalServer.Battle;
using LocalServer.Decks;

namespace LocalServer.Quests.Explorations;

/// <summary>A party that walks a quest by itself. The agenda takes its steps; what it finds is given when it returns.</summary>
public sealed class Exploration
{
    private const int FirstStepSeconds = 5;
    private const double BossChance = 0.06;

    public string QuestId { get; set; } = "";

    public int Seconds { get; set; }

    public long Start { get; set; }

    public required Side Side { get; set; }

    /// <summary>How fast stamina came back to the player at the start.</summary>
    public int SecondsPerStamina { get; set; } = Vigour.SecondsPerStamina;

    /// <summary>The stamina in one potion.</summary>
    public int PotionSize { get; set; }

    /// <summary>The stamina that is left of the potions.</summary>
    public int Supply { get; set; }

    /// <summary>The stamina taken from the player so far.</summary>
    public int Drawn { get; set; }

    /// <summary>It has drawn some that the client hasn't been told of yet.</summary>
    public bool HasEaten { get; set; }

    public int Flasks { get; set; }

    public int Steps { get; set; }

    public Goods[] Found { get; set; } = [];

    /// <summary>What the client hasn't been told yet.</summary>
    public List<Entry> News { get; set; } = [];

    [JsonIgnore]
    public bool HasStepsLeft => Steps < Plan.Steps;

    [JsonIgnore]
    public long End => Start + Seconds;

    [JsonIgnore]
    public long NextStep => HasStepsLeft ? Start + FirstStepSeconds + Steps * Seconds / Plan.Steps : End;

    /// <summary>The potions that haven't been opened.</summary>
    [JsonIgnore]
    public Goods[] Unused => Goods.Sum([Goods.Item(StaminaPotionOf(Quest), Supply / PotionSize), Goods.Item(ManaPotionOf(Quest), Flasks)]);

    private Quest Quest => Quest.Named(QuestId);

    private ExplorePlan Plan => ExplorePlan.Lasting(Seconds);

    /// <summary>Takes the potions from the player, or refuses.</summary>
    public static Exploration Begin(Player player, Quest quest, ExplorePlan plan)
    {
        int potionSize = player.Section<Vigour>().Stamina.Limit;
        int pace = StaminaFor(player, quest).Pace(Vigour.SecondsPerStamina);
        int potions = plan.PotionsFor(quest, pace, potionSize);
        int flasks = Math.Min(plan.Flasks, player.Section<Backpack>()[ManaPotionOf(quest)]);
        player.Pay(Goods.Sum([Goods.Item(StaminaPotionOf(quest), potions), Goods.Item(ManaPotionOf(quest), flasks)]));
        return new Exploration
        {
            QuestId = quest.Id, Seconds = plan.Seconds, Start = player.Now, Side = Side.Of(player, Parties.Current(player)),
            SecondsPerStamina = pace, PotionSize = potionSize, Supply = potions * potionSize, Flasks = flasks,
        };
    }

    /// <summary>A party that lacks the stamina rests instead.</summary>
    public void Step(Player player)
    {
        Steps++;
        if (!Feed(player))
            return;

        player.Did(Deed.QuestStepTaken, subject: Quest.Map.Number);
        player.Section<QuestLog>().StepAgain(player, Quest);
        var finds = new Walk(player, Quest).Find();
        int experience = Spoils.Sum(finds, PlayerValue.Experience);
        Note(isBoss: false, finds, Vip.VipLevel.Of(player)?.BonusOn(experience, player.Random) ?? 0);
        if (Flasks > 0 && Quest.Roamers.Count > 0 && player.Random.NextDouble() < BossChance)
            FightRoamer(player);
    }

    private static int StaminaPotionOf(Quest quest) => quest.IsNightmare ? 34 : 2;

    private static int ManaPotionOf(Quest quest) => quest.IsNightmare ? 33 : 1;

    private static RegrowingPoints StaminaFor(Player player, Quest quest) =>
        quest.IsNightmare ? player.Section<Vigour>().NightmareStamina : player.Section<Vigour>().Stamina;

    /// <summary>A step takes of the player's stamina no more than has come back since the start, and the rest from the potions.</summary>
    private bool Feed(Player player)
    {
        var vigour = player.Section<Vigour>();
        int present = StaminaFor(player, Quest).At(player.Now, Vigour.SecondsPerStamina);
        int regrown = (Plan.RegrownAt(SecondsPerStamina) * Steps + Plan.Steps - 1) / Plan.Steps;
        int own = Math.Min(Quest.Cost, Math.Min(present, regrown - Drawn));
        if (own + Supply < Quest.Cost)
            return false;

        if (Quest.IsNightmare)
            vigour.SpendInNightmare(player, PlayerValue.Stamina, own);
        else if (own > 0)
            player.Pay(Goods.Of(PlayerValue.Stamina, own));
        (Drawn, Supply, HasEaten) = (Drawn + own, Supply - (Quest.Cost - own), HasEaten || own > 0);
        return true;
    }

    private void FightRoamer(Player player)
    {
        Flasks--;
        var boss = Quest.BossOf(Quest.Roamers[player.Random.Next(Quest.Roamers.Count)]);
        bool hasWon = boss.Fight(player, Side).Won;
        Note(isBoss: true, hasWon ? [.. BossActions.Bounty(boss), .. Loot.Roll(Quest.RoamerLoot, player.Random)] : []);
    }

    private void Note(bool isBoss, Goods[] finds, int vipBonus = 0)
    {
        Found = Goods.Sum([.. Found, .. finds, Goods.Of(PlayerValue.Experience, vipBonus)]);
        News.Add(new Entry(isBoss, finds, vipBonus));
    }

    /// <param name="VipBonus">Experience on top of the finds.</param>
    public sealed record Entry(bool IsBoss, Goods[] Finds, int VipBonus = 0);
}
