using LocalServer.Decks;
using static LocalServer.Decks.SkillEffect;

namespace LocalServer.Battle.Resolving;

internal partial class Cast
{
    /// <summary>Per cent of its damage that a draining skill heals, and that a reckless one costs.</summary>
    private const int DrainShare = 50, RecklessShare = 25;

    /// <summary>What the skill keeps the squad from doing, as the wire names it; null for most.</summary>
    private string? Hold => effect switch
    {
        Stun or Thunder => "stun",
        Freeze or IceArrow => "freeze",
        Silence or Fireball => "silence",
        _ => null,
    };

    /// <summary>The client lets the marks of the other skills land whatever answers them.</summary>
    private bool CanBeDodged => effect is not (ExtraAttack or Doom or Hex or Daunt or Dispel or Shatter or Wither or Calm);

    private void Harm(Squad target, JsonObject detail)
    {
        if (effect is Thunder or Fireball or IceArrow)
            detail["percentAttack"] = effect switch { Thunder => "StunThunder", Fireball => "SilenceFireball", _ => "FreezeIceArrow" };

        if (CanBeDodged && !target.IsBoss && target.Answer(Dodge, luck) is { } dodge)
        {
            Answer(dodge, target, new JsonObject { ["dodge"] = 1 });
            return;
        }

        if (effect == ExtraAttack)
            StrikeAgain(target, detail);
        else if (effect.IsHit())
            Hit(target, detail);

        if (Hold is { } hold)
            Restrain(target, hold, detail);
        else
            Afflict(target, detail);
    }

    private void StrikeAgain(Squad target, JsonObject detail)
    {
        int damage = Damage.Of(caster, target, amount, luck);
        target.Hurt(damage);
        var attack = new JsonObject { ["action"] = true, ["hurtHP"] = -damage };
        if (!caster.IsBoss && target.Answer(Thorns, luck) is { } thorns)
            attack["attackFeedback"] = Feedback(caster, -caster.Recoil(Damage.Share(damage, thorns.Skill.Amount)));
        detail["extraAttack"] = attack;
    }

    private void Hit(Squad target, JsonObject detail)
    {
        int damage = Damage.Of(caster, target, amount, luck);
        detail["HP"] = -damage;
        if (target.Ward > 0 && !target.IsExposed)
        {
            int avoided = Math.Min(target.Ward, damage);
            (target.Ward, damage) = (target.Ward - avoided, damage - avoided);
            Append(detail, "avoidMagicHurtDetail", new() { ["squad"] = target.Name, ["avoidValue"] = avoided, ["useOut"] = target.Ward == 0 });
        }

        target.Hurt(damage);
        int feedback = effect switch
        {
            Drain when damage > 0 => caster.Heal(Damage.Share(damage, DrainShare)),
            Reckless when damage > 0 => -caster.Recoil(Damage.Share(damage, RecklessShare)),
            _ => 0,
        };
        if (feedback != 0)
            Append(record, "skillFeedback", Feedback(caster, feedback));
    }

    private void Restrain(Squad target, string hold, JsonObject detail)
    {
        if (target.IsBoss)
        {
            if (hold != "silence" && !target.IsStunned && !target.WasStunned)
                (target.IsStunned, detail["stun"]) = (true, 1);
            return;
        }

        detail[hold] = 1;
        if (target.Answer(Resist, luck) is { } resistance)
        {
            Answer(resistance, target, new JsonObject { [hold] = -1 });
        }
        else if (target.Find(Lasting.Aegis) is { } aegis)
        {
            if (--aegis.Chances == 0)
                target.End(Lasting.Aegis);
        }
        else
        {
            target.IsStunned |= hold == "stun";
            target.IsFrozen |= hold == "freeze";
            target.IsSilenced |= hold == "silence";
        }
    }

    private void Afflict(Squad target, JsonObject detail)
    {
        int rounds = ability.Skill.Rounds;
        switch (effect)
        {
            case LowerAttack:
                ChangeAttack(target, -Damage.Share(target.BaseAttack, amount), detail);
                break;
            case Curse:
                Leave(target, new Lasting(Lasting.Curse, rounds) { Attack = -Math.Min(target.Attack, Damage.Share(target.BaseAttack, amount)) });
                break;
            case Poison or Bleeding:
                string kind = effect == Poison ? Lasting.Poison : Lasting.Bleeding;
                Leave(target, new Lasting(kind, rounds) { Health = -Damage.Of(caster, target, amount, luck) });
                break;
            case Judgement:
                Leave(target, new Lasting(Lasting.Judgement, rounds) { Weakness = amount });
                break;
            case Daunt:
                target.Spirit -= amount;
                detail["TriggerPossibleAdd"] = -amount;
                break;
            case Expose:
                (target.IsExposed, detail["AntiProtect"]) = (true, 1);
                break;
            case Doom:
                (target.DoomedTurns, detail["AntiRevive"]) = (rounds, rounds);
                break;
            case Hex:
                (target.Hexes, detail["Imprecation"]) = (rounds, rounds);
                break;
            default:
                Strip(target, detail);
                break;
        }
    }

    private void Strip(Squad target, JsonObject detail)
    {
        switch (effect)
        {
            case Dispel:
                target.Dispel();
                detail["Dispel"] = 1;
                break;
            case Shatter:
                // The client takes only the mark off an aegis; one of no rounds replaces the effect itself.
                if (target.Has(Lasting.Aegis))
                    Describe(new Lasting(Lasting.Aegis, rounds: 0));
                target.End(Lasting.Aegis);
                (target.IsShielded, target.Ward, detail["DispelOne"]) = (false, 0, 1);
                break;
            case Wither:
                target.End(Lasting.Rejuvenation);
                detail["DispelTwo"] = 1;
                break;
            case Calm:
                // The client takes only the mark off rage, so its gain is taken away instead.
                ChangeAttack(target, -(target.Find(Lasting.Enrage)?.Attack ?? 0), detail);
                detail["DispelThree"] = 1;
                break;
        }
    }

    /// <summary>Writes down the passive skill with which a squad answered this one.</summary>
    private void Answer(Ability passive, Squad owner, JsonObject detail)
    {
        var answer = Append(record, "passiveSkills", passive.ToJson([owner], detail));
        (answer["passiveTeam"], answer["passiveSquad"]) = (owner.Team, owner.Name);
    }
}
