using System.Globalization;
using LocalServer.Battle.Resolving;
using LocalServer.Cards;
using LocalServer.World;

namespace LocalServer.Decks;

/// <summary>Everything that cards can do, alone, together and as a party.</summary>
public sealed class SkillBook : IWorldBook
{
    private const int FirstBuff = 201;

    private readonly Names skillNames = new("Decks", "skills");
    private readonly Names comboNames = new("Decks", "combos");
    private readonly SortedDictionary<int, SkillData> skills = [];
    private readonly CardBook cards;

    public SkillBook(CardBook cards)
    {
        this.cards = cards;
        var lines = DataRow.Read(DataFiles.PathOf("Decks", "skills.table")).Select(row => Skill(row, row.Number("chance")));
        var combos = DataRow.Read(DataFiles.PathOf("Decks", "combos.table")).Select(row => Skill(row, chance: 0) with
        {
            Cards = [.. row["cards"].Split(' ').Select(card => int.Parse(card, CultureInfo.InvariantCulture))],
            NeededCards = row.Number("needs"),
        });
        foreach (var skill in lines.Concat(combos).Concat(PartyGoal.Buffs(FirstBuff)))
            skills.Add(skill.Id, skill);
    }

    public IReadOnlyCollection<SkillData> All => skills.Values;

    public SkillData? Find(int id) => skills.GetValueOrDefault(id);

    public IEnumerable<PictureLook> PictureLooks =>
        from skill in All
        from name in new[] { $"skill_combo_{skill.Id}", $"Skill/55_55/{skill.Id}" }
        select new PictureLook(name, skill.Glyph, $"{skill.Hue}");

    public void AddTables(JsonObject tables) =>
        tables["skill"] = Wire.Map(All, skill => skill.Id, ToTable);

    public void AddTexts(TextBook texts)
    {
        foreach (var skill in All)
        {
            string does = skill is { Effect: SkillEffect.RaiseAttack, Rounds: > 0 } ? "raiseattack_turn" : $"{skill.Effect}";
            string effect = texts.Format($"skill.does.{does}", skill.Amount, skill.Rounds);
            if (skill.Goal is { } goal)
                AddBuff(skill.Id, goal, effect);
            else if (skill.Cards.Count > 0)
                AddCombo(skill, effect);
            else
                AddSkill(skill, effect);
        }

        void AddSkill(SkillData skill, string effect)
        {
            var name = skillNames[skill.Id, texts.Language];
            string chance = texts.Format(skill.Effect.IsPassive() ? "skill.when.answer" : "skill.when.chance", skill.Chance);
            Add(skill.Id, name.Name, effect, $"{effect} {chance}.{OnBosses(skill)}\n{name.Line}", chance, texts["skill.grows.card"]);
        }

        void AddCombo(SkillData skill, string effect)
        {
            var name = comboNames[skill.Id, texts.Language];
            string partners = string.Join(", ", skill.Cards.Select(card => cards.NameOf(card, texts.Language)));
            string condition = skill.NeededCards > 0
                ? texts.Format("skill.when.some", skill.NeededCards, partners)
                : texts.Format(skill.Cards.Count == 1 ? "skill.when.alone" : "skill.when.together", partners);
            if (!skill.Effect.IsStanding())
                effect = texts.Format("skill.when.once", effect);
            Add(skill.Id, name.Name, effect + OnBosses(skill), name.Line, condition, texts["skill.grows.combo"]);
        }

        string OnBosses(SkillData skill) => skill.Effect == SkillEffect.Curse ? " " + texts["skill.when.bossturn"]
            : Cast.WorksOnBosses(skill) ? "" : " " + texts["skill.when.party"];

        void AddBuff(int id, PartyGoal goal, string effect)
        {
            string kind = $"skill.buff.{goal.Field}.";
            string growth = goal.Step == goal.Steps
                ? texts["skill.grows.top"]
                : texts.Format("skill.grows.buff", ConditionOf(skills[id + 1].Goal!));
            Add(id, texts.Format(kind + "name", Roman(goal.Step)), effect, texts[kind + "line"], ConditionOf(goal), growth);
        }

        string ConditionOf(PartyGoal goal) => texts.Format(
            $"skill.buff.{goal.Field}.when",
            goal.Field == "switchClan" ? texts[$"common.faction{goal.Threshold}.name"] : goal.Threshold);

        void Add(int id, string name, string effect, string description, string condition, string growth)
        {
            texts.Add($"skill.name.{id}", name);
            texts.Add($"skill.effect.{id}", effect);
            texts.Add($"skill.desc.{id}", description);
            texts.Add($"skill.condition.{id}", condition);
            texts.Add($"skill.lvcondition.{id}", growth);
        }
    }

    private static SkillData Skill(DataRow row, int chance) =>
        new(row.Number("id"), row.Choice<SkillEffect>("effect"), row.Number("amount"), chance, row.Number("rounds"))
        {
            Glyph = row["glyph"],
            Hue = row.Number("hue"),
        };

    private static JsonObject ToTable(SkillData skill)
    {
        var row = new JsonObject
        {
            ["skillId"] = skill.Id,
            ["next"] = skill.Goal is { } goal && goal.Step < goal.Steps ? skill.Id + 1 : -1,
            ["skillType"] = skill.Effect.ToString(),
            ["whenTrigger"] = skill.Goal != null ? "Teambuff" : skill.Cards.Count > 0 ? "Squadcombo" : "Round",
        };
        if (skill.Cards.Count > 0)
            (row["switchSpecial"], row["needCardNumber"]) = (string.Join(",", skill.Cards), skill.NeededCards);
        if (skill.Goal != null)
            row[skill.Goal.Field] = skill.Goal.Value;
        return row;
    }

    private static string Roman(int number) =>
        new[] { "", "I", "II", "III", "IV", "V", "VI", "VII", "VIII", "IX", "X" }[number];
}
