namespace Game.Login.Accounts;

/// <summary>What brings up the offer to bind an account.</summary>
public enum SignUpZenfoldIdCheckType
{
    CLICK = 0,
    LEVEL_UP_CHECK = 1,
    LOGIN_CHECK = 2,
}
