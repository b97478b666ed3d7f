namespace Game.Battle;

/// <summary>Tells the server how battles are left and skipped. A report is never repeated and nobody waits for it.</summary>
[StartupModel(45)]
public sealed class BIProxy() : Proxy(NAME)
{
    public const string NAME = "BIProxy";

    // The facts of the last versus screen.
    public string battleRivalType = "";
    public string battleSource = "";
    public string battleRivalID = "";

    public void recordBattleEvent() => Report("BIService.battleStart");

    public void recordBattleRetreatEvent() => Report("BIService.battleRetreat");

    public void recordBattleSkipEvent() => Report("BIService.battleSkip");

    private void Report(string action) => Ask<ErrorVO>(
        action,
        new()
        {
            ["source"] = battleSource,
            ["rivalType"] = battleRivalType,
            ["rivalId"] = battleRivalID,
        },
        inBackground: true);
}
