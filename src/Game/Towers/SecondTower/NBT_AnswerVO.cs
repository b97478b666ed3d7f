namespace Game.Towers.SecondTower;

public class NBT_AnswerVO
{
    public int text;
    public int win;
    public int lose;
}
