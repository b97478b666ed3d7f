namespace Game.Login.HumanChecks;

public sealed class VerifyCodeParam
{
    public DeckItemVO? deckItemVo;
    public VerifyVO? verifyVo;
}
