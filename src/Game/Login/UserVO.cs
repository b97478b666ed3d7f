namespace Game.Login;

/// <summary>Signs the player in. Answers "UserService.signin".</summary>
public sealed class UserVO : BaseVO
{
    public int uid;
    public bool isNew;
    public int world;

    /// <summary>0 for a player new to the game, 1 for one who returns.</summary>
    public int userStatus = -1;

    /// <summary>0 for a player new in this realm.</summary>
    public int userWorldStatus = -1;

    public ChatInfoVO? chat;

    /// <summary>Every later request carries it.</summary>
    public string? loginToken;

    public string? naid;
    public string? access_token;
    public List<SkillVO>? skillGDS;
    public string? playerCertificate;
    public bool bDevelop;

    /// <summary>The terms of service must be accepted first.</summary>
    public bool showTOS;

    /// <summary>Offer to bind an account now.</summary>
    public bool popUpSignupZenfold;

    /// <summary>Offer it again on reaching this level.</summary>
    public int signupZenfoldRemindLevel;

    /// <summary>The player's variant of the tutorial.</summary>
    public int fte_350 = -1;

    /// <summary>Feature ids that are switched off, see <see cref="ApplicationVO.FeatureToggle"/>.</summary>
    public Dictionary<string, int>? feature_toggle;

    public string? email;
    public int BadJsonRetryTimes;
}
