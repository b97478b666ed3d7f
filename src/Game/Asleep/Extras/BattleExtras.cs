namespace Game.Asleep.Extras;

/// <summary>What the classes of Battle could do besides.</summary>
public static class BattleExtras
{
    extension(BossForce boss)
    {
        public void OnReborn() => boss.ani.Play("BossReborn");
    }
}
