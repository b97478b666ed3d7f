using LocalServer.Decks;

namespace LocalServer.Battle.Resolving;

/// <summary>
/// A squad or a boss during a battle. The client counts marks and attack changes by itself, so they begin and end here at
/// the very steps at which it counts them.
/// </summary>
internal sealed class Squad(string team, int index, int fullHealth, int health, int baseAttack)
{
    private static readonly string[] SquadNames = ["squad1", "squad2", "squad3"];

    private readonly List<Lasting> effects = [];

    public string Team => team;

    public int Index => index;

    public string Name => SquadNames[index];

    public bool IsBoss => team == Army.Boss;

    /// <summary>The ceiling for healing.</summary>
    public int FullHealth => fullHealth;

    public int Health { get; private set; } = health;

    public bool IsAlive => Health > 0;

    public int Wounds => fullHealth - Health;

    public int BaseAttack { get; } = baseAttack;

    public int Attack { get; private set; } = baseAttack;

    /// <summary>With the combos that raise it in every turn.</summary>
    public double StandingAttack =>
        BaseAttack * (1 + Abilities.Where(ability => ability.IsCombo && ability.Effect == SkillEffect.RaiseAttack).Sum(ability =>
            ability.Skill.Amount) / 100.0);

    public required int Speed { get; init; }

    /// <summary>Its side has no other squad.</summary>
    public required bool IsLone { get; init; }

    /// <summary>The clan of each card.</summary>
    public required IReadOnlyList<int> Clans { get; init; }

    /// <summary>All that its cards form, those that have fired included.</summary>
    public IReadOnlyList<Combo> Combos { get; init; } = [];

    /// <summary>Combos first, then card skills in slot order. A combo that has fired is gone.</summary>
    public required List<Ability> Abilities { get; init; }

    /// <summary>Loses its next turn.</summary>
    public bool IsStunned { get; set; }

    /// <summary>Lost its last turn. A boss can't be stunned twice running.</summary>
    public bool WasStunned { get; private set; }

    /// <summary>Strikes no blow in its next turn.</summary>
    public bool IsFrozen { get; set; }

    /// <summary>Casts no card skill in its next turn.</summary>
    public bool IsSilenced { get; set; }

    /// <summary>Shield and ward don't help until the end of its next turn.</summary>
    public bool IsExposed { get; set; }

    /// <summary>The next blow does nothing.</summary>
    public bool IsShielded { get; set; }

    /// <summary>Damage by skills that is still taken off.</summary>
    public int Ward { get; set; }

    /// <summary>Added to the chance of its card skills until the end of its next turn.</summary>
    public int Spirit { get; set; }

    /// <summary>Per cent that equipment adds to the chance of its skills, for the whole battle.</summary>
    public double SkillChance { get; init; }

    /// <summary>Cures that will fail. Until they have, nothing else heals it either.</summary>
    public int Hexes { get; set; }

    /// <summary>Turns in which it can't get up again.</summary>
    public int DoomedTurns { get; set; }

    public bool HasRevived { get; private set; }

    public bool IsAfflicted => IsStunned || IsFrozen || IsSilenced || IsExposed || Hexes > 0 || DoomedTurns > 0 || effects.Exists(IsHarmful);

    public bool IsBlessed => IsShielded || Ward > 0 || effects.Exists(effect => !IsHarmful(effect));

    public static JsonArray Names(IEnumerable<Squad> squads) => Wire.List(squads.Select(squad => squad.Name));

    /// <summary>See <see cref="Army.Copy"/>.</summary>
    public Squad Copy() => new(team, index, fullHealth, Health, BaseAttack)
    {
        Speed = Speed, IsLone = IsLone, SkillChance = SkillChance, Clans = Clans, Combos = Combos, Abilities = [.. Abilities],
    };

    public Lasting? Find(string kind) => effects.Find(effect => effect.Kind == kind);

    public bool Has(string kind) => Find(kind) != null;

    /// <summary>Whether the ability has its chance now. Combos always do.</summary>
    public bool Triggers(Ability ability, Random luck) =>
        ability.IsCombo || 100 * luck.NextDouble() < ability.Skill.Chance + SkillChance + Spirit;

    /// <summary>The first ability of this kind that answers now.</summary>
    public Ability? Answer(SkillEffect effect, Random luck) => Abilities.Find(ability => ability.Effect == effect && Triggers(ability, luck));

    public void Hurt(int damage) => Health = Math.Max(0, Health - damage);

    /// <summary>Heals as far as it can, and says by how much.</summary>
    public int Heal(int amount)
    {
        amount = Hexes > 0 ? 0 : Math.Min(amount, Wounds);
        Health += amount;
        return amount;
    }

    /// <summary>Damage that the squad's own deed brings. It never kills, for no revive could follow it.</summary>
    public int Recoil(int damage)
    {
        damage = Math.Min(damage, Health - 1);
        Hurt(damage);
        return damage;
    }

    public void Revive(int health) => (Health, HasRevived) = (health, true);

    public void Add(Lasting effect)
    {
        effects.Add(effect);
        ChangeAttack(effect.Attack);
    }

    /// <summary>Ends effects that don't change the attack.</summary>
    public void End(params string[] kinds) => effects.RemoveAll(effect => kinds.Contains(effect.Kind));

    public void Purify()
    {
        Remove(IsHarmful);
        IsStunned = IsFrozen = IsSilenced = IsExposed = false;
        Hexes = DoomedTurns = 0;
    }

    public void Dispel()
    {
        Remove(effect => !IsHarmful(effect));
        (IsShielded, Ward) = (false, 0);
    }

    /// <summary>Lets the lasting effects work, and reports each change of health in its order.</summary>
    public List<int> BeginTurn()
    {
        var changes = new List<int>();
        foreach (var effect in effects.Where(effect => effect.Health != 0).OrderByDescending(effect => effect.Health))
        {
            if (effect.Health < 0 && IsAlive)
            {
                Hurt(-effect.Health);
                changes.Add(effect.Health);
            }
            else if (effect.Health > 0 && Heal(effect.Health) is > 0 and int healed)
            {
                changes.Add(healed);
            }
        }

        Remove(effect => effect.Attack == 0 && --effect.Rounds <= 0);
        return changes;
    }

    public void EndTurn()
    {
        WasStunned = IsStunned;
        IsStunned = IsFrozen = IsSilenced = IsExposed = false;
        Spirit = 0;
        DoomedTurns = Math.Max(0, DoomedTurns - 1);
        if (effects.Exists(effect => effect.Attack != 0))
            Remove(effect => effect.Attack != 0 && --effect.Rounds <= 0);
        else
            Attack = BaseAttack;
    }

    private static bool IsHarmful(Lasting effect) => effect.Attack < 0 || effect.Health < 0 || effect.Weakness > 0;

    /// <summary>From the last to the first, as the client does it: the order matters when the attack touches 0.</summary>
    private void Remove(Func<Lasting, bool> ends)
    {
        for (int i = effects.Count - 1; i >= 0; i--)
        {
            if (!ends(effects[i]))
                continue;
            ChangeAttack(-effects[i].Attack);
            effects.RemoveAt(i);
        }
    }

    private void ChangeAttack(int by) => Attack = Damage.Fit((double)Attack + by);
}
