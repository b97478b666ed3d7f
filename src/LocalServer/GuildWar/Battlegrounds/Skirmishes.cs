namespace LocalServer.GuildWar.Battlegrounds;

/// <summary>What the inhabitants do in a battle. Each minute has its own luck, so it doesn't matter when somebody looks.</summary>
internal static class Skirmishes
{
    // How likely they are to attack in a minute.
    private const double AttackersZeal = 0.11, DefendersZeal = 0.05;

    /// <summary>How many inhabitants attack as often as one real player can.</summary>
    private const int PlayersWorth = 3;

    /// <summary>By its luck of the day a guild's turnout is up to this share higher or lower, or there would be no surprises.</summary>
    private const double Mood = 0.5;

    /// <summary>Whoever is ahead takes it easier, so that a battle stays open to its end.</summary>
    private const double LeadersShare = 0.7;

    /// <summary>Plays the minutes that have passed, until a base is razed.</summary>
    public static void CatchUp(Turn turn, Battleground battle)
    {
        double[] moods = [.. battle.Parties.Select(party => turn.Server.Luck("battleground.mood", battle.Id, party.GuildId).NextDouble())];
        while (battle.Start + (battle.MinutesPlayed + 1) * Calendar.Minute is var time && time <= Math.Min(turn.Now, battle.End))
        {
            var luck = turn.Server.Luck("battleground.minute", battle.Id, battle.MinutesPlayed++);
            var eager = battle.Parties
                .SelectMany((party, place) => EagerOf(party, battle.EnemyOf(party), moods[place], luck).Select(member => (party, member)))
                .ToArray();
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

    /// <summary>
    /// Those who attack in a minute. A small guild isn't beaten by numbers alone: of the larger one only as many attack as make both sides
    /// equal, the players included.
    /// </summary>
    /// <param name="mood">From 0 to 1, the party's luck of the day.</param>
    private static List<Combatant> EagerOf(WarParty party, WarParty enemy, double mood, Random luck)
    {
        var inhabitants = party.Members.FindAll(member => member.Face.IsInhabitant);
        double wanted = Math.Max(0, ZealOfAll(enemy) - ZealOfPlayers(party));
        double share = Math.Min(1, wanted / Math.Max(DefendersZeal, inhabitants.Sum(ZealOf)));
        share *= 1 + Mood * (2 * mood - 1);
        if (party.Score > enemy.Score)
            share *= LeadersShare;
        return inhabitants.FindAll(member => luck.NextDouble() < share * ZealOf(member));
    }

    /// <summary>The attacks that a party can make in a minute.</summary>
    private static double ZealOfAll(WarParty party) => ZealOfPlayers(party) + party.Members.Where(member => member.Face.IsInhabitant).Sum(ZealOf);

    private static double ZealOfPlayers(WarParty party) => party.Members.Count(member => member.HasJoined) * PlayersWorth * AttackersZeal;

    private static double ZealOf(Combatant inhabitant) => inhabitant.Post.IsDefender ? DefendersZeal : AttackersZeal;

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
