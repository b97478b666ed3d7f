namespace Game.Assets.Scripts;

/// <summary>Passes on the notifications that scripts want to hear.</summary>
public sealed class LuaMediator(string[] msg) : Mediator(NAME)
{
    public const string NAME = "lua_mediator";

    private const string Pushed = "lua_module_push";

    public string[] LuaInterestNotification { get; } = msg;

    public override IList<string> ListNotificationInterests() => [.. LuaInterestNotification, Pushed];

    public override void HandleNotification(INotification notification) => LuaManager.Instance.MvcNotificationHandler(notification);
}
