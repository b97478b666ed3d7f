using System.Globalization;
using System.Text.Json.Serialization;
using LocalServer.Battle.Resolving;
using LocalServer.Decks;
using LocalServer.World;

namespace LocalServer.Battle;

/// <summary>One side of a battle, frozen: a party with all that its owner adds to it. It can be stored in any section or record.</summary>
public sealed record Side(Party Party)
{
    private const int SuppressPerPercent = 5;
    private const int MostSuppressPercent = 30;

    /// <summary>More health and attack from equipment, buffs and combos win fewer battles than the same strength in cards.</summary>
    private const double WeightOfBonus = 0.8;

    /// <summary>How much the other advantages add to the strength, measured by the battles that they win.</summary>
    private const double PerPointOfSpeed = 0.07, PerCombo = 0.06;

    private const double UsualSpeed = 10;

    private static readonly Func<Player, Side, Side>[] Shares =
        [.. Marked.Methods<AddsToSideAttribute, Func<Player, Side, Side>>().Select(share => share.Run)];

    /// <summary>0 for a side that belongs to nobody.</summary>
    public int Uid { get; init; }

    public string Name { get; init; } = "";

    public int Realm { get; init; }

    public int Flag { get; init; }

    /// <summary>The owner's class, or 0.</summary>
    public int Class { get; init; }

    /// <summary>Per cent more health than cards, combos and buffs give.</summary>
    public double HealthBonus { get; init; }

    /// <summary>Per cent more attack than cards and buffs give, apart from the equipment's.</summary>
    public int AttackBonus { get; init; }

    /// <summary>The fitted pieces as the client shows them.</summary>
    public IReadOnlyList<JsonObject> Equipment { get; init; } = [];

    /// <summary>Per cent more attack from the equipment. The client shows it beside the pieces.</summary>
    public double EquipmentBonus { get; init; }

    /// <summary>Per cent less attack for an enemy party.</summary>
    public int Weakens { get; init; }

    /// <summary>Per cent less health for an enemy party.</summary>
    public int Wounds { get; init; }

    /// <summary>What it has beyond an enemy party's <see cref="Resist"/> adds to the <see cref="EquipmentBonus"/>.</summary>
    public int Suppress { get; init; }

    public int Resist { get; init; }

    /// <summary>Per cent added to the chance of every card's skill.</summary>
    public double SkillChance { get; init; }

    /// <summary>Ids of skills that every squad has besides those of its cards.</summary>
    public IReadOnlyList<int> Talents { get; init; } = [];

    /// <summary>What the cards have with their owner's equipment and talents, before buffs and combos; the attack likewise.</summary>
    [JsonIgnore]
    public int Health => Damage.Fit(Party.Health * (1 + HealthBonus / 100.0));

    [JsonIgnore]
    public int Attack => Damage.Fit(Party.Attack * (1 + (AttackBonus + EquipmentBonus) / 100.0));

    /// <summary>The factor by which all that isn't in the cards' own numbers raises the party's strength.</summary>
    [JsonIgnore]
    public double Boost
    {
        get
        {
            if (Party.Strength == 0)
                return 1;
            var army = Muster();
            double health = army.Squads.Sum(squad => (double)squad.FullHealth), attack = army.StandingAttack;
            double bonus = Math.Sqrt(health * attack * (1 + Weakens / 100.0) * (1 + Wounds / 100.0)) / Party.Strength;
            double speed = Party.Cards.Average(card => card.Speed) - UsualSpeed;
            int combos = army.Squads.Sum(squad => squad.Abilities.Count(ability => ability.IsCombo && !ability.Effect.IsStanding()));
            return Math.Pow(bonus, WeightOfBonus) * Math.Exp(PerPointOfSpeed * speed + PerCombo * combos);
        }
    }

    /// <summary>The one number by which sides are compared: equal ones win half of their battles.</summary>
    [JsonIgnore]
    public int Strength => (int)(Party.Strength * Boost);

    /// <summary>The health that each squad has left from earlier battles; null for a fresh side.</summary>
    public IReadOnlyList<int>? HealthLeft { get; init; }

    /// <summary>The player's side with this party, or with the current one.</summary>
    public static Side Of(Player player, Party? party = null)
    {
        var profile = player.Section<Profile>();
        var side = new Side(party ?? Parties.Current(player)) { Uid = player.Uid, Name = profile.Name, Realm = profile.Realm, Flag = profile.Flag };
        return Shares.Aggregate(side, (sum, share) => share(player, sum));
    }

    [AddsTexts]
    public static void AddTexts(TextBook texts)
    {
        texts.Fill("eq.notice.equipAttribute", SuppressPerPercent, MostSuppressPercent);
        texts.Fill("help.equipment.text", "{0}", SuppressPerPercent, MostSuppressPercent);
    }

    /// <summary>The side as the versus screen shows it.</summary>
    public JsonObject ToJson()
    {
        // The cards' own numbers wouldn't tell who is stronger: buffs and combos raise some parties far more than others.
        var army = Muster();
        return new JsonObject
        {
            ["uid"] = Uid.ToString(CultureInfo.InvariantCulture),
            ["rivalServerId"] = Realm,
            ["hero"] = Party.Leader?.ToJson(World.World.Load()),
            ["selfCombos"] = Wire.List(
                Enumerable.Range(0, Party.Squads).Select(squad => Wire.List(Party.Combos(squad).Select(combo => combo.ToJson())))),
            ["totalCost"] = Party.Cost,
            ["totalATK"] = Damage.Fit(army.StandingAttack),
            ["totalHP"] = army.Health,
        };
    }

    /// <summary>The side as it stands against this rival's talents and equipment.</summary>
    internal Side Facing(Side rival) => this with
    {
        AttackBonus = AttackBonus - rival.Weakens,
        HealthBonus = HealthBonus - rival.Wounds,
        EquipmentBonus = EquipmentBonus + Math.Clamp((Suppress - rival.Resist) / SuppressPerPercent, 0, MostSuppressPercent),
    };

    /// <summary>Adds to a versus reply or a battle's record the classes, if both have one, and the equipment, if either has any.</summary>
    internal static void AddGear(JsonObject record, Side self, Side rival)
    {
        if (self.Class > 0 && rival.Class > 0)
            record["classInfo"] = new JsonObject { ["selfClass"] = self.Class, ["rivalClass"] = rival.Class };
        if (self.Equipment.Count + rival.Equipment.Count == 0)
            return;

        record["equipInfo"] = new JsonObject
        {
            ["self"] = Wire.List(self.Equipment.Select(piece => piece.DeepClone())),
            ["rival"] = Wire.List(rival.Equipment.Select(piece => piece.DeepClone())),
            ["selfHurt"] = (int)Math.Round(self.Facing(rival).EquipmentBonus),
            ["rivalHurt"] = (int)Math.Round(rival.Facing(self).EquipmentBonus),
        };
    }

    /// <summary>The squads as they begin a battle against a rival without talents and equipment.</summary>
    private Army Muster() => Army.Of(this, Army.Self, healthFactor: 1, attackFactor: 1);
}
