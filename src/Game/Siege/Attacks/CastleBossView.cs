namespace Game.Siege.Attacks;

/// <summary>The hall of a castle's lord. Besides his boxes he drops something at the end of each fight.</summary>
[StartupView(80, ApplicationFacade.MODULE_CASTLE_BOSS)]
public sealed class CastleBossView : BossLairView
{
    public FlyingDrops drops = null!;

    public void SetContent(CastleBossVO lord)
    {
        drops.Clear();
        ShowBoss(lord.battle!, lord.childs ?? []);
        BeginOptionAnim();
    }

    protected override void OnBoxesCollected() => Tell(LairActions.ReEnterBoss);

    protected override void OnClickChildBoss(ChildBossVO level)
    {
        SoundHelper.PlaySFX(SoundName.ON_SIEGE_ATTACK_TROOPS);
        base.OnClickChildBoss(level);
    }

    protected override void OnBattleEvent(string message)
    {
        base.OnBattleEvent(message);
        if (message != ResultMessage)
            return;
        foreach (var gain in SiegeGains.OfLord(battleData?.drop))
            drops.Add(gain);
        drops.Play(static () => { });
    }
}
