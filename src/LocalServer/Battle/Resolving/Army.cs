using LocalServer.Decks;

namespace LocalServer.Battle.Resolving;

/// <summary>The squads of one side during a battle, or a boss alone.</summary>
internal sealed class Army(IReadOnlyList<Squad> squads, Party? party, IReadOnlyList<SkillData> buffs)
{
    public const string Self = "self";
    public const string Rival = "rival";
    public const string Boss = "boss";

    /// <summary>A full squad of middling cards is a little faster.</summary>
    private const int BossSpeed = 38;

    /// <summary>Always three, those without cards among the fallen; or one boss.</summary>
    public IReadOnlyList<Squad> Squads => squads;

    public IReadOnlyList<SkillData> Buffs => buffs;

    public IEnumerable<Squad> Living => squads.Where(squad => squad.IsAlive);

    /// <summary>The squad that takes the blows: the first that still stands.</summary>
    public Squad? Front => Living.FirstOrDefault();

    public int Health => squads.Sum(squad => squad.Health);

    /// <summary>With the combos that raise it in every turn.</summary>
    public double StandingAttack => squads.Sum(squad => squad.StandingAttack);

    public static Army Of(Side side, string team, double healthFactor, double attackFactor)
    {
        List<SkillData> buffs = [.. side.Party.Buffs];
        double moreHealth = side.HealthBonus + SumOf(buffs, SkillEffect.Health);
        double moreAttack = side.AttackBonus + side.EquipmentBonus + SumOf(buffs, SkillEffect.RaiseAttack);
        return new Army([.. Enumerable.Range(0, Party.Squads).Select(Muster)], side.Party, buffs);

        Squad Muster(int index)
        {
            var cards = side.Party.Squad(index);
            var combos = side.Party.Combos(index);
            int ownHealth = SumOf(combos.Select(combo => combo.Skill), SkillEffect.Health);
            int health = Damage.Fit(cards.Sum(card => card.Health) * (100.0 + moreHealth + ownHealth) / 100 * healthFactor);
            int attack = Damage.Fit(cards.Sum(card => card.Attack) * (100.0 + moreAttack) / 100 * attackFactor);
            return new Squad(team, index, health, Math.Min(health, side.HealthLeft?[index] ?? health), attack)
            {
                Speed = cards.Sum(card => card.Speed),
                IsLone = cards.Count == side.Party.Cards.Count(),
                SkillChance = side.SkillChance,
                Clans = [.. cards.Select(card => card.Data.Clan)],
                Combos = combos,
                Abilities =
                [
                    .. combos.Select(combo => new Ability(combo.Skill, combo.Cards[0].Id)),
                    .. cards.Select(card => AbilityOf(card.Data.SkillId, card.Id)),
                    .. cards.Take(1).SelectMany(first => side.Talents.Select(talent => AbilityOf(talent, first.Id))),
                ],
            };
        }
    }

    public static Army Of(Battle.Boss boss, double attackFactor)
    {
        // It never heals beyond where it began, so that nobody's earlier damage is undone.
        var squad = new Squad(Boss, 0, boss.Health, boss.Health, Damage.Fit(boss.Attack * attackFactor))
        {
            Speed = BossSpeed,
            IsLone = true,
            Clans = [(int)boss.Clan],
            Abilities = [.. boss.Skills.Select(skill => AbilityOf(skill, boss.Kind))],
        };
        return new Army([squad], party: null, buffs: []);
    }

    /// <summary>The same army for another battle, as long as this one has fought none.</summary>
    public Army Copy() => new([.. squads.Select(squad => squad.Copy())], party, buffs);

    public IReadOnlyList<Outcome.Numbers> Numbers() => [.. squads.Select(squad => new Outcome.Numbers(squad.Health, squad.Attack))];

    public JsonArray DescribeSquads() => Wire.List(squads.Select(squad => new JsonObject
    {
        ["cards"] = Wire.List(party!.Squad(squad.Index).Select(card => card.ToJson(World.World.Load()))),
        ["status"] = new JsonObject { ["maxATK"] = squad.BaseAttack, ["ATK"] = squad.Attack, ["maxHP"] = squad.FullHealth, ["HP"] = squad.Health },
    }));

    public JsonArray DescribeCombos() => Wire.List(squads.Select(squad => Wire.List(squad.Combos.Select(Describe))));

    /// <summary>Names the buffs for each squad. They have no values here, for they are reckoned into the squads' numbers.</summary>
    public JsonArray DescribeBuffs(IEnumerable<SkillData> shown) =>
        Wire.List(squads.Select(squad => Wire.List(shown.Select(buff => new Ability(buff, Card: 0).ToJson([squad], detail: [])))));

    private static JsonObject Describe(Combo combo)
    {
        var record = combo.ToJson();
        record["skillType"] = new JsonArray(combo.Skill.Effect switch
        {
            SkillEffect.Health => "HPMax",
            SkillEffect.RaiseAttack => "ATKEffect",
            var effect => effect.ToString(),
        });
        return record;
    }

    private static int SumOf(IEnumerable<SkillData> skills, SkillEffect effect) =>
        skills.Where(skill => skill.Effect == effect).Sum(skill => skill.Amount);

    private static Ability AbilityOf(int skill, int card) =>
        new(World.World.Load().Skill(skill) ?? throw new KeyNotFoundException($"There is no skill {skill}."), card);
}
