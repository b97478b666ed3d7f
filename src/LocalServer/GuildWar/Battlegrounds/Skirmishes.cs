namespace LocalServer.GuildWar.Battlegrounds;

/// <summary>What the inhabitants do in a battle. Each minute has its own luck, so it doesn't matter when somebody looks.</summary>
internal static class Skirmishes
{
    // How likely they are to attack in a minute.
    private const double AttackersZeal = 0.11, DefendersZeal = 0.05;

    /// <summary>How many inhabitants attack as often as one real player can.</summary>
    private const int PlayersWorth = 4;

    /// <summary>Plays the minutes that have passed, until a base is razed.</summary>
    public static void CatchUp(Turn turn, Battleground battle)
    {
        while (battle.Start + (battle.MinutesPlayed + 1) * Calendar.Minute is var time && time <= Math.Min(turn.Now, battle.End))
        {
            var luck = turn.Server.Luck("battleground.minute", battle.Id, battle.MinutesPlayed++);
            var eager = battle.Parties.SelectMany(party => EagerOf(party, battle.EnemyOf(party), luck).Select(member => (party, member))).ToArray();
            luck.Shuffle(eager);
            foreach (var (party, member) in eager)
            {
                Act(battle, party, member, time, luck);
                if (!battle.EnemyOf(party).IsRazed)
                    continue;
                battle.End = time;
                return;
            }
        }
    }

    /// <summary>Those who attack in a minute. A small guild isn't beaten by numbers alone: the larger one holds back.</summary>
    private static List<Combatant> EagerOf(WarParty party, WarParty enemy, Random luck)
    {
        var inhabitants = party.Members.FindAll(member => member.Face.IsInhabitant);
        int enemies = enemy.Members.Sum(member => member.Face.IsInhabitant ? 1 : member.HasJoined ? PlayersWorth : 0);
        double share = Math.Min(1, Math.Max(1, enemies) / (double)Math.Max(1, inhabitants.Count));
        return inhabitants.FindAll(member => luck.NextDouble() < share * (member.Post.IsDefender ? DefendersZeal : AttackersZeal));
    }

    private static void Act(Battleground battle, WarParty party, Combatant member, long time, Random luck)
    {
        // A defender who is down stays down, or a building could be shielded for ever.
        if (member is { Life: 0, Post.IsDefender: true })
            return;
        if (member.Life < Blow.PotionLimit && party.HasKitchen && member.Potions.At(time) > 0)
            (member.Life, member.Potions) = (member.MostLife, member.Potions.LessOne(time));
        if (member.Life == 0 || member.Actions.At(time) == 0)
            return;

        var enemy = battle.EnemyOf(party);
        var standing = enemy.Strongholds.FindAll(stronghold => stronghold.Life > 0);
        var exposed = standing.FindAll(enemy.IsExposed);
        var target = exposed[luck.Next(exposed.Count)];
        if (enemy.DefenderOf(target) is { } defender)
        {
            Blow.Between(member, defender, Rivals.Beats(StrengthOf(party, member, defender), StrengthOf(enemy, defender, member), luck));
        }
        else
        {
            bool isLastBlow = standing.Count == 1 && target.Life <= Blow.DamageToBuildings(party, member);
            if (isLastBlow && time < battle.Start + Battleground.Seconds / 2)
                return;
            Blow.Against(target, party, member);
        }

        member.Actions = member.Actions.LessOne(time);
    }

    // Strength is the geometric mean of health and attack.
    private static int StrengthOf(WarParty party, Combatant member, Combatant opponent) =>
        (int)(member.Strength * Math.Sqrt(1 + Blow.EdgeOf(party, member, opponent) / 100.0));
}
