namespace Game.Login.Accounts;

public class ResetPwdVO : BaseVO
{
    /// <summary>1 when the mail was sent.</summary>
    public int returnCode;
}
