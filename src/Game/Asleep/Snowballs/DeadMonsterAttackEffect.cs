namespace Game.Asleep.Snowballs;

/// <summary>A fallen monster throws nothing.</summary>
public sealed class DeadMonsterAttackEffect : BaseEffect
{
    public override void Enter(object? message) { }

    public override void Execute() { }

    public override void Exit() { }
}
