using LocalServer.Decks;
using static LocalServer.Decks.SkillEffect;

namespace LocalServer.Battle.Resolving;

/// <summary>Whom a skill is cast on. A skill that would do nothing finds nobody, and isn't cast.</summary>
internal static class Aim
{
    /// <summary>A squad with fewer wounds than this share of its health isn't worth a cure.</summary>
    private const double Scratch = 0.1;

    /// <param name="mark">The name under which the skill's change of attack lies on a squad; it can't lie there twice.</param>
    public static IReadOnlyList<Squad> At(SkillEffect effect, string mark, Squad caster, Army own, Army enemy) => effect switch
    {
        Quake or Daunt => [.. enemy.Living],
        HealAll => [.. own.Living.Where(IsWounded)],
        Inspire => [.. own.Living.Where(squad => squad != caster && squad.Spirit <= 0)],
        _ => (effect.IsHostile() ? Victim(effect, mark, enemy) : Friend(effect, mark, caster, own)) is { } target ? [target] : [],
    };

    private static Squad? Victim(SkillEffect effect, string mark, Army enemy)
    {
        return effect switch
        {
            Snipe => enemy.Living.MinBy(squad => squad.Health),
            Stun or Freeze => Fiercest(CanBeHeld),
            Thunder or IceArrow => Fiercest(CanBeHeld) ?? enemy.Front,
            Silence => Fiercest(squad => !squad.IsSilenced && !squad.IsStunned),
            LowerAttack => Fiercest(squad => squad.Attack > 0 && !squad.Has(mark)),
            Curse => Fiercest(squad => squad.Attack > 0 && !squad.Has(Lasting.Curse)),
            Poison => enemy.Living.LastOrDefault(squad => !squad.Has(Lasting.Poison)),
            Bleeding => First(squad => !squad.Has(Lasting.Bleeding)),
            Judgement => First(squad => !squad.Has(Lasting.Judgement)),
            Dispel => First(squad => squad.IsBlessed) ?? enemy.Front,
            Wither => First(squad => squad.Has(Lasting.Rejuvenation)) ?? enemy.Front,
            Calm => First(squad => squad.Has(Lasting.Enrage)) ?? enemy.Front,
            _ => enemy.Front,
        };

        Squad? First(Func<Squad, bool> fits) => enemy.Living.FirstOrDefault(fits);

        Squad? Fiercest(Func<Squad, bool> fits) => enemy.Living.Where(fits).MaxBy(squad => squad.Attack);
    }

    private static Squad? Friend(SkillEffect effect, string mark, Squad caster, Army own)
    {
        return effect switch
        {
            RaiseAttack => caster.Has(mark) || caster.IsFrozen ? null : caster,
            Enrage => caster.Has(Lasting.Enrage) ? null : caster,
            Shield => First(squad => !squad.IsShielded),
            Ward => First(squad => squad.Ward == 0),
            Aegis => own.Living.Where(squad => !squad.Has(Lasting.Aegis)).MaxBy(squad => squad.Attack),
            Rejuvenation => First(squad => !squad.Has(Lasting.Rejuvenation)),
            _ => First(squad => Suffers(squad, effect, mark)) ?? own.Living.Where(IsWounded).MaxBy(squad => squad.Wounds),
        };

        Squad? First(Func<Squad, bool> fits) => own.Living.FirstOrDefault(fits);
    }

    /// <summary>Whether the squad has what this cure is for.</summary>
    private static bool Suffers(Squad squad, SkillEffect cure, string mark) => cure switch
    {
        Cleanse => squad.IsAfflicted,
        Thaw => squad.IsFrozen || squad.IsSilenced,
        Absolve => squad.Hexes > 0 || squad.Has(Lasting.Judgement),
        Rouse => squad.IsStunned,
        Unbind => squad.DoomedTurns > 0 || squad.IsExposed,
        Antidote => squad.Has(Lasting.Poison) || squad.Has(Lasting.Bleeding) || (squad.Attack < squad.BaseAttack && !squad.Has(mark)),
        _ => false,
    };

    private static bool IsWounded(Squad squad) => squad.Wounds > squad.FullHealth * Scratch;

    private static bool CanBeHeld(Squad squad) => !squad.IsStunned && !squad.IsFrozen && !(squad.IsBoss && squad.WasStunned);
}
