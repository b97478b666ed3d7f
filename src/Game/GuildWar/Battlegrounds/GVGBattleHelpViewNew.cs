namespace Game.GuildWar.Battlegrounds;

/// <summary>The battleground's rules on one panel, which any screen can show.</summary>
public sealed class GVGBattleHelpViewNew : Component
{
    private static GVGBattleHelpViewNew? _instance;

    public static GVGBattleHelpViewNew? Instance => _instance = _instance.OrNone()
        ?? MainContainer.instance?.AddView("Views/GuildWar/BattleHelp", isShown: false, keepsDepth: true)?.Get<GVGBattleHelpViewNew>();

    public void Show() => SetActive(true);

    public void Close() => SetActive(false);
}
