namespace Game.Guild;

/// <summary>The reply to a new description or announcement.</summary>
public sealed class GuildEditDescVO : BaseVO
{
    public int status = 1;
}
