namespace Game.Login.HumanChecks;

public class VerifyCodeParam
{
    public DeckItemVO? deckItemVo;
    public VerifyVO? verifyVo;
}
