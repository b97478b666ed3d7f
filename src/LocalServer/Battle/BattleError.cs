namespace LocalServer.Battle;

public static class BattleError
{
    public const int BossGone = 10354;
    public const int NoBattleToSave = 12010;
}
