namespace Game.Login.Accounts;

public sealed class ResetPwdVO : BaseVO
{
    /// <summary>1 when the mail was sent.</summary>
    public int returnCode;

    /// <summary>What a server without a mail service says about where the letter is.</summary>
    public string? letterPlace;
}
