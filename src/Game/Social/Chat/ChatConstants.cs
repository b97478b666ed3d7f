namespace Game.Social.Chat;

/// <summary>The keys of chat lines, and the notifications and view actions of the chat.</summary>
public static class ChatConstants
{
    public const string TYPE = "type";
    public const string DATA = "data";
    public const string DATA_UID = "uid";
    public const string DATA_BODY = "body";
    public const string DATA_EXTRA = "ext";
    public const string DATA_CHANNEL = "ch";
    public const string DATA_BAN_ID = "bid";
    public const string SIGNITURE = "sig";
    public const string JOIN_CHAT_ROOM = "jon_chat_room";
    public const string CHAT_SIGN_MSG_UPDATED = "chat_sign_msg_updated";
    public const string CHAT_CHANNEL_UPDATED = "chat_channel_updated";
    public const string CHAT_MESSAGE_RECEIVED = "chat_message_received";
    public const string CHAT_MESSAGE_RECEIVED_TOBAR = "chat_message_receive_tobar";
    public const string OPNE_CHAT_PANEL = "open_chat_panel";
    public const string CHAT_PANEL_CLOSED = "chat_panel_closed";
    public const string CHAT_PANEL_OPENED = "chat_panel_opened";
    public const string CHAT_CONNECTION_STATUS_CHANGED = "chat_connection_status_changed";
    public const string ACTION_SEND_MESSAGE = "action_send_message";
    public const string ACTION_PLAYER_MESSAGE_CLICK = "action_player_message_click";
    public const string ACTION_ENABLE_CHAT = "action_enable_chat";
    public const string ACTION_HIDE_CHAT = "action_hide_chat";
    public const string ACTION_KEYBOARD_SHOW = "action_keyboard_show";
    public const string ACTION_KEYBOARD_HEIGHT_CHANGE = "action_keyboard_height_change";
    public const string ACTION_KEYBOARD_HIDE = "action_keyboard_hide";
    public const string ACTION_CHATPANEL_TWEENEND = "action_chatpanel_tweenend";
    public const string ACTION_KEYBOARD_ACTION_DONE = "action_keyboard_done";
    public const string ACTION_CLOSE_CHATPANEL = "action_close_chatpanel";
    public const string ACTION_CHATBAR_TOGGLE = "action_chatbar_toggle";
    public const string ACTION_CHATBAR_EXPAND = "action_chatbar_expand";
    public const string ACTION_CMD_MESSAGE = "action_cmd_message";
    public const string ACTION_READ_MSG = "action_read_msg";
    public const string ACTION_CLOST_CHAT = "action_close_chat";
    public const string ACTION_ALLIANCE_TAB_CLICK = "action_alliance_tab_click";
    public const string CHAT_PROXY_REGIDTER = "chat_proxy_register";
    public const string SHOW_CHAT = "show_chat";
    public const string SHOW_GUILD_PANEL = "show_guild_panel";
    public const string CLOSE_CHAT = "close_chat";
    public const string SHOW_CHAT_POPUP = "show_chat_popup";
    public const string ACTION_DISABLE_GLOBAL_CHAT = "action_disable_global_chat";
    public const string ACTION_SHOW_GUILD_CHAT = "action_show_guild_chat";

    public const float CHAT_ACTION_DELAY_TIME = 0.3f;
}
