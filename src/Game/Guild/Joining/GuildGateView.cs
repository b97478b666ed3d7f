namespace Game.Guild.Joining;

/// <summary>The two ways into a guild, each with the level that it takes.</summary>
[StartupView(68, ApplicationFacade.MODULE_GUILD_GATE, KeepsDepth = true)]
public sealed class GuildGateView : Component
{
    public const string AC_CREATE_BTN_CLICKED = "action_create_btn_clicked";
    public const string AC_JOIN_BTN_CLICKED = "action_join_btn_clicked";
    public const string AC_CLOSE_BTN_CLICKED = "action_close_btn_clicked";

    private static readonly Color Reached = Color.Parse("#FFCC90");

    public Label createLevelLabel = null!;
    public Label joinLevelLabel = null!;
    public PictureButton createButton = null!;
    public PictureButton joinButton = null!;
    [SetByCode] public IActionHandler? actionHandler;

    public GuildVO? vo { get; private set; }

    public void SetContent(GuildVO terms)
    {
        vo = terms;
        Offer(createLevelLabel, createButton, terms.needLevel);
        Offer(joinLevelLabel, joinButton, terms.joinNeedLevel);
    }

    private void Offer(Label label, PictureButton button, int level)
    {
        button.isEnabled = vo?.playerInfo?.level >= level;
        label.Text = DataStr.getString("guild.new.joinLevelRestriction", level);
        label.Color = button.isEnabled ? Reached : Means.Lacking;
    }

    private void Report(string action) => actionHandler?.handleAction(action, null, this);
}
