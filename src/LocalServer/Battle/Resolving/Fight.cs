using LocalServer.Decks;

namespace LocalServer.Battle.Resolving;

/// <summary>One battle from its first round to its last. A round is one squad's turn; when all have had theirs, they begin again.</summary>
internal sealed class Fight(Army self, Army other, Random luck)
{
    private int cardSkills;

    private bool IsDecided => self.Front == null || other.Front == null;

    /// <summary>Fights it out and completes the record with rounds and winner.</summary>
    public Outcome Play(Side side, int mostRounds, JsonObject record)
    {
        int healthBefore = other.Health;
        var rounds = new JsonArray();
        var states = new List<Outcome.State> { new(self.Numbers(), other.Numbers()) };
        var waiting = new Queue<Squad>();
        while (!IsDecided && rounds.Count < mostRounds)
        {
            if (waiting.Count == 0)
                waiting = new Queue<Squad>(self.Living.Concat(other.Living).OrderByDescending(squad => squad.Speed).ThenBy(_ => luck.Next()));
            if (waiting.Dequeue() is not { IsAlive: true } squad)
                continue;

            rounds.Add(squad.Team == Army.Self ? Round(squad, self, other) : Round(squad, other, self));
            states.Add(new Outcome.State(self.Numbers(), other.Numbers()));
        }

        bool won = other.Front == null;
        record["rounds"] = rounds;
        record["winner"] = won ? Army.Self : other.Squads[0].Team;
        return new Outcome(side, record, won, Math.Max(0, healthBefore - other.Health), cardSkills, states);
    }

    private JsonObject Round(Squad squad, Army own, Army enemy)
    {
        var round = new JsonObject { ["attackTeam"] = squad.Team, ["attackSquad"] = squad.Name };
        var revives = new JsonArray();
        var defender = enemy.Front!;

        AddIfAny(round, "roundHP", Wire.List(squad.BeginTurn()));
        Revive([squad], "roundHP", revives);
        bool isAwake = squad.IsAlive && !squad.IsStunned;
        if (isAwake)
            AddIfAny(round, "combos", CastAll(squad, own, enemy, combos: true, revives));
        if (isAwake && !squad.IsSilenced)
            AddIfAny(round, "skills", CastAll(squad, own, enemy, combos: false, revives));

        defender = enemy.Front ?? defender;
        bool strikes = isAwake && !squad.IsFrozen && defender.IsAlive;
        if (strikes)
        {
            Strike(squad, defender, round);
            Revive([defender], "defend", revives);
        }

        squad.EndTurn();
        round["defendTeam"] = defender.Team;
        round["defendSquad"] = defender.Name;
        round["action"] = strikes;
        round["avoidHurt"] = defender.IsShielded;
        AddIfAny(round, "RoundRevives", revives);
        return round;
    }

    /// <summary>The squad's combos or its card skills, and after them the revives of those whom they felled.</summary>
    private JsonArray CastAll(Squad squad, Army own, Army enemy, bool combos, JsonArray revives)
    {
        var standing = enemy.Living.ToList();
        var casts = new JsonArray();
        foreach (var ability in squad.Abilities.FindAll(ability => ability.IsCombo == combos && !ability.Effect.IsPassive()))
        {
            if (!squad.Triggers(ability, luck) || enemy.Front == null || Cast.Try(ability, squad, own, enemy, luck) is not { } cast)
                continue;

            casts.Add(cast);
            if (combos && !ability.Effect.IsStanding())
                squad.Abilities.Remove(ability);
        }

        if (!combos && squad.Team == Army.Self)
            cardSkills += casts.Count;
        Revive(standing, combos ? "combo" : "skill", revives);
        return casts;
    }

    private void Strike(Squad squad, Squad defender, JsonObject round)
    {
        if (defender.IsShielded && !defender.IsExposed)
        {
            defender.IsShielded = false;
            round["hurtHP"] = 0;
            return;
        }

        int damage = Damage.Of(squad, defender, percent: 100, luck);
        defender.Hurt(damage);
        round["hurtHP"] = -damage;

        int feedback = 0;
        if (squad.Answer(SkillEffect.Leech, luck) is { } leech)
            feedback += squad.Heal(Damage.Share(damage, leech.Skill.Amount));
        if (defender.Answer(SkillEffect.Thorns, luck) is { } thorns)
            feedback -= squad.Recoil(Damage.Share(damage, thorns.Skill.Amount));
        if (feedback != 0)
            round["attackFeedback"] = Cast.Feedback(squad, feedback);
    }

    /// <summary>Gives each of these squads that has just fallen its chance to get up, once in a battle.</summary>
    private void Revive(IEnumerable<Squad> squads, string moment, JsonArray revives)
    {
        foreach (var squad in squads.Where(squad => squad is { IsAlive: false, HasRevived: false, DoomedTurns: 0, IsBoss: false }))
        {
            if (squad.Answer(SkillEffect.Revive, luck) is not { } ability)
                continue;
            squad.Revive(Damage.Share(squad.FullHealth, ability.Skill.Amount));
            revives.Add(ability.ToJson([squad], new JsonObject { ["Revive"] = squad.Health, ["ReviveType"] = moment }));
        }
    }

    private static void AddIfAny(JsonObject round, string key, JsonArray list)
    {
        if (list.Count > 0)
            round[key] = list;
    }
}
