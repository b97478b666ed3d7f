using System.Globalization;
using LocalServer.Decks;
using static LocalServer.Decks.SkillEffect;

namespace LocalServer.Battle.Resolving;

/// <summary>One skill or combo at work: it changes the squads and writes down what it did. This part helps, the other harms.</summary>
internal sealed partial class Cast
{
    private readonly Ability ability;
    private readonly SkillEffect effect;
    private readonly int amount;
    private readonly Squad caster;
    private readonly Random luck;
    private readonly JsonObject record;

    private Cast(Ability ability, SkillEffect effect, int amount, Squad caster, IReadOnlyList<Squad> targets, Random luck)
    {
        (this.ability, this.effect, this.amount, this.caster, this.luck) = (ability, effect, amount, caster, luck);
        record = ability.ToJson(targets, detail: []);
    }

    /// <summary>The record of the cast, or null if it would do nothing now.</summary>
    public static JsonObject? Try(Ability ability, Squad caster, Army own, Army enemy, Random luck)
    {
        var skill = ability.Skill;
        bool reachesBoss = skill.Effect.IsHostile() ? enemy.Squads[0].IsBoss : caster.IsBoss;
        if ((reachesBoss ? OnBoss(skill) : (skill.Effect, skill.Amount)) is not var (effect, amount))
            return null;

        var targets = Aim.At(effect, MarkOf(ability), caster, own, enemy);
        return targets.Count == 0 ? null : new Cast(ability, effect, amount, caster, targets, luck).On(targets);
    }

    public static bool WorksOnBosses(SkillData skill) => !skill.Effect.IsHostile() || OnBoss(skill) != null;

    /// <summary>A change of health that a squad's own deed brings it.</summary>
    public static JsonObject Feedback(Squad squad, int health) => new() { ["targetSquad"] = squad.Name, ["HP"] = health };

    /// <summary>What a skill becomes on a boss, who shows damage, changes of attack and stuns and nothing else.</summary>
    private static (SkillEffect Effect, int Amount)? OnBoss(SkillData skill) => skill.Effect switch
    {
        Drain or Reckless or Thunder or IceArrow or Fireball or Stun or LowerAttack or RaiseAttack => (skill.Effect, skill.Amount),
        Poison or Bleeding => (Strike, skill.Amount * skill.Rounds),
        Freeze => (Stun, 0),
        Curse => (LowerAttack, skill.Amount),
        Enrage => (RaiseAttack, skill.Amount),
        var hit when hit.IsHit() => (Strike, skill.Amount),
        _ => null,
    };

    private static string MarkOf(Ability ability) => ability.Skill.Id.ToString(CultureInfo.InvariantCulture);

    private JsonObject On(IReadOnlyList<Squad> targets)
    {
        var detail = record["skillDetail"]!.AsObject();
        foreach (var target in targets)
        {
            // Where each squad gets another number, each gets an entry of its own.
            var values = effect is Quake or HealAll ? Append(detail, "showList", new() { ["targetSquad"] = Squad.Names([target]) }) : detail;
            if (effect.IsHostile())
                Harm(target, values);
            else if (effect.IsCure())
                Cure(target, values);
            else
                Help(target, values);
        }

        return record;
    }

    private void Help(Squad target, JsonObject detail)
    {
        int rounds = ability.Skill.Rounds;
        switch (effect)
        {
            case RaiseAttack:
                ChangeAttack(target, Damage.Share(target.BaseAttack, amount), detail);
                break;
            case Enrage:
                Leave(target, new Lasting(Lasting.Enrage, rounds) { Attack = Damage.Share(target.BaseAttack, amount) });
                break;
            case Shield:
                (target.IsShielded, detail["AvoidHurt"]) = (true, 1);
                break;
            case Ward:
                (target.Ward, detail["AvoidMagicHurt"]) = (Damage.Share(target.FullHealth, amount), 1);
                break;
            case Aegis:
                Leave(target, new Lasting(Lasting.Aegis, rounds) { Chances = amount });
                break;
            case Rejuvenation:
                Leave(target, new Lasting(Lasting.Rejuvenation, rounds) { Health = Damage.Share(target.FullHealth, amount) });
                break;
            case Inspire:
                target.Spirit += amount;
                detail["TriggerPossibleAdd"] = amount;
                break;
        }
    }

    private void Cure(Squad target, JsonObject detail)
    {
        switch (effect)
        {
            case Cleanse:
                target.Purify();
                detail["Purify"] = 1;
                break;
            case Thaw:
                (target.IsFrozen, target.IsSilenced, detail["PurifyOne"]) = (false, false, 1);
                break;
            case Absolve:
                target.End(Lasting.Judgement);
                (target.Hexes, detail["PurifyTwo"]) = (0, 1);
                break;
            case Rouse:
                (target.IsStunned, detail["PurifyThree"]) = (false, 1);
                break;
            case Unbind:
                (target.DoomedTurns, target.IsExposed, detail["PurifyFour"]) = (0, false, 1);
                break;
            case Antidote:
                target.End(Lasting.Poison, Lasting.Bleeding);
                detail["PurifyFive"] = 1;

                // The client takes only the marks off lowered attack, so the loss is made up instead.
                ChangeAttack(target, Math.Max(0, target.BaseAttack - target.Attack), detail);
                break;
        }

        if (target.Hexes > 0)
            detail["Imprecation"] = --target.Hexes > 0 ? target.Hexes : -1;
        else
            detail["HP"] = target.Heal(Damage.Share(target.FullHealth, amount));
    }

    /// <summary>Until the end of the squad's next turn. The client keeps one change for each skill, so none is doubled.</summary>
    private void ChangeAttack(Squad target, int by, JsonObject detail)
    {
        by = Math.Max(by, -target.Attack);
        if (by == 0 || target.Has(MarkOf(ability)))
            return;
        target.Add(new Lasting(MarkOf(ability), rounds: 1) { Attack = by });
        detail["ATK"] = by;
    }

    private void Leave(Squad target, Lasting lasting)
    {
        target.Add(lasting);
        Describe(lasting);
    }

    /// <summary>All have one priority, so that a new effect replaces what the client still remembers of a cured one.</summary>
    private void Describe(Lasting lasting) =>
        (record["subType"], record["priority"], record["lastSkillDetail"]) = (lasting.Kind, 1, lasting.ToJson());

    private static JsonObject Append(JsonObject owner, string list, JsonObject entry)
    {
        (owner[list] ??= new JsonArray()).AsArray().Add(entry);
        return entry;
    }
}
