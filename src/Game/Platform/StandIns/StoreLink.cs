namespace Game.Platform.StandIns;

/// <summary>A desktop has no store with a page for ratings. Whoever would give one is thanked.</summary>
public sealed class StoreLink() : StandIn("advertising")
{
    public override object? Call(string method, params object?[] arguments)
    {
        if ((method, arguments) is (ZBaseMgr.CALL_ACTION, [ZADS.OPEN_APPRATE, ..]))
            FPSDisplay.SetTimeout(1, () => ConfirmationExtension.Tell("rating.nostore"));
        return base.Call(method, arguments);
    }
}
