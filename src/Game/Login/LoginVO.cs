namespace Game.Login;

/// <summary>The account that was made or entered.</summary>
public sealed class LoginVO : BaseVO
{
    public string? naid;
    public string? zenfold_id;
    public string? access_token;
    public string? uid;
}
