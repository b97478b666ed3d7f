using LocalServer.Battle;
using LocalServer.Decks;

namespace LocalServer.Guild.Raids;

/// <summary>
/// A player's fight against one level of a boss that many wear down. What the level loses, the whole boss loses. A victory
/// opens the drop boxes; a lost fight stays in this section for a minute, to be continued for gems.
/// </summary>
public sealed class LairFight
{
    public const int ContinueGems = 10;

    private const int ContinueSeconds = 60;

    /// <summary>The client counts the offer down only after it has played the fight, which can't be skipped.</summary>
    private const int PlaybackSeconds = 10 * Calendar.Minute;

    private const int StaminaWorth = 2;

    /// <summary>The per cent of health at which each box drops.</summary>
    private static readonly int[] BoxMarks = [70, 35, 0];

    public int BossId { get; set; }

    public int Level { get; set; }

    public int Health { get; set; }

    /// <summary>Until this second it can be continued.</summary>
    public long Until { get; set; }

    public List<Goods[]> Boxes { get; set; } = [];

    /// <summary>The record of a battle without rounds: the whole boss before the player's party.</summary>
    public static JsonObject Meeting(Player player, Boss whole)
    {
        var record = Resolver.Fight(Side.Of(player), whole, new Rules { Rounds = 0 }, seed: 0).Record;
        record["boss"] = whole.ToJson(player.Now);
        return record;
    }

    /// <summary>Takes the price, fights, wounds the whole boss and fills the reply. "continue" says whether a lost fight goes on.</summary>
    /// <param name="lastBlowMail">Brings the boxes of the fight that ends the whole boss, for a client that doesn't play that one.</param>
    public static Outcome Run(Request request, Boss whole, LairLevel level, JsonObject reply, string? lastBlowMail = null)
    {
        var player = request.Player;
        var fight = player.Section<LairFight>();
        var part = Boss.Of(whole.Kind, whole.Level, level.Strength);
        bool goesOn = request.Int("continue", most: 1) == 1;
        if (goesOn)
            fight.Continue(player, whole, level);
        else
            fight.Begin(player, whole, level, part.FullHealth);

        (part.Id, part.Health) = (whole.Id, Math.Min(fight.Health, whole.Health));
        var outcome = part.Fight(player, Side.Of(player));
        whole.Wound(player.Uid, outcome.Damage);
        fight.Health = part.Health;
        fight.Until = outcome.Won ? 0 : player.Now + PlaybackSeconds + ContinueSeconds;
        if (outcome.Won)
        {
            player.Give(PlayerLevel.ExperienceFor(StaminaWorth));
            var found = fight.Boxes.SelectMany(box => box);
            if (lastBlowMail != null && whole.IsBeaten)
                Mail.Send(player, lastBlowMail, found);
            else
                player.Give([.. found]);
        }

        reply["battle"] = LastBattle.Keep(player, outcome);
        (reply["childId"], reply["childHP"]) = (level.Number, part.Health);
        (reply["HP"], reply["maxHP"]) = (whole.Health, whole.FullHealth);
        (reply["continueFlag"], reply["continueCost"], reply["continueCoolDown"]) = (goesOn ? 1 : 0, ContinueGems, ContinueSeconds);
        reply["box"] = Wire.List(fight.Boxes.Zip(BoxMarks, (box, mark) => new JsonObject
        {
            ["progress"] = mark,
            ["items"] = RewardRecord.Entries(player.World, box),
        }));
        return outcome;
    }

    private void Begin(Player player, Boss whole, LairLevel level, int health)
    {
        player.Pay(Goods.Of(PlayerValue.Mana, Math.Min(level.Mana, Parties.Current(player).Cost)));
        (BossId, Level, Health) = (whole.Id, level.Number, health);

        // The first box grows with the level.
        Boxes =
        [
            Goods.Sum(Loot.Roll("lair.box.1", player.Random, times: level.Number)),
            Loot.Roll("lair.box.2", player.Random),
            Loot.Roll("lair.box.3", player.Random),
        ];
    }

    private void Continue(Player player, Boss whole, LairLevel level)
    {
        Refusal.Unless(BossId == whole.Id && Level == level.Number && player.Now < Until, RaidError.NothingToContinue);
        player.Pay(Goods.Gems(ContinueGems));
    }
}
