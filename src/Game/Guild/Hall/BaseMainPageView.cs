namespace Game.Guild.Hall;

/// <summary>Something on the hall's main page.</summary>
public abstract class BaseMainPageView : Component
{
    public abstract void SetContent(GuildVO guild);
}
