namespace Game.Login;

public class VerifyCodeParam
{
    public DeckItemVO? deckItemVo;
    public VerifyVO? verifyVo;
}
