namespace Game.Upgrades.Prayer;

/// <summary>A guild mate's request for a candle, or the news that they have lit one.</summary>
public sealed class InviteInfoVo
{
    public const int Answered = 0;
    public const int LitForMe = 1;
    public const int Open = 2;

    /// <summary>Names the guild mate.</summary>
    public int inviteId;

    public string? playerName;
    public int playerCountry;
    public int baseCardId;
    public int inviteState;
    public int inviteTime;

    /// <summary>The card that stands for the guild mate.</summary>
    public int avatar;

    public int relationship;
}
