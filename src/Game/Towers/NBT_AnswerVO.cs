namespace Game.Towers;

public class NBT_AnswerVO
{
    public int text;
    public int win;
    public int lose;
}
