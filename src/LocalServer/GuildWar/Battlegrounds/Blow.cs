namespace LocalServer.GuildWar.Battlegrounds;

/// <summary>What an attack came to, for players and inhabitants alike.</summary>
/// <param name="Dealt">Life points that the target lost.</param>
/// <param name="Received">Life points that the attacker lost.</param>
/// <param name="Bounty">The score for the last hit; 0 when the target still stands.</param>
public readonly record struct Blow(int Dealt, int Received, int Bounty)
{
    /// <summary>A potion can be drunk below this many life points.</summary>
    public const int PotionLimit = 200;

    private const int LosersLoss = 300, WinnersLoss = 120, BuildingsLoss = 250;
    private const int KillBounty = 60;
    private const int LifePerScore = 10;
    private const int EdgePercent = 20;

    /// <summary>
    /// Whom each class has the edge on: the warrior on the ranger, the mage on the warrior, the ranger on the monk, the monk on the mage.
    /// </summary>
    private static readonly int[] Prey = [0, 3, 1, 4, 2];

    /// <summary>Per cent more attack against this opponent.</summary>
    public static int EdgeOf(WarParty party, Combatant member, Combatant opponent) =>
        party.AttackBonusOf(member) + (Prey[member.Class] == opponent.Class ? EdgePercent : 0);

    /// <summary>Both lose life points in a fight that has been decided. Only the attacker scores, so that even a lost attack helps.</summary>
    public static Blow Between(Combatant attacker, Combatant target, bool hasWon)
    {
        int dealt = Hit(attacker, target, hasWon ? LosersLoss : WinnersLoss);
        int received = Hit(target, attacker, hasWon ? WinnersLoss : LosersLoss);
        int bounty = target.Life == 0 ? KillBounty : 0;
        attacker.Score += dealt / LifePerScore + bounty;
        if (!hasWon)
            target.Repelled++;
        return new Blow(dealt, received, bounty);
    }

    public static int DamageToBuildings(WarParty party, Combatant attacker) =>
        BuildingsLoss * (100 + attacker.Force + party.AttackBonusOf(attacker)) / 100;

    public static Blow Against(Stronghold target, WarParty party, Combatant attacker)
    {
        int dealt = Math.Min(target.Life, DamageToBuildings(party, attacker));
        target.Life -= dealt;
        int bounty = target.Life == 0 ? target.Building.Kind.Points : 0;
        attacker.BuildingDamage += dealt;
        attacker.Score += dealt / LifePerScore + bounty;
        return new Blow(dealt, Received: 0, bounty);
    }

    private static int Hit(Combatant striker, Combatant struck, int loss)
    {
        int dealt = Math.Min(struck.Life, loss * (100 + striker.Force) / 100);
        struck.Life -= dealt;
        if (struck.Life == 0)
            striker.Kills++;
        return dealt;
    }
}
