namespace Game.Siege.Story;

/// <summary>A page of the <see cref="CastleStory"/>.</summary>
public abstract class CastleStoryIntroduction : Component
{
    public abstract void UpdateContent(PlayerInfo player);
}
