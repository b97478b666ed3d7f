namespace Game.Social.Chat.Bar;

/// <summary>Turns the callbacks of a system's own chat bar into actions. The desktop has no such bar.</summary>
public sealed class ZChatBehaviour : Component
{
    public const string BehaviourName = "ZChatBehaviour";
    public const string AC_SEND = "zchat_ac_send";
    public const string AC_IME_SEND = "zchat_ac_ime_send";
    public const string AC_CHATBAR_BACKPRESS = "zcaht_ac_chatbar_backpress";
    public const string AC_TOGGLE_TWEEN_END = "zchat_ac_toggle_tween_end";

    private static ZChatBehaviour? instance;

    private IActionHandler? handler;

    public static ZChatBehaviour getInstance()
    {
        if (instance.IsAlive())
            return instance;
        instance = new ViewObject(BehaviourName, World.Root).Add<ZChatBehaviour>();
        Scenes.Keep(instance.Object);
        return instance;
    }

    public void setAcitionHandler(IActionHandler? next) => handler = next;

    /// <summary>Takes a code, a colon and a payload.</summary>
    public void javaCallBack(string callback)
    {
        if (callback.Split(':', 2) is not [var head, var payload] || Utils.NumberOf(head) is not { } code)
            return;

        (string? action, object? data) = code switch
        {
            1 => (AC_SEND, payload),
            2 => ("zchat_ac_ime_backpress", payload),
            3 => (AC_CHATBAR_BACKPRESS, payload),
            4 => (AC_IME_SEND, payload),
            5 => ("zchat_ac_plus_btn_click", payload),
            6 => ("zchat_ac_pos_changed", Utils.NumberOf(payload) ?? 0),
            7 => ("zchat_ac_keyboard_showed", null),
            8 => ("zchat_ac_keyboard_hidden", null),
            9 => ("AC_ON_RESUME", null),
            10 => (AC_TOGGLE_TWEEN_END, payload),
            11 => ("AC_DISMISS", payload),
            _ => ((string?)null, (object?)null),
        };
        if (action != null)
            handler?.handleAction(action, data, this);
    }
}
