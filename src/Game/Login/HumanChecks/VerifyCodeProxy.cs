namespace Game.Login.HumanChecks;

/// <summary>Tells the server how a check of the player ended.</summary>
[StartupModel(54)]
public sealed class VerifyCodeProxy() : Proxy(NAME)
{
    public const string NAME = "verifycode_proxy";

    public enum Result
    {
        Fail = 0,
        Suc = 1,
    }

    public void NotifyServerVerifyResult(VerifyResult outcome) => Ask<BaseVO>(
        "GameService.checkPassRet",
        new()
        {
            ["checkRet"] = Utils.IntToString((int)outcome.result),
            ["checkOp"] = outcome.checkOp,
            ["parameter"] = outcome.param,
        },
        _ => Close(),
        // The player has been told; a check that is over must not hold them.
        refused: _ => Close());

    private void Close() => SendNotification(ApplicationFacade.MODULE_VERIFYCODE_CLOSE);

    public sealed record VerifyResult(string? checkOp, Result result, string? param);
}
