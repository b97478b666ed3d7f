namespace Game.Battle.Forces;

/// <summary>The opposing party. The record has no opening buffs for it, so it takes the player's.</summary>
public sealed class EnemyForce : ArmyForce
{
    public override string GetActor() => BattleSides.Rival;

    public override List<ArmyVO>? GetArmyList() => mBattle.rivalSquads;

    public override List<List<ArmyComboVO>?>? GetComboList() => mBattle.rivalCombos;
}
