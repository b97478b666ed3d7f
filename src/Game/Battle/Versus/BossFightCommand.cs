namespace Game.Battle.Versus;

/// <summary>Leads to the versus screen of a boss.</summary>
[CommandFor(25, BOSS_FIGHT_COMMAND)]
public sealed class BossFightCommand : SimpleCommand
{
    public const string BOSS_FIGHT_COMMAND = "boss_fight_command";

    public override void Execute(INotification notification)
    {
        if (notification.Body is BossFightVO { bossData: { } boss } fight)
            ProxyManager.GetProxy<VersusProxy>()?.EnterVersusBoss(Utils.IntToString(boss.battleId), fight.bossSrc);
    }
}
