namespace LocalServer.GuildWar.Buildings;

/// <summary>The rules of an attack on a building, which players and inhabitants both go by.</summary>
public sealed class WarAttack(int uid, WarCamp own, WarCamp rival, LeagueBuilding building)
{
    public const int StepCost = 5;
    public const int VictoryFeats = 20;

    /// <summary>For a defender who beats an attacker off.</summary>
    public const int DefenceFeats = 10;

    private const int LeastStepFeats = 2, MostStepFeats = 5;

    public Warrior Warrior { get; } = own.WarriorOf(uid);

    public LeagueBuilding Building => building;

    public BuildingWalk Walk => Warrior.Walk ?? throw new Refusal(LeagueWarError.NotInside);

    /// <summary>Who has to be beaten before the walk goes on; null while the way is free.</summary>
    public LeagueBuilding.Defender? Barring => Walk.IsBarredIn(building) ? building.Defenders[Walk.Beaten] : null;

    /// <summary>Whether the building may go down in this attacker's name.</summary>
    public bool MayConquer { get; init; } = true;

    public bool IsDone => Walk.Prize > 0;

    public void Enter() => Warrior.Walk = new BuildingWalk { BuildingId = building.Id };

    /// <returns>The feats found on the way.</returns>
    public int Step(Random luck)
    {
        Refusal.Unless(Warrior.Supplies >= StepCost, LeagueWarError.NoSupplies);
        int found = luck.Next(LeastStepFeats, MostStepFeats + 1);
        Warrior.Supplies -= StepCost;
        Warrior.Feats += found;
        Walk.Steps++;
        FinishIfThrough();
        return found;
    }

    /// <summary>Counts the fight against the defender who bars the way. The loser is out of the building.</summary>
    public void Fought(bool hasWon)
    {
        if (!hasWon)
        {
            rival.WarriorOf(Barring!.Uid).Feats += DefenceFeats;
            Warrior.Walk = null;
            return;
        }

        Warrior.Feats += VictoryFeats;
        Walk.Beaten++;
        FinishIfThrough();
    }

    /// <summary>Whoever comes through after the conqueror earns half.</summary>
    private void FinishIfThrough()
    {
        if (Walk.Steps < building.Kind.Steps || Barring != null)
            return;

        bool isFirst = building.Conqueror == 0 && MayConquer;
        if (isFirst)
            building.Conqueror = uid;
        Walk.Prize = isFirst ? building.Kind.Feats : building.Kind.Feats / 2;
        Warrior.Feats += Walk.Prize;
    }
}
